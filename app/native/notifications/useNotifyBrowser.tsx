import { AppNotificationToast } from 'app/_components/ToastNotifications/AppNotificationToast';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { isNative } from 'lib/bridge';
import { useCallback } from 'react';
import { stripTags } from './stripTags';

interface BrowserNotification {
  title: string;
  /** HTML. */
  body: string;
  /** Where a click leads. */
  route: string;
  iconUrl?: string | null;
}

/** Notifies the member: with a toast if the page has focus, else with a system notification. */
export function useNotifyBrowser() {
  const { enqueueSnackbar } = useSnackbar();

  const notifyBrowser = useCallback(
    ({ title, body, route, iconUrl }: BrowserNotification) => {
      // The phone app gets a push notification instead.
      if (isNative()) return;
      const payload = { body: stripTags(body), icon: iconUrl ?? undefined, data: { url: route } };
      if (!document.hasFocus() && notifySystem(title, payload)) return;
      if (route === history.location.pathname) return;
      enqueueSnackbar(title, {
        content: (key) => (
          <AppNotificationToast title={title} payload={payload} snackbarKey={key} />
        ),
      });
    },
    [enqueueSnackbar],
  );
  return { notifyBrowser };
}

/** Returns false if system notifications are unsupported. */
function notifySystem(title: string, options: NotificationOptions & { data: { url: string } }) {
  try {
    const notification = new Notification(title, options);
    notification.onclick = () => {
      history.push(options.data.url);
      window.focus();
      notification.close();
    };
    return true;
  } catch {
    // The API is missing, or its constructor throws, as it does on some phones.
    return false;
  }
}
