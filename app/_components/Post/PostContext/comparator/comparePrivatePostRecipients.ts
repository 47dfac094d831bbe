import { isEqual } from 'app/_helpers/isEqual';
import type { Compared } from './Compared';

/** The server's list of recipients may or may not include the author. */
export function havePrivatePostRecipientsChanged({ state, saved }: Compared): boolean {
  const { recipientUserIds, recipientEmails } = state;
  if (!(recipientUserIds || recipientEmails) || !saved.privatePostRecipients) return false;
  const chosen = [...(recipientUserIds ?? []), ...(recipientEmails ?? [])];
  const ids = saved.privatePostRecipients.map(({ id }) => id);
  const others = ids.filter((id) => id !== saved.user?.id);
  return !isEqual(chosen, ids) && !isEqual(chosen, others);
}
