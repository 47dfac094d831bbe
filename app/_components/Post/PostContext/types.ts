import type { Form, FormField } from 'app/vantor/hooks/forms/query/Form';
import type { Attachment, KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { NotificationOption } from '../NotificationsSection/NotificationOption';

/** What a post context is for; `search` takes a form's fields as search inputs. */
export const PostMode = { add: 'add', edit: 'edit', view: 'view', search: 'search' } as const;
export type PostMode = keyof typeof PostMode;

/** Which occurrences of a recurring event an edit is meant for. */
export const EventEditMode = { only_one: 'only_one', all: 'all' } as const;
export type EventEditMode = keyof typeof EventEditMode;

export const PostVisibility = { private: 'private', public: 'public' } as const;
export type PostVisibility = keyof typeof PostVisibility;

/** A field's value as it was set. */
export interface FieldEntry {
  value?: unknown;
}

export type FormEntries = Record<string, FieldEntry>;

/** What a field was filled in with. */
export interface PresetEntry extends FieldEntry {
  /** The form's own choice, which another form doesn't take over. */
  isDefault?: boolean;
}

/** Changes to a post's content. Undefined means untouched; null or empty means removed. */
export interface ChangedContent {
  title?: string;
  form?: FormEntries;
  /** Ids of the mentioned members, joined by commas. */
  mentions?: string;
  /** Hashtags joined by commas, or an empty list. */
  tags?: string | never[];
  attachments?: Attachment[];
  coverAttachmentId?: number | null;
}

/** A form's field with what somebody has entered in it. */
export interface FilledField {
  field: FormField;
  /** Its place in the form. */
  index: number;
  value: unknown;
  picks?: SearchEntity[];
}

/** The working copy of a post: what its writer has set since the post was opened. */
export interface PostEditorState {
  roomId?: number | null;
  folderId?: number | null;
  formId?: number | null;
  postId?: number | null;
  content?: ChangedContent;
  recipientUserIds?: number[];
  /** Email addresses that were typed instead of picking a member. */
  recipientEmails?: string[];
  /** The event that a private post is about. */
  eventPostId?: number;
  /**
   * What the content was filled in with before the author did anything, such as a form's default
   * choices. It is published, but is no change.
   */
  presets?: Pick<ChangedContent, 'title'> & { form?: Record<string, PresetEntry> };
  /** The entries behind the ids above, as pickers show them. They are never sent. */
  picks?: Picks;
  /** The form, as it is being filled in. */
  form?: Pick<Form, 'id' | 'fields'>;
  /** The field with the main text, which another form takes over. */
  mainField?: string;
  /** What can't be sent any more, but is still the member's to copy. */
  removed?: FilledField[];
  /** How often a part has come from another device, by its name, if its input must start anew for it. */
  received?: Record<string, number>;
  /** What was sent to be saved, and got no answer so far. It may arrive late, even after a later save. */
  unanswered?: SentSave[];
  /** A stored draft that can't move to the place chosen since. The next one replaces it. */
  outdated?: Pick<KnownPost, 'id' | 'content'>;
  /** What was last sent to be published or scheduled. The answer may have been lost. */
  sent?: SentDraft;
}

export interface SentSave extends PostEditorState {
  /** The drafts that the author had before, if this was to become another one. */
  otherDrafts?: number[];
}

export type SentDraft = Pick<
  PostEditorState,
  'postId' | 'content' | 'roomId' | 'folderId' | 'recipientUserIds' | 'recipientEmails'
>;

/** By field name, or "@mentions" and "@recipients" for those of the post itself. */
export type Picks = Record<string, SearchEntity[]>;

export const DEFAULT_INITIAL_STATE: PostEditorState = {
  roomId: null,
  formId: null,
  folderId: null,
  postId: null,
  content: {},
};

type WithId<Record> = Partial<NonNullable<Record>> & { id: number };

/** What a new post may start with. */
export interface PreFilledPost extends Partial<Omit<KnownPost, 'room' | 'privatePostRecipients'>> {
  room?: WithId<KnownPost['room']> | null;
  privatePostRecipients?: WithId<NonNullable<KnownPost['privatePostRecipients']>[number]>[] | null;
  eventPostId?: number;
  /** The text was written elsewhere, as in a framed app, and must not be lost with this post. */
  isWritten?: boolean;
  /** Offers only rooms and folders for events. */
  filterEventRooms?: boolean;
}

/** Room details shown to the author when choosing whom to notify. */
export interface PostNotificationInfo {
  roomName: string;
  totalMembers: number;
  membersSubscribedToRoom: number;
  membersSubscribedToPost: number;
  isRequestRoom: boolean;
  canRoomNotify: boolean;
  visibility: PostVisibility;
}

export const defaultPostNotificationInfoState: PostNotificationInfo = {
  roomName: '',
  totalMembers: 0,
  membersSubscribedToRoom: 0,
  membersSubscribedToPost: 0,
  isRequestRoom: false,
  canRoomNotify: true,
  visibility: PostVisibility.private,
};

/** The server's name for each option. */
export const notificationTypeMap = {
  [NotificationOption.doNotNotify]: 'silent',
  [NotificationOption.notifyRoom]: 'allMembers',
  [NotificationOption.notifySubscribedToRoom]: 'standard',
} as const;
