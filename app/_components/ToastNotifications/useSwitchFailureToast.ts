import { useTranslate } from 'app/_translate';
import { useEffect, useEffectEvent } from 'react';
import { useErrorSnackbar } from './useErrorSnackbar';

/** Reports the error of `useSwitchUser` or `useSwitchBackUser`. */
export function useSwitchFailureToast(error?: Error) {
  const { enqueueError } = useErrorSnackbar();
  const text = useTranslate({ id: 'switch_user_failed' });
  const report = useEffectEvent(({ message }: Error) => enqueueError(`${text} ${message}`));
  useEffect(() => {
    if (error) report(error);
  }, [error]);
}
