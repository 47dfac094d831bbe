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

export interface PostContextValue {
  mode: PostMode;
  /** Editing begins once the post has come anew from the server; if it doesn't come, this rejects. */
  setMode: (mode: PostMode) => Promise<void>;
  /** What the writer has changed; `saved` holds the post as the server has it. */
  state: PostEditorState;
  dispatch: (action: PostAction) => void;
  /** Begins the draft at once, for a post that is published before it was ever saved. */
  createPostDraftByTypeReturnPostId: () => Promise<number | undefined>;
  createUpdatePostDraft: () => Promise<void>;
  saved: KnownPost | null;
  resetSaved: () => void;
  preFilledPost: PreFilledPost | null;
  isPostEdited: boolean;
  loading: boolean;
  savingDraft: boolean;
  isPrivate: boolean;
  setIsPrivate: (isPrivate: boolean) => void;
  /** While a post is being published, no draft of it is saved. */
  setPublishingPost: (isPublishing: boolean) => void;
  /** Resolves to whether the post can be published; rejects when its form can't be read. */
  validatePost: () => Promise<boolean>;
  validationErrors: ValidationError[];
  /** Takes over what the server found wrong when it refused to publish. */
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

/** Without a provider a field is an empty one that is being filled in, as on a member's profile. */
export const PostContext = createContext<PostContextValue>({
  mode: PostMode.add,
  setMode: async () => warn(),
  state: DEFAULT_INITIAL_STATE,
  dispatch: warn,
  createPostDraftByTypeReturnPostId: async () => void warn(),
  createUpdatePostDraft: async () => warn(),
  saved: null,
  resetSaved: warn,
  preFilledPost: null,
  isPostEdited: false,
  loading: false,
  savingDraft: false,
  isPrivate: false,
  setIsPrivate: warn,
  setPublishingPost: warn,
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
  recurringEvent: SINGLE_EVENT,
  eventEditMode: EventEditMode.only_one,
  setEventEditMode: warn,
  refetchPost: warn,
  hideRoomInfo: false,
});

/** The post around a component: being written, edited or read. */
export const usePostContextState = () => useContext(PostContext);
