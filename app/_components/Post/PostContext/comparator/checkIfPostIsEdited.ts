import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { hasAttachmentsChanged, hasPostCoverChanged } from './compareAttachments';
import { type ComparedForm, hasFormFieldsChanged } from './compareFormFields';
import { hasMentionsOrMentionsChanged } from './compareMentionsAndTags';
import { havePrivatePostRecipientsChanged } from './comparePrivatePostRecipients';
import { hasRoomOrFolderChanged } from './compareRoomAndFolder';
import { hasTitleChanged } from './compareTitle';

/** From the cheapest to the dearest: rich text has to go through the HTML filter. */
const rules: ((compared: ComparedForm) => boolean)[] = [
  havePrivatePostRecipientsChanged,
  hasRoomOrFolderChanged,
  hasTitleChanged,
  hasAttachmentsChanged,
  hasPostCoverChanged,
  hasMentionsOrMentionsChanged,
  hasFormFieldsChanged,
];

/** Whether the working copy says anything else than the saved post; never without a saved post. */
export function checkIfPostIsEdited({
  saved,
  ...rest
}: Omit<ComparedForm, 'saved'> & { saved: KnownPost | null }): boolean {
  return saved !== null && rules.some((rule) => rule({ ...rest, saved }));
}
