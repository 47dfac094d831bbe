import { T5, T6 } from 'lib/styling';
import type { ComponentProps } from 'react';
import { Lines, NotificationToast } from './NotificationToast';
import { SenderPicture } from './SenderPicture';

/** What the phone hands over when a push arrives while the app is in use. */
export interface PushPayload {
  title?: string;
  message?: string;
  additionalData?: {
    content_url?: string;
    from_user_name?: string;
    from_user_id?: string;
    from_user_avatar_src?: string;
    message?: string;
  };
}

interface PushNotificationToastProps extends Omit<ComponentProps<'div'>, 'id'> {
  data: PushPayload;
  /** The toast's key. */
  id: string;
}

/** A phone's push notification, drawn by the app itself while it is in use. */
export function PushNotificationToast({ data, id, ...rest }: PushNotificationToastProps) {
  const { content_url = '', ...sender } = data.additionalData ?? {};
  const isChat = content_url.includes('chat');
  return (
    <NotificationToast id={id} url={content_url} {...rest}>
      {isChat ? (
        <>
          <SenderPicture name={sender.from_user_name} avatarSrc={sender.from_user_avatar_src} />
          <Lines>
            <T5>{sender.from_user_name}</T5>
            <T6>{sender.message}</T6>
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
