/*
 * Renders the bar above a chat and decides between three states. A refusal, from the live updates
 * or from the query, swaps the bar for a redirect home that first saves unsent text. Without a
 * loaded room the bar stays empty, or offers a retry once the query has failed. Otherwise it shows
 * the name, the subscribe and members buttons and the options menu.
 */
import { MembersButton } from 'app/_components/Buttons/MembersButton';
import { MoreButton } from 'app/_components/Buttons/MoreButton';
import { SubscribeButton } from 'app/_components/Buttons/SubscribeButton';
import { RetryButton } from 'app/_components/LoadFailure';
import { ModalProvider } from 'app/_components/Modals/ModalProvider';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { isLoggedIn } from 'app/_helpers/auth/utils';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { routes } from 'app/navigation/routes';
import { useLiveRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { styled, T4 } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { ErrorBanner } from 'lib/ui';
import { useEffect, useEffectEvent } from 'react';
import { HEADER_HEIGHT } from '../constants';
import { useMoreOptionsItems } from './useMoreOptionsItems';
import { useRescueText } from './useRescueText';

const ROOM_REFUSED = 'Room Not found or unauthorized';

export function ChatHeader({ roomId }: { roomId: number }) {
  const { data: room, error, refetch } = useRoom({ roomId });
  // The live result wins; the query's error counts only when that is null or undefined.
  const refusal = useLiveRoom(room) ?? error;
  const items = useMoreOptionsItems({ roomId });
  // Tested before the room's id, so a refusal also removes a chat that had already loaded. Other
  // errors fall through.
  if (refusal?.message.includes(ROOM_REFUSED)) return <GoneChat roomId={roomId} />;
  if (!room.id) {
    return (
      <Bar>
        {error && (
          <>
            <Failure>
              <Translate id="chat_room_not_loaded" />
            </Failure>
            <RetryButton error={error} onRetry={refetch} />
          </>
        )}
      </Bar>
    );
  }
  // The key remounts the modal provider when the chat changes, so no modal state carries over to
  // the next one.
  return (
    <Bar>
      <title>{room.name}</title>
      <SubscribeButton roomId={roomId} active={room.isSubscribed} />
      <Name as="h1">{room.name}</Name>
      <ModalProvider key={roomId}>
        <MembersButton room={{ id: roomId }} />
      </ModalProvider>
      <Options>
        <MoreButton items={items} />
      </Options>
    </Bar>
  );
}

/**
 * Redirects away from a chat that is missing or closed to the member, with a toast saying so. What they
 * were writing in it goes on as a new post.
 */
export function GoneChat({ roomId }: { roomId?: number }) {
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  const rescueText = useRescueText();
  // An effect event reads current props and hooks without being a dependency, so the effect below
  // can run on mount alone.
  const leave = useEffectEvent(() => {
    enqueueError(translate('err_removed'));
    if (roomId && isLoggedIn()) rescueText(roomId);
    // Replacing the history entry keeps the Back button from returning to the refused chat.
    void history.replace(routes.home);
  });
  useEffect(() => leave(), []);
  return null;
}

const Bar = styled.div`
  position: relative;
  z-index: 1;
  display: flex;
  flex: none;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  height: ${HEADER_HEIGHT}px;
  padding: 0 0.25rem 0 0.75rem;
  border-bottom: 1px solid ${neutral(200)};
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    zoom: 0.75;
  }
`;

/** On a phone its two lines fit the bar, beside the retry button. */
const Failure = styled(ErrorBanner)`
  align-items: center;
  margin: 0;
  line-height: 1.2;

  > :last-child {
    padding-block: 0.125rem;
  }
`;

/**
 * Hiding the overflow also lets this flex item shrink below its text's width, so a long name ends
 * in an ellipsis.
 */
const Name = styled(T4)`
  margin: 0;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const Options = styled.div`
  flex: none;
  margin-left: auto;
`;
