import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate } from 'app/_translate';
import { PhraseError } from 'app/_translate/PhraseError';
import { useTranslation } from 'app/_translate/TranslationContext';
import { type MutationFailure, onMutationFailure } from 'app/vantor/hooks/shared/mutationFailures';
import { useEffect } from 'react';

function Message({ field, wasReverted, isRefused, isMissing, reason }: MutationFailure) {
  const { translate } = useTranslation();
  const why = reason instanceof PhraseError ? translate(reason.id, reason.values) : reason;
  if (!wasReverted) {
    if (why) return why;
    if (isMissing) return <Translate id="record_missing" />;
    return <Translate id={isRefused ? 'access_refused' : 'action_failed'} />;
  }
  return (
    <>
      {translate('change_failed', { action: field })}
      <br />
      {translate('changes_reverted')}
      {why && <br />}
      {why}
    </>
  );
}

/** Shows an error toast for each failed mutation that its caller has not handled. */
export function MutationFailureToasts() {
  const { enqueueError } = useErrorSnackbar();
  useEffect(
    () => onMutationFailure((failure) => enqueueError(<Message {...failure} />)),
    [enqueueError],
  );
  return null;
}
