import { styled, T5, T6 } from 'lib/styling';
import type { ComponentProps } from 'react';
import { Lines, NotificationToast } from './NotificationToast';
import { trimString } from './trimString';

const TITLE_LENGTH = 50;
const BODY_LENGTH = 128;

interface AppNotificationToastProps extends Omit<ComponentProps<'div'>, 'title'> {
  /** The toast's key. */
  snackbarKey: string;
  title: string;
  payload: { body?: string; icon?: string; data: { url: string } };
}

/** A web notification, shown as a toast while the member is using the app. */
export function AppNotificationToast({
  snackbarKey,
  title,
  payload,
  ...rest
}: AppNotificationToastProps) {
  return (
    <NotificationToast id={snackbarKey} url={payload.data.url} {...rest}>
      {payload.icon && <Thumbnail src={payload.icon} alt="" />}
      <SpacedLines>
        <T5>{trimString(title, TITLE_LENGTH)}</T5>
        <T6>{trimString(payload.body, BODY_LENGTH)}</T6>
      </SpacedLines>
    </NotificationToast>
  );
}

const SpacedLines = styled(Lines)`
  gap: 0.5rem;
`;

const Thumbnail = styled.img`
  flex: none;
  width: 3rem;
  height: 3rem;
  border-radius: 0.375rem;
  object-fit: cover;
`;
