import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { useErrorSnackbar } from './ToastNotifications/useErrorSnackbar';

/**
 * For a form that stays open when it is refused: says why in the form itself, since a toast would
 * cover the buttons. Render `failure` next to them, and save with
 * `if (await attempt(() => save(…))) closeModal();`
 */
export function useSaveFailure() {
  const errorText = useErrorText();
  const { enqueueError } = useErrorSnackbar();
  const isMounted = useIsMounted();
  const [reason, setReason] = useState('');
  /** Resolves to what `save` resolves to, or to false if it fails. */
  const attempt = async (save: () => Promise<boolean>) => {
    setReason('');
    try {
      return await save();
    } catch (error) {
      markHandled(error);
      // The member may have closed the form meanwhile.
      if (isMounted()) setReason(errorText(error));
      else enqueueError(errorText(error));
      return false;
    }
  };
  return { attempt, failure: reason && <Reason>{reason}</Reason> };
}

const Reason = styled(FullWidthBanner)`
  margin-top: 0.75rem;
  width: 100%;
`;
