import { DefaultToast } from 'app/_components/ToastNotifications/DefaultToast';
import type { ToastVariant } from 'app/_components/ToastNotifications/ToastBox';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';

const TOAST_DURATION = 10_000;

/** Shows a toast that stays long enough to be read after moving to another form. */
export function useLongToast() {
  const { enqueueSnackbar } = useSnackbar();
  return (text: string, variant?: ToastVariant) =>
    enqueueSnackbar(text, {
      autoHideDuration: TOAST_DURATION,
      content: (key, message) => <DefaultToast id={key} text={message} variant={variant} />,
    });
}
