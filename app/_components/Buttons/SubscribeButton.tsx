/*
 * Draws a toggle whose state belongs to the caller. `active` decides both the look and which of
 * the two functions a click calls. No local copy is kept, so the button changes only when a new
 * value is passed in.
 */
import { faRss } from '@fortawesome/free-solid-svg-icons';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { useTranslate } from 'app/_translate';
import { useSubscribeToRoom } from 'app/vantor/hooks/rooms/mutations/useSubscribeToRoom';
import { useUnsubscribeFromRoom } from 'app/vantor/hooks/rooms/mutations/useUnsubscribeFromRoom';
import type { ComponentProps } from 'react';
import { RoundButton } from './RoundButton';

interface SubscribeButtonProps extends Omit<ComponentProps<typeof RoundButton>, 'icon'> {
  roomId: number;
  /** Whether the member is notified of the room's posts. */
  active?: boolean;
}

/** Toggles notifications for a room's posts. */
export function SubscribeButton({ roomId, active = false, ...rest }: SubscribeButtonProps) {
  const { subscribeToRoom } = useSubscribeToRoom({ roomId });
  const { unsubscribeFromRoom } = useUnsubscribeFromRoom({ roomId });
  // The label is the same in both states, because `aria-pressed` tells them apart.
  const title = useTranslate({ id: 'subscribe' });
  // `isSecondClick()` has to come first: when it is true, `||` stops there, so the second half of
  // a double click doesn't undo the first.
  return (
    <RoundButton
      icon={faRss}
      transform="shrink-3"
      title={title}
      aria-pressed={active}
      active={active}
      onClick={() => isSecondClick() || (active ? unsubscribeFromRoom() : subscribeToRoom())}
      {...rest}
    />
  );
}
