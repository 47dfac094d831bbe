import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useEffect, useEffectEvent } from 'react';

/** Milliseconds. The member looks at what they were writing first. */
const DURATION = 10_000;

/** Says why a form has closed, or come back, if all screens start anew while the member is writing. */
export function InterruptionNotice({ interruptions }: { interruptions: number }) {
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const notify = useEffectEvent(() =>
    enqueueSnackbar(translate('writing_interrupted'), { autoHideDuration: DURATION }),
  );
  useEffect(() => {
    if (interruptions) notify();
  }, [interruptions]);
  return null;
}
