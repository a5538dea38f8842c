/*
 * Arranges what useFinder knows: the mode of its view decides on the header and the search field,
 * and its flags decide between map and list. A tap on a marker or on a row goes to the same
 * setTapped, and a highlighted branch then appears as a card below. An address is shown as text
 * instead, with a button for the way while the mode is 'address'.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { Column } from '#/components/page/Column.tsx'
import { imageHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { LoadingIndicator } from '#/components/progress/LoadingIndicator.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { BranchCard } from '#/features/jobs/branches/BranchCard.tsx'
import { BranchMap } from '#/features/jobs/branches/BranchMap.tsx'
import { BranchList, NoBranches } from '#/features/jobs/branches/BranchResultRow.tsx'
import { BranchSearchField } from '#/features/jobs/branches/BranchSearchField.tsx'
import { directionsAddress } from '#/features/jobs/branches/maps.ts'
import { useFinder } from '#/features/jobs/branches/useFinder.ts'
import { useMakeMyBranch } from '#/features/jobs/branches/useMakeMyBranch.ts'
import { useAppSelector } from '#/store/store.ts'

/** Shows on a map the branches around, those that a search has found, or the place of an address. */
export function BranchFinderScreen() {
  const { t } = useTranslation('job-search')
  // Without branch settings in the store both flags are undefined and count as off.
  const { showWorkingHours, useNativeNavigation } = useAppSelector((store) => store.featureConfiguration.branches) ?? {}
  const finder = useFinder()
  // This can be empty; the card then gets no handler and shows no button to choose the branch.
  const makeMyBranch = useMakeMyBranch()
  // For addressLocation null differs from other empty values: null takes away the whole map area,
  // while undefined keeps it. Only a location that is there lets the button open the way in the
  // app; otherwise, or when the finder leads outside, it links to directions by address.
  const { view, address, addressLocation, openWay } = finder
  const { mode, highlightBranch } = view
  // Any other mode gets the header for directions and no search field.
  const findsBranches = mode === 'branches' || mode === 'highlightBranch'
  const name = findsBranches ? 'branches' : 'getDirections'
  // Opening hours make the card longer, so the map gives way from 50 to 35 percent of the screen's
  // height.
  const besideCard = showWorkingHours ? '35vh' : '50vh'
  // Alone with the search field the map ends where the screen does.
  const alone = 'min(72vh, 100dvh - 18rem)'
  // An address goes before a highlighted branch. With neither, a screen 800px high and a root size
  // of 16px give the lesser of 576px and 512px, so 512px; above roughly 1029px the 72vh are the
  // lesser.
  const height = address ? '50vh' : highlightBranch ? besideCard : alone

  return (
    <PageLayout
      header={imageHeader(
        name,
        // From the way to a place back to the place.
        mode === 'direction' ? { backClickHandler: finder.closeWay } : { backPath: finder.backPath },
      )}
    >
      <Column>
        {findsBranches && <BranchSearchField text={finder.searchString} onClick={finder.changeSearch} />}
        {addressLocation !== null && (
          <Box sx={{ height, overflow: 'auto' }}>
            {finder.hasMap && (
              <BranchMap view={view} currentLocation={finder.position} onBranchClick={finder.setTapped} />
            )}
            {finder.hasNoMap && <BranchList branches={view.branches} onClick={finder.setTapped} />}
            {finder.hasNoMap && !finder.isLoading && view.branches.length === 0 && <NoBranches />}
          </Box>
        )}
        {finder.isLoading && <LoadingIndicator />}
        {highlightBranch && (
          <BranchCard
            branchInfo={highlightBranch}
            showWorkingHours={showWorkingHours}
            onGoToBranch={useNativeNavigation || finder.leadsOutside ? undefined : openWay}
            onMakeMyBranch={makeMyBranch && (() => makeMyBranch(highlightBranch))}
          />
        )}
        {address && <AppTypography variant="body2">{address}</AppTypography>}
        {address && mode === 'address' && (
          <Button
            variant="outlined"
            fullWidth
            {...(addressLocation && !finder.leadsOutside
              ? { onClick: () => openWay(addressLocation) }
              : { href: directionsAddress(address) })}
          >
            {t('job-search.getDirection')}
          </Button>
        )}
      </Column>
    </PageLayout>
  )
}
