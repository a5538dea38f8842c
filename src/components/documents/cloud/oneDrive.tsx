import type { CloudStore } from '#/components/documents/cloud/cloudStore.ts'
import { DriveBrowser } from '#/components/documents/cloud/DriveBrowser.tsx'
import { getDriveToken } from '#/components/documents/cloud/oneDriveSignIn.ts'
import { OneDriveIcon } from '#/components/documents/cloud/storeIcons.tsx'

const label = 'One Drive'

export const store: CloudStore = {
  label,
  Icon: OneDriveIcon,
  className: 'feature-documents__one-drive-btn',
  pick: ({ onOpen, draw }) =>
    new Promise((resolve, reject) => {
      const token = getDriveToken(onOpen)
      token.then((known) => (known ? onOpen() : resolve([])), reject)
      // It shows already during the sign-in: nobody learns that the user has closed that window, but this panel closes, too.
      draw(<DriveBrowser title={label} token={token} onPick={(file) => resolve([file])} onClose={() => resolve([])} />)
    }),
}
