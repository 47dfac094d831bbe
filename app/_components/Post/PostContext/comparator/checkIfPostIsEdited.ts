import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { hasAttachmentsChanged, hasPostCoverChanged } from './compareAttachments';
import { type ComparedForm, hasFormFieldsChanged } from './compareFormFields';
import { hasMentionsOrMentionsChanged } from './compareMentionsAndTags';
import { havePrivatePostRecipientsChanged } from './comparePrivatePostRecipients';
import { hasRoomOrFolderChanged } from './compareRoomAndFolder';
import { hasTitleChanged } from './compareTitle';

/** Cheapest first: rich text has to go through the HTML filter. */
const rules: ((compared: ComparedForm) => boolean)[] = [
  havePrivatePostRecipientsChanged,
  hasRoomOrFolderChanged,
  hasTitleChanged,
  hasAttachmentsChanged,
  hasPostCoverChanged,
  hasMentionsOrMentionsChanged,
  hasFormFieldsChanged,
];

/** Whether the working copy differs from the saved post. False if there is no saved post. */
export function checkIfPostIsEdited({
  saved,
  ...rest
}: Omit<ComparedForm, 'saved'> & { saved: KnownPost | null }): boolean {
  return saved !== null && rules.some((rule) => rule({ ...rest, saved }));
}
