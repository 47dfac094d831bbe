import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { deregisterDevice } from 'app/_helpers/auth/deregisterDevice';
import { history } from 'app/_helpers/history';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { getBridge } from 'lib/bridge';
import { useCallback } from 'react';
import { handlePushNotification, handlePushNotificationError } from './handlePushNotification';
import { pushRegistration } from './pushRegistration';

/** The plugin expects strings, not booleans. */
const pushOptions = {
  android: { icon: 'notif_icon' },
  ios: { alert: 'true', badge: 'true', sound: 'true' },
  windows: {},
};

/** Push notifications of the phone app, and the device's registration for them. */
export function useNativePushNotifications() {
  const { enqueueSnackbar } = useSnackbar();
  const isMounted = useIsMounted();

  const initializeNativePushNotifications = useCallback(async () => {
    const pushNotification = getBridge()?.push?.init(pushOptions);
    if (!pushNotification) return;
    pushNotification.on('registration', pushRegistration);
    pushNotification.on('notification', (data) => {
      // A push can still arrive after sign-out, and must not be shown to the next person.
      if (!isMounted()) return;
      handlePushNotification({ data, pushNotification, enqueueSnackbar, history });
    });
    pushNotification.on('error', handlePushNotificationError);
  }, [enqueueSnackbar, isMounted]);

  return { initializeNativePushNotifications, deregisterDevice };
}
