import { isEqual } from 'app/_helpers/isEqual';
import type { Compared } from './Compared';

/** The author may or may not stand among the recipients that the server tells. */
export function havePrivatePostRecipientsChanged({ state, saved }: Compared): boolean {
  const { recipientUserIds, recipientEmails } = state;
  if (!(recipientUserIds || recipientEmails) || !saved.privatePostRecipients) return false;
  const chosen = [...(recipientUserIds ?? []), ...(recipientEmails ?? [])];
  const ids = saved.privatePostRecipients.map(({ id }) => id);
  const others = ids.filter((id) => id !== saved.user?.id);
  return !isEqual(chosen, ids) && !isEqual(chosen, others);
}
