import { createHashRouter } from 'react-router'
import { Shell } from '#/app/Shell.tsx'

/** The route lives in the page's fragment: setting the fragment from anywhere navigates. */
export const router = createHashRouter([{ path: '*', element: <Shell /> }])
