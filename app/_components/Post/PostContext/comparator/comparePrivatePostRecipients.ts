import { isEqual } from 'app/_helpers/isEqual';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import type { Compared } from './Compared';

type Recipient = NonNullable<KnownPost['privatePostRecipients']>[number];

/** A member may have several addresses, which come as one text. */
const hasAddress =
  (address: string) =>
  ({ email }: Recipient) =>
    (email ?? '').toLowerCase().split(',').includes(address.trim().toLowerCase());

/**
 * The typed addresses that are missing among the saved recipients, since a draft keeps only members.
 * A member who hides theirs can't be told by it, but is a recipient whom nobody has picked.
 */
export function missingAddresses({ state, saved }: Compared): string[] {
  const { recipientUserIds: picked = [], recipientEmails: typed = [] } = state;
  const recipients = saved.privatePostRecipients ?? [];
  const missing = typed.filter((address) => !recipients.some(hasAddress(address)));
  const isUnexplained = (recipient: Recipient) =>
    recipient.id !== saved.user?.id &&
    !picked.includes(recipient.id) &&
    !typed.some((address) => hasAddress(address)(recipient));
  return recipients.filter(isUnexplained).length < missing.length ? missing : [];
}

/** The server's list of recipients may or may not include the author. */
export function havePrivatePostRecipientsChanged({ state, saved }: Compared): boolean {
  const { recipientUserIds, recipientEmails } = state;
  const recipients = saved.privatePostRecipients;
  if (!(recipientUserIds || recipientEmails) || !recipients) return false;
  // The server knows typed addresses as members.
  const chosen = [
    ...(recipientUserIds ?? []),
    ...(recipientEmails ?? []).map(
      (address) => recipients.find(hasAddress(address))?.id ?? address,
    ),
  ];
  const ids = recipients.map(({ id }) => id);
  const others = ids.filter((id) => id !== saved.user?.id);
  const unique = [...new Set(chosen)];
  return !isEqual(unique, ids) && !isEqual(unique, others);
}
