/*
 * Lists the user's earlier talks, each row leading to its transcript, and offers a button that
 * opens a new talk in the in-app browser. One kept read feeds both parts of the page: its data and
 * status decide whether the button is shown, hidden or left out, and Loaded draws the rows, the
 * placeholder or the empty state from it. The callback given to the browser reloads the same read,
 * which is how a new talk gets into the list.
 */
import ChatBubble from '@mui/icons-material/ChatBubbleOutlineOutlined'
import { useTranslation } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { EmptyChatIcon } from '#/components/icons/fixedIcons.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { TenantIcon } from '#/components/icons/TenantIcon.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useTextOrKey } from '#/components/text/useTextOrKey.ts'
import { useChatPage } from '#/features/account/chat/useChatPage.ts'
import { formatDate } from '#/i18n/dates.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/** The talks that the associate has had, and the way to a new one. */
export function ChatScreen() {
  // Bare keys are looked up in `chat`, the first namespace; `done` lives in the second and so
  // needs its `common:` prefix.
  const { t } = useTranslation(['chat', 'common'])
  const textOf = useTextOrKey('chat', 'common')
  const conversations = useKeptRead((_tenantId, userId) => apiService.fetchChatConversations(userId), 'chats')
  // Tells whether an answer is there, not whether it holds talks: an empty array is truthy, so a
  // user without talks still gets the button.
  const hasCome = Boolean(conversations.data)
  const backPath = useBackPath('/home')
  // This is a function, not an address. It is called on each press, so the address is put together
  // from the values of the latest render.
  const chatPage = useChatPage()
  /** The talk that has just ended joins the list. */
  const start = () =>
    openInAppBrowser(chatPage(), { closebuttoncaption: t('common:done') }, () => conversations.reload())

  // While the first read is pending the button is rendered but invisible, so it keeps its space
  // and the rows below don't jump when it appears. If the read ends without data, the whole box is
  // left out. Ids are encoded because each becomes one segment of the path: an id "a/b" would
  // otherwise split in two, and goes in as "a%2Fb".
  return (
    <PageLayout footer header={plainHeader('chat', { level: 'L2', backPath })}>
      <Column>
        {(hasCome || conversations.status === RequestStatus.pending) && (
          <ShadedBox>
            <ActionButton
              variant="outlined"
              onClick={start}
              sx={{ backgroundColor: 'background.paper', visibility: hasCome ? 'visible' : 'hidden' }}
            >
              {t('startConversation')}
            </ActionButton>
          </ShadedBox>
        )}
        <Loaded
          from={conversations}
          placeholder={
            <div aria-hidden>
              {[1, 2, 3, 4].map((number) => (
                <NavigationListRow
                  key={number}
                  profileIcon={<SkeletonBar width={24} height={24} />}
                  subtitle={<SkeletonBar />}
                  text={<SkeletonBar />}
                />
              ))}
            </div>
          }
          empty={<EmptyList title={t('zeroState')} Icon={<EmptyChatIcon />} />}
        >
          {(talks) => (
            <div>
              {talks.map(({ id, description, createdAt }) => (
                <NavigationListRow
                  key={id}
                  to={`/chat/previous-conversation/${encodeURIComponent(id)}`}
                  profileIcon={
                    <TenantIcon
                      tenantVectorName={IconKey.Chat}
                      styleProps={{ fillColor: '#000' }}
                      otherwise={<ChatBubble />}
                    />
                  }
                  rightIcon={<BrandArrow />}
                  subtitle={textOf(description)}
                  text={formatDate(createdAt)}
                />
              ))}
            </div>
          )}
        </Loaded>
      </Column>
    </PageLayout>
  )
}
