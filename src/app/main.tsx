/*
 * Makes the React root and leaves it to the start-up when to draw the app into it.
 */
import { createRoot } from 'react-dom/client'
import { App } from '#/app/App.tsx'
import { startUp } from '#/app/startUp.ts'

const root = createRoot(document.getElementById('root')!)

void startUp(() => root.render(<App />))
