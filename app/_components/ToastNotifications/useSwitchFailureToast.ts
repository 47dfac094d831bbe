import { useTranslate } from 'app/_translate';
import { useEffect, useEffectEvent } from 'react';
import { useErrorSnackbar } from './useErrorSnackbar';

/** For a caller that unmounts before the switch of account has failed. */
export function useReportSwitchFailure() {
  const { enqueueError } = useErrorSnackbar();
  const text = useTranslate({ id: 'switch_user_failed' });
  return ({ message }: Error) => enqueueError(`${text} ${message}`);
}

/** Reports the error of `useSwitchUser` or `useSwitchBackUser`. */
export function useSwitchFailureToast(error?: Error) {
  const report = useEffectEvent(useReportSwitchFailure());
  useEffect(() => {
    if (error) report(error);
  }, [error]);
}
