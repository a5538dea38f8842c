/*
 * Shows the transcript of one earlier talk, chosen by the id in the route. The id goes into both
 * the request and the name under which the read is kept.
 */
import { useNavigate, useParams } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { RichText } from '#/components/text/RichText.tsx'

/** All that was said in an earlier talk. */
export function PreviousChatScreen() {
  const { chatId = '' } = useParams()
  const navigate = useNavigate()
  // The id is part of the name to keep talks apart: "chat 7" and "chat 8" are two reads.
  const transcript = useKeptRead(() => apiService.fetchChatDescription(chatId), `chat ${chatId}`)
  return (
    <PageLayout
      header={closableHeader('previousChat', {
        color: 'primary',
        // Replaces the history entry, so that going back doesn't reopen the closed transcript.
        closeClickHandler: () => void navigate('/chat', { replace: true }),
      })}
    >
      <Column>
        <Loaded
          from={transcript}
          placeholder={[1, 2, 3, 4].map((number) => (
            <SkeletonBar key={number} />
          ))}
        >
          {({ details }) => <RichText markup={details ?? ''} />}
        </Loaded>
      </Column>
    </PageLayout>
  )
}
