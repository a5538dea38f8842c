/*
 * Shows how a page behaves while its list is being read, when the read fails and when it succeeds.
 * The result of `useRead` goes to `Loaded` along with two skeleton cards as placeholder and a
 * function that turns the titles into record cards. The header sits outside `Loaded`, so it
 * doesn't depend on the read.
 */
import { useRead } from '#/components/hooks/useOwnRead.ts'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { aSecond } from './Sample.tsx'

/**
 * The count outlives the component, and odd tries fail: 1 % 2 is 1 and throws, 2 % 2 is 0 and
 * returns the list, and the third try fails again.
 */
let tries = 0
const readTimesheets = async () => {
  await aSecond()
  if (++tries % 2) throw new Error('The first try fails')
  return ['Machine operator', 'Forklift driver']
}

/** A page whose header is there at once, and whose list comes at the second try. */
export function WaitingSample({ onBack }: { onBack: () => void }) {
  const timesheets = useRead(readTimesheets, '')
  return (
    <PageLayout
      header={{ customScreenName: 'Timesheets', headerBackground: 'primary', backBtn: true, backClickHandler: onBack }}
    >
      <Loaded
        from={timesheets}
        placeholder={
          <>
            <StatusCardSkeleton />
            <StatusCardSkeleton />
          </>
        }
      >
        {(titles) =>
          titles.map((title) => (
            <RecordCard key={title} title={title} onClick={onBack} left="01 Mar 2027 - 07 Mar 2027" right="Submitted" />
          ))
        }
      </Loaded>
    </PageLayout>
  )
}
