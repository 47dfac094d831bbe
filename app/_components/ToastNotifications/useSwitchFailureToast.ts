import { useTranslate } from 'app/_translate';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useEffect, useEffectEvent } from 'react';
import { useErrorSnackbar } from './useErrorSnackbar';

/** For a caller that unmounts before the switch of account has failed. */
export function useReportSwitchFailure() {
  const { enqueueError } = useErrorSnackbar();
  const text = useTranslate({ id: 'switch_user_failed' });
  const errorText = useErrorText();
  return (error: Error) => enqueueError(`${text} ${errorText(error)}`);
}

/** Reports the error of `useSwitchUser` or `useSwitchBackUser`. */
export function useSwitchFailureToast(error?: Error) {
  const report = useEffectEvent(useReportSwitchFailure());
  useEffect(() => {
    if (error) report(error);
  }, [error]);
}
