import type { PushPayload } from 'app/_components/ToastNotifications/PushNotificationToast';

/** A push notification as delivered by the device. */
export interface PushMessage extends PushPayload {
  /** For the badge on the app's icon. */
  count?: number;
  /** The push service's own id of the message. */
  'gcm.message_id'?: string;
  additionalData?: PushPayload['additionalData'] & {
    /** The push came while the app was open. */
    foreground?: boolean;
    /** Older Android builds only: the content URL, with the badge count in its query string. */
    id?: string;
  };
}
