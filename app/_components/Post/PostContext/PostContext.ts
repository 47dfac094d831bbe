import type { ValidationError } from 'app/vantor/hooks/posts/formValueErrors';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { createContext, useContext } from 'react';
import { NotificationOption } from '../NotificationsSection/NotificationOption';
import type { PostAction } from './reducer';
import {
  DEFAULT_INITIAL_STATE,
  defaultPostNotificationInfoState,
  EventEditMode,
  notificationTypeMap,
  type PostEditorState,
  PostMode,
  type PostNotificationInfo,
  type PreFilledPost,
} from './types';
import type { DraftNews } from './useDraftVersions';
import type { Publication } from './useServerDraft';

export interface PostContextValue {
  mode: PostMode;
  /** Switching to edit mode refetches the post first, and rejects if that fails. */
  setMode: (mode: PostMode) => Promise<void>;
  /** What the writer has changed; `saved` holds the post as the server has it. */
  state: PostEditorState;
  dispatch: (action: PostAction) => void;
  /** Creates the draft immediately. */
  createPostDraftByTypeReturnPostId: () => Promise<number | undefined>;
  createUpdatePostDraft: () => Promise<void>;
  /**
   * Call it when a list opens that offers other places for the post. Until the returned function is called,
   * a draft that is being created fixes none.
   */
  choosePlace: () => () => void;
  saved: KnownPost | null;
  setSaved: (post: KnownPost | null) => void;
  preFilledPost: PreFilledPost | null;
  isPostEdited: boolean;
  loading: boolean;
  savingDraft: boolean;
  /** Whether a save has begun since the composer opened. */
  hasSaved: boolean;
  isPrivate: boolean;
  setIsPrivate: (isPrivate: boolean) => void;
  /**
   * While a post is being published, no draft of it is saved. After a success it stays that way,
   * since the composer closes.
   */
  setPublishingPost: (isPublishing: boolean) => void;
  /** A draft of this composer that was published or deleted elsewhere, as on another device. */
  endedDraft: KnownPost | null;
  /**
   * Publishes or schedules the post once, also if an answer gets lost. It creates the
   * draft first if need be. Resolves to the post and what was sent or, if the composer first shows the
   * member something, to nothing. That is so if anything would go out that they haven't `seen`.
   */
  sendDraft: (
    publication: Publication,
    seen: DraftNews | null,
  ) => Promise<{ post: KnownPost; state: PostEditorState } | undefined>;
  /**
   * Asks for the form again, together with what is read before a save. Resolves to false if the
   * member must first hear of a removed field that they have filled in. `RemovedFieldsBanner` says so.
   */
  refreshForm: () => Promise<boolean>;
  /** Flushes pending input and waits for a draft save in flight, which could arrive later. */
  getSettledState: () => Promise<PostEditorState>;
  /** Whether there is content that the saved post lacks, pending input included. */
  hasUnsavedChanges: () => boolean;
  /**
   * What the author has written in this draft on another device. Where they have also changed it here,
   * nothing is saved until they decide: to save or publish below the warning replaces the other version.
   */
  news: DraftNews | null;
  /**
   * The news that have been in plain sight long enough to be read. Ask for it before a dialog opens, or at the
   * press that publishes: the author decides only about what they have seen by then.
   */
  getSeenNews: () => DraftNews | null;
  /** A notice has only just appeared, so what was meant for the post before must not publish it. */
  hasUnreadNotice: boolean;
  /** Replaces what was written here with the other version. */
  takeOtherVersion: () => void;
  /**
   * Saves the draft without delay. With the news that its author has seen, their version replaces those.
   * Resolves to false if that failed, waits for a decision, or the draft has no destination.
   */
  saveDraftNow: (seen?: DraftNews | null) => Promise<boolean>;
  /**
   * Returns a function that tells whether a version of the draft has only what its author has seen here.
   * Any other must not be deleted with this composer's text.
   */
  getDraftCheck: (seen: DraftNews | null) => (draft: KnownPost) => boolean;
  /** Resolves to whether the post can be published; rejects if its form can't be loaded. */
  validatePost: () => Promise<boolean>;
  validationErrors: ValidationError[];
  /** Sets the validation errors from a rejected publish request. */
  translateAndSetValidationErrors: (error: unknown) => void;
  shouldScrollUp: boolean;
  setShouldScrollUp: () => void;
  postNotificationInfo: PostNotificationInfo;
  setPostNotificationInfo: (info: PostNotificationInfo) => void;
  notificationOption: NotificationOption;
  setNotificationOption: (option: NotificationOption) => void;
  notifyPolicy: (typeof notificationTypeMap)[NotificationOption];
  errorSaving: unknown;
  errorFetching: unknown;
  /** The member administers the post's room, or all of them. */
  isAdmin: boolean;
  isScheduledPost: boolean;
  /** A draft or scheduled. Its page only shows it: it goes on in the composer. */
  isUnpublished: boolean;
  recurringEvent: NonNullable<KnownPost['recurring']>;
  eventEditMode: EventEditMode;
  setEventEditMode: (mode: EventEditMode) => void;
  refetchPost: () => unknown;
  hideRoomInfo: boolean;
}

export const SINGLE_EVENT = {
  isRecurring: false,
  isLeading: false,
  isSplit: false,
  isProcessing: false,
};

const WARN_MOCK_FUNCTION = 'You need to enclose your Component with PostContextProvider';
const warn = () => console.warn(WARN_MOCK_FUNCTION);

/** Without a provider, fields behave as in add mode, as they do on a member's profile. */
export const PostContext = createContext<PostContextValue>({
  mode: PostMode.add,
  setMode: async () => warn(),
  state: DEFAULT_INITIAL_STATE,
  dispatch: warn,
  createPostDraftByTypeReturnPostId: async () => void warn(),
  createUpdatePostDraft: async () => warn(),
  choosePlace: () => warn,
  saved: null,
  setSaved: warn,
  preFilledPost: null,
  isPostEdited: false,
  loading: false,
  savingDraft: false,
  hasSaved: false,
  isPrivate: false,
  setIsPrivate: warn,
  setPublishingPost: warn,
  endedDraft: null,
  news: null,
  getSeenNews: () => null,
  hasUnreadNotice: false,
  takeOtherVersion: warn,
  sendDraft: async () => void warn(),
  refreshForm: async () => true,
  getSettledState: async () => DEFAULT_INITIAL_STATE,
  hasUnsavedChanges: () => false,
  saveDraftNow: async () => false,
  getDraftCheck: () => () => false,
  validatePost: async () => {
    warn();
    return false;
  },
  validationErrors: [],
  translateAndSetValidationErrors: warn,
  shouldScrollUp: false,
  setShouldScrollUp: warn,
  postNotificationInfo: defaultPostNotificationInfoState,
  setPostNotificationInfo: warn,
  notificationOption: NotificationOption.notifySubscribedToRoom,
  setNotificationOption: warn,
  notifyPolicy: notificationTypeMap.notifySubscribedToRoom,
  errorSaving: null,
  errorFetching: null,
  isAdmin: false,
  isScheduledPost: false,
  isUnpublished: false,
  recurringEvent: SINGLE_EVENT,
  eventEditMode: EventEditMode.only_one,
  setEventEditMode: warn,
  refetchPost: warn,
  hideRoomInfo: false,
});

/** The enclosing post, whether it is being created, edited or viewed. */
export const usePostContextState = () => useContext(PostContext);
