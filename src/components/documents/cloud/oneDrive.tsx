import type { CloudStore } from '#/components/documents/cloud/cloudStore.ts'
import { DriveBrowser } from '#/components/documents/cloud/DriveBrowser.tsx'
import { getDriveToken } from '#/components/documents/cloud/oneDriveSignIn.ts'
import { OneDriveIcon } from '#/components/documents/cloud/storeIcons.tsx'

const label = 'One Drive'

export const store: CloudStore = {
  label,
  Icon: OneDriveIcon,
  className: 'feature-documents__one-drive-btn',
  pick: async ({ onOpen, draw }) => {
    const token = await getDriveToken(onOpen)
    if (!token) return []
    onOpen()
    return new Promise((resolve) =>
      draw(<DriveBrowser title={label} token={token} onPick={(file) => resolve([file])} onClose={() => resolve([])} />),
    )
  },
}
