/*
 * Lays out lists, cards, dialogs, text styles and a progress ring with made-up content. One state
 * value names the open dialog, so the question, the waiting question and the panel can't be open
 * together, and a single close function serves all three. The hint link is given no open state
 * from here. The cards' handlers do nothing, while the waiting question runs an action that fails
 * on every other try, so that both outcomes can be seen.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { ConfirmDialog } from '#/components/dialogs/ConfirmDialog.tsx'
import { DocumentDownloadButton } from '#/components/documents/DocumentDownloadButton.tsx'
import { FullScreenModal } from '#/components/dialogs/FullScreenModal.tsx'
import { HintLinkModal } from '#/components/dialogs/HintLinkModal.tsx'
import { EmptyListIcon } from '#/components/icons/fixedIcons.tsx'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { DetailsCard } from '#/components/lists/DetailsCard.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { SkeletonCard } from '#/components/lists/SkeletonCard.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { TitledNavigationList } from '#/components/lists/TitledNavigationList.tsx'
import { RouterLinkButton } from '#/components/links/RouterLinkButton.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { CircularProgressRing } from '#/components/progress/CircularProgressRing.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'
import { aSecond, Sample } from './Sample.tsx'

/**
 * For handlers that a component needs before it shows its clickable form, where the sample has
 * nothing to do.
 */
const nothing = () => undefined

/**
 * Kept outside the component, so the count survives new renders and remounting and starts again
 * only when the module is loaded anew.
 */
let tries = 0
/**
 * Odd tries are refused: the first makes the count 1, whose remainder of 1 is truthy, and the
 * second makes it 2, whose remainder is 0. The count isn't reset, so a third try is refused again.
 * The wait comes before the decision, which gives the dialog a pending phase on both outcomes.
 */
const refuseOnce = async () => {
  await aSecond()
  if (++tries % 2) throw new Error('Refused')
}

export function FrameSamples() {
  // Undefined means that none is open. Each dialog compares the value with its own name, so a new
  // dialog needs a new name in this type.
  const [open, setOpen] = useState<'question' | 'action' | 'panel'>()
  const { atoms, organisms } = useBrandTheme().designSystem
  // Only the first version of the link style is shown. The exclamation mark is a promise to the
  // type checker: a brand with an empty version list would throw here. The colour is renamed
  // because the link button takes it as fontColor.
  const { color: fontColor, textDecoration } = atoms.linkButton.version[0]!
  const linkStyle = { fontColor, textDecoration }
  // The waiting question runs refuseOnce on yes, and that function doesn't touch this state. It
  // therefore gets close as onClose too, which leaves the dialog to decide when it has finished,
  // while the plain question closes on either answer.
  const close = () => setOpen(undefined)
  // In the text samples, 'as const' keeps the variant names as literal types, which the variant
  // prop needs, and each name is also the React key. They are all rendered as paragraphs, so the
  // h1 to h5 styles add no real headings to the page.
  return (
    <>
      <Sample title="Lists and cards">
        <TitledNavigationList
          titleProps={{ title: 'Profile' }}
          subTitleProps={[
            {
              subtitle: 'Personal details',
              text: 'Name, address and phone',
              profileIcon: <TenantIcon tenantVectorName="PersonalDetails" />,
              onClickHandler: nothing,
            },
            { subtitle: 'Skills', text: 'Nothing here yet', textColor: 'error.dark', onClickHandler: nothing },
            {
              subtitle: 'CV.pdf',
              fileButton: <DocumentDownloadButton file={new File(['CV'], 'CV.pdf')} />,
              fileAction: { fileActionText: 'Delete', fileActionHandler: nothing },
            },
          ]}
        />
        <Box sx={{ padding: '1rem 0', display: 'grid', gap: '1rem' }}>
          <DetailsCard
            primary={{ subtitle: 'Warehouse worker', text: 'Ghent', minHeight: '0', onClickHandler: nothing }}
            secondary={{ left: 'Since 1 March', right: 'Active' }}
          />
          <RecordCard title="Machine operator" to="/" left="01 Mar 2027 - 07 Mar 2027" right="Submitted" />
          <StatusCardSkeleton />
          <SkeletonCard />
        </Box>
        <EmptyList
          title="No applications yet"
          Icon={<EmptyListIcon />}
          buttonLabel="Search jobs"
          clickButtonHandler={nothing}
        />
      </Sample>
      <Sample title="Shaded box">
        <ShadedBox title="Your password" text="For your security, confirm it before you go on." />
      </Sample>
      <Sample title="Dialogs">
        <Box sx={{ display: 'grid', gap: '0.75rem' }}>
          <Button variant="outlined" onClick={() => setOpen('question')}>
            Question
          </Button>
          <Button variant="outlined" onClick={() => setOpen('action')}>
            Question that waits for its action
          </Button>
          <Button variant="outlined" onClick={() => setOpen('panel')}>
            Panel
          </Button>
          <HintLinkModal
            label="Which branch is mine?"
            modalTitle="Your branch"
            modalDescription="Choose the one nearest to you."
            modalButtonLabel="OK"
            themeProps={organisms.hintButton}
          />
        </Box>
        <ConfirmDialog
          open={open === 'question'}
          title="Delete this document?"
          content="This can't be undone."
          onYesClick={close}
          onNoClick={close}
        />
        <ConfirmDialog
          open={open === 'action'}
          title="Delete your CV?"
          content="The first try is refused, the second one succeeds."
          onYesClick={refuseOnce}
          onNoClick={close}
          onClose={close}
        />
        <FullScreenModal isOpen={open === 'panel'} title="Welcome" onCloseModal={close} height="auto">
          <p style={{ padding: '0 1.5rem' }}>Everything about your next job, in one place.</p>
        </FullScreenModal>
      </Sample>
      <Sample title="Texts and links">
        {(['h1', 'h2', 'h3', 'h4', 'h5', 'subtitle1', 'subtitle2', 'body1', 'body2', 'caption'] as const).map(
          (variant) => (
            <AppTypography key={variant} component="p" variant={variant}>
              {variant}: find work that suits you
            </AppTypography>
          ),
        )}
        <RouterLinkButton label="A link in the brand's colour" navTo="/" {...linkStyle} />
      </Sample>
      <Sample title="Progress">
        <CircularProgressRing progressPercentage={65} progressText="65 %" />
      </Sample>
    </>
  )
}
