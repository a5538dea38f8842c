import { createRoot } from 'react-dom/client'
import { IconSheet } from '#/components/icons/IconSheet.tsx'

createRoot(document.getElementById('root')!).render(<IconSheet />)
