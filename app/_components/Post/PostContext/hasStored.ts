import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import type { ComparedForm } from './comparator/compareFormFields';
import { missingAddresses } from './comparator/comparePrivatePostRecipients';

/** Whether a draft has all that was sent, presets included, as far as drafts keep it. */
export function hasStored({ state, saved, isSuperAdmin }: ComparedForm) {
  const missing = missingAddresses({ state, saved });
  const recipientEmails = state.recipientEmails?.filter((address) => !missing.includes(address));
  const kept = { ...state, presets: undefined, recipientEmails };
  return !checkIfPostIsEdited({ state: kept, saved, isSuperAdmin });
}
