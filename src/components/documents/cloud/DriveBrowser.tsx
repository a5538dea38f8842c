/*
 * Lets the user walk through a drive in a full-screen modal and take one file. The folders opened
 * so far form a path whose last entry decides the title and the listing that is read; a tap on a
 * folder extends it, and the back row shortens it. A tapped file goes to onPick as a CloudFile,
 * without being downloaded here.
 */
import ArrowBack from '@mui/icons-material/ArrowBack'
import Close from '@mui/icons-material/Close'
import FolderIcon from '@mui/icons-material/FolderOutlined'
import FileIcon from '@mui/icons-material/InsertDriveFileOutlined'
import Box from '@mui/material/Box'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { CloudFile } from '#/components/documents/cloud/cloudStore.ts'
import { type DriveItem, readFolder, toCloudFile } from '#/components/documents/cloud/driveItems.ts'
import { FullScreenModal } from '#/components/dialogs/FullScreenModal.tsx'
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { actionName } from '#/components/text/actionName.ts'

interface DriveBrowserProps {
  title: string
  /** The sign-in may still be under way. */
  token: Promise<string | undefined>
  onPick: (file: CloudFile) => void
  onClose: () => void
}

/** The folders and files of the user's drive: a tap opens a folder, or takes a file. */
export function DriveBrowser({ title, token, onPick, onClose }: DriveBrowserProps) {
  const { t } = useTranslation('common')
  // Empty at the top of the drive. Opening A and then B gives [A, B], so B is listed; going back
  // leaves [A].
  const [way, setWay] = useState<DriveItem[]>([])
  const folder = way.at(-1)
  // The token is awaited inside the read, so the modal is there while the sign-in still runs, and
  // a failed sign-in fails the read. The folder's id goes along because the function is new on
  // each render and can't tell one folder from another.
  const items = useRead(async () => readFolder((await token)!, folder), folder?.id ?? '')
  // Shared by the back row and the items; as const keeps 'body1' from widening to a plain string.
  const row = { subTitleVariant: 'body1', minHeight: '3.5rem', padding: '0.5rem 1.5rem', hasRightIcon: false } as const
  return (
    <FullScreenModal
      isOpen
      title={folder?.name ?? title}
      onCloseModal={onClose}
      closeButton={{ show: true, icon: <Close />, ariaLabel: actionName(t('aria-labels.close'), title) }}
    >
      <Box sx={{ width: '100%', paddingBottom: '1rem' }}>
        {folder && (
          <NavigationListRow
            {...row}
            profileIcon={<ArrowBack />}
            subtitle={t('header.back')}
            onClickHandler={() => setWay(way.slice(0, -1))}
          />
        )}
        <Loaded from={items} isEmpty={() => false}>
          {(found) =>
            found.map((item) => (
              <NavigationListRow
                {...row}
                key={item.id}
                subtitle={item.name}
                profileIcon={item.folder ? <FolderIcon /> : <FileIcon />}
                onClickHandler={() => (item.folder ? setWay([...way, item]) : onPick(toCloudFile(item)))}
              />
            ))
          }
        </Loaded>
      </Box>
    </FullScreenModal>
  )
}
