import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { T5, T6 } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import type { ComponentProps } from 'react';
import { Lines, NotificationToast } from './NotificationToast';

/** The payload of a push notification that arrives while the app is in the foreground. */
export interface PushPayload {
  title?: string;
  message?: string;
  additionalData?: {
    content_url?: string;
    from_user_name?: string;
    /** Relative to the organisation's CDN URL. */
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

/** A push notification, shown as a toast while the phone app is in the foreground. */
export function PushNotificationToast({ data, id, ...rest }: PushNotificationToastProps) {
  const { cdn_url } = useAppSettings();
  const {
    content_url = '',
    from_user_name: displayName,
    from_user_avatar_src: avatarPath,
    message,
  } = data.additionalData ?? {};
  const isChat = content_url.includes('chat');
  return (
    <NotificationToast id={id} url={content_url} {...rest}>
      {isChat ? (
        <>
          <div aria-hidden>
            <UserAvatar
              user={{ displayName, avatarSrc: avatarPath && `${cdn_url}${avatarPath}` }}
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
