import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { T5, T6 } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import type { ComponentProps } from 'react';
import { Lines, NotificationToast } from './NotificationToast';

/** What the phone hands over when a push arrives while the app is in use. */
export interface PushPayload {
  title?: string;
  message?: string;
  additionalData?: {
    content_url?: string;
    from_user_name?: string;
    /** Below the address of the organisation's files. */
    from_user_avatar_src?: string;
    message?: string;
  };
}

interface PushNotificationToastProps extends Omit<ComponentProps<'div'>, 'id'> {
  data: PushPayload;
  /** The toast's key. */
  id: string;
}

const AVATAR_SIZE = 30;

/** A phone's push notification, drawn by the app itself while it is in use. */
export function PushNotificationToast({ data, id, ...rest }: PushNotificationToastProps) {
  const { cdn_url } = useAppSettings();
  const {
    content_url = '',
    from_user_name: displayName,
    from_user_avatar_src: picture,
    message,
  } = data.additionalData ?? {};
  const isChat = content_url.includes('chat');
  return (
    <NotificationToast id={id} url={content_url} {...rest}>
      {isChat ? (
        <>
          <div aria-hidden>
            <UserAvatar
              user={{ displayName, avatarSrc: picture && `${cdn_url}${picture}` }}
              size={AVATAR_SIZE}
            />
          </div>
          <Lines>
            <T5>{displayName}</T5>
            <T6>{message}</T6>
          </Lines>
        </>
      ) : (
        <Lines>
          <T5>{data.title}</T5>
          <T6>{data.message}</T6>
        </Lines>
      )}
    </NotificationToast>
  );
}
