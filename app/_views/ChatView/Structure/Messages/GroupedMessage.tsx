import { LiveProfileIcon } from 'app/_components/elements/LiveProfileIcon';
import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { default as Tooltip } from 'app/_components/Tooltip/Tooltip';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useTimeText } from 'app/_helpers/hooks/useTimeText';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { GroupedChatMessage } from 'app/vantor/hooks/chat/ChatMessage';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';
import { ErrorBoundary } from 'lib/ui';
import { memo, useContext, useId } from 'react';
import { OwnIdContext } from '../../OwnIdContext';
import { Message } from './Message';
import { calendarTime } from './messageTime';

interface GroupedMessageProps {
  groupedMessage: GroupedChatMessage;
}

/** Consecutive messages by one member, under their name and avatar. */
export const GroupedMessage = memo(function GroupedMessage(props: GroupedMessageProps) {
  return (
    <ErrorBoundary>
      <Group {...props} />
    </ErrorBoundary>
  );
});

function Group({ groupedMessage: { user, messages } }: GroupedMessageProps) {
  const { translate } = useTranslation();
  const { isMobile } = useMobileDesktopMedia();
  const isOwn = useContext(OwnIdContext) === user.id;
  const ids = useId();
  const [nameId, timeId] = [`${ids}name`, `${ids}time`];
  const [first] = messages;
  const time = useTimeText(() => calendarTime(first.timestamp));
  const shown = messages.filter(({ deleted }) => !deleted);
  if (shown.length === 0) return null;
  return (
    <Row role="group" aria-labelledby={nameId}>
      <LiveProfileIcon user={user} size={isMobile ? 25 : 40} />
      <Column isOwn={isOwn}>
        <Header>
          <UserName id={nameId} user={user} />
          <Time id={timeId}>
            ( {time} )
            {!!first.editedTimestamp && (
              <Tooltip title={calendarTime(first.editedTimestamp)} describeChild>
                <span> {translate('chat_edited')}</span>
              </Tooltip>
            )}
          </Time>
        </Header>
        {shown.map((message, index) => (
          <Message
            key={message.uuid}
            message={message}
            headedBy={index > 0 ? nameId : `${nameId} ${timeId}`}
            showTimeOnHover={index > 0}
            isOwn={isOwn}
            isMobile={isMobile}
          />
        ))}
      </Column>
    </Row>
  );
}

function UserName({ id, user }: { id: string } & Pick<GroupedChatMessage, 'user'>) {
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <Name id={id} type="button" onClick={() => openUserProfileModal({ userId: user.id })}>
      {user.displayName}
    </Name>
  );
}

/**
 * Contained, or each new message would make the browser revisit every group before it paints.
 * The editor's popups must not be clipped.
 */
const Row = styled.div`
  contain: content;
  display: grid;
  grid-template-columns: auto minmax(0, 1fr);
  align-items: start;
  gap: 0.75rem;
  padding: 0.5rem 1rem;

  &:has(.penwick-editor-wrapper) {
    contain: none;
  }
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    gap: 0.5rem;
    padding: 0.5rem 0.75rem;
  }
`;

const Column = styled.div<{ isOwn: boolean }>`
  padding-left: 0.75rem;
  border-left: 2px solid ${({ isOwn, theme }) => (isOwn ? 'var(--accent)' : theme.color.neutral[400])};

  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    padding-left: 0;
    border-left: 0;
  }
`;

const Header = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: 0.5rem;
`;

const Name = styled.button`
  padding: 0;
  border: 0;
  background: none;
  color: ${brandTextColor('primary')};
  font: bold 0.9375rem / 1.5rem ${({ theme }) => theme.font.family};
  text-align: start;
  overflow-wrap: anywhere;
  cursor: pointer;

  &:hover {
    text-decoration: underline;
  }
`;

const Time = styled.span`
  color: ${neutral(500)};
  font-size: 0.75rem;
`;
