import type { PushPayload } from 'app/_components/ToastNotifications/PushNotificationToast';

/** A push as the phone hands it over. */
export interface PushMessage extends PushPayload {
  /** For the badge on the app's icon. */
  count?: number;
  /** The push service's own id of the message. */
  'gcm.message_id'?: string;
  additionalData?: PushPayload['additionalData'] & {
    /** The push came while the app was open. */
    foreground?: boolean;
    /** From older Android builds: the content's address, with the badge count in its query. */
    id?: string;
  };
}
