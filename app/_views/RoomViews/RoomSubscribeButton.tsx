import { faRss } from '@fortawesome/free-solid-svg-icons';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { useTranslate } from 'app/_translate';
import { useSubscribeToRoom } from 'app/vantor/hooks/rooms/mutations/useSubscribeToRoom';
import { useUnsubscribeFromRoom } from 'app/vantor/hooks/rooms/mutations/useUnsubscribeFromRoom';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { Button } from 'lib/ui';

interface RoomSubscribeButtonProps {
  roomId: number;
  subscribed: boolean;
  noText?: boolean;
}

/** Follows or unfollows a room, with a toast on success. */
export function RoomSubscribeButton({
  roomId,
  subscribed,
  noText = false,
}: RoomSubscribeButtonProps) {
  const { name } = useRoom({ roomId }).data;
  const subscribing = useSubscribeToRoom({ roomId });
  const unsubscribing = useUnsubscribeFromRoom({ roomId });
  const { enqueueSnackbar } = useSnackbar();
  const label = useTranslate({ id: subscribed ? 'subscribed' : 'subscribe' });
  const success = useTranslate({
    id: subscribed ? 'unsubscribe_success_name_message' : 'subscribe_success_name_message',
    extraProps: { name },
  });

  const toggle = async () => {
    // The second half of a double click on "Join" lands here.
    if (subscribing.loading || unsubscribing.loading || isSecondClick()) return;
    await (subscribed ? unsubscribing.unsubscribeFromRoom() : subscribing.subscribeToRoom());
    enqueueSnackbar(success);
  };
  return (
    <Button
      tertiary={!subscribed}
      withBorder={!subscribed}
      width={noText ? 'inherit' : '100%'}
      rightIcon={faRss}
      text={!noText && label}
      aria-label={label}
      onClick={toggle}
    />
  );
}
