import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { errorMessage } from 'app/_helpers/errorMessage';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';

interface SaveOptions {
  isValid: boolean;
  /** Two lines that explain what is missing. */
  hint: [string, string];
  send: () => Promise<{ data?: unknown }>;
  success: string;
  closeModal: () => void;
}

/** Saves an edited list and closes the dialog. A list that is refused stays, with the reason. */
export function useSaveRows({ isValid, hint, send, success, closeModal }: SaveOptions) {
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  return useSingleFlight(async () => {
    if (!isValid) {
      enqueueError(
        <>
          {hint[0]}
          <br />
          {hint[1]}
        </>,
      );
      return;
    }
    try {
      const { data } = await send();
      if (!data) return;
      enqueueSnackbar(success);
      closeModal();
    } catch (refusal) {
      markHandled(refusal);
      enqueueError(errorMessage(refusal));
    }
  });
}
