import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';

/** Returns a function that announces a completed change of the subscription to `name`. */
export function useSubscriptionToast(name: string) {
  const { enqueueSnackbar } = useSnackbar();
  return (change: 'subscribe' | 'unsubscribe') =>
    enqueueSnackbar(<Translate id={`${change}_success_name_message`} extraProps={{ name }} />, {
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
    });
}
