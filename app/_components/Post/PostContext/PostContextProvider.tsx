import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import {
  PendingInputs,
  PendingInputsContext,
  useHasRefusedInput,
} from 'app/_helpers/unsavedWork/pendingInputs';
import { isDraft, type KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { type ReactNode, useMemo, useState } from 'react';
import { InFlightAttachmentsContextProvider } from '../InFlightAttachments/InFlightAttachmentsContext';
import { NotificationOption } from '../NotificationsSection/NotificationOption';
import { PostCoverContextProvider } from '../PostCoverContext';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { PostContext, type PostContextValue, SINGLE_EVENT } from './PostContext';
import { leftOut } from './receiveForm';
import {
  defaultPostNotificationInfoState,
  EventEditMode,
  notificationTypeMap,
  type PostEditorState,
  PostMode,
  type PreFilledPost,
} from './types';
import { useDraftSaving } from './useDraftSaving';
import { useOpenedPost } from './useOpenedPost';
import { usePostCopy } from './usePostCopy';
import { usePostForm } from './usePostForm';
import { useValidation } from './useValidation';
import { useWorkingCopy } from './useWorkingCopy';

interface PostContextProviderProps {
  /** The post as the server has it. */
  savedPost?: KnownPost | null;
  /** The initial mode. Changing this prop switches the mode. */
  mode: PostMode;
  isPrivate?: boolean;
  /** What a new post starts with. */
  preFilledPost?: PreFilledPost | null;
  /** A working copy that the end of a session has interrupted. */
  resumed?: PostEditorState;
  loading?: boolean;
  error?: unknown;
  /** Asks the server for the saved post again. */
  refetchPost?: () => unknown;
  children: ReactNode;
}

const noop = () => {};

/** Provides a post's state in every mode, and autosaves a new post as a draft. */
export function PostContextProvider({
  savedPost = null,
  preFilledPost = null,
  resumed,
  loading = false,
  error: errorFetching = null,
  refetchPost = noop,
  children,
  ...given
}: PostContextProviderProps) {
  const [mode, switchMode] = useResettingState(given.mode);
  const [isPrivate, setIsPrivate] = useResettingState(given.isPrivate ?? false);
  const { resumePost, ...copy } = usePostCopy(mode, savedPost);
  const { saved, setSaved } = copy;
  const [inputs] = useState(() => new PendingInputs(false));
  const workingCopy = useWorkingCopy({ savedPost, preFilledPost, resumed, inputs });
  const { state, dispatch } = workingCopy;

  const [notificationOption, setNotificationOption] = useState<NotificationOption>(
    NotificationOption.notifySubscribedToRoom,
  );
  // The provider outlives an edit. Its choice must not carry over to the next one.
  if (mode === PostMode.view && notificationOption !== NotificationOption.notifySubscribedToRoom) {
    setNotificationOption(NotificationOption.notifySubscribedToRoom);
  }
  const [postNotificationInfo, setPostNotificationInfo] = useState(
    defaultPostNotificationInfoState,
  );
  const [eventEditMode, setEventEditMode] = useState<EventEditMode>(EventEditMode.only_one);
  const notifyPolicy = notificationTypeMap[notificationOption];

  const { isSuperAdmin, isAppAdmin } = useGetMyUserAdminLevel();
  const { data: member } = useUser();
  const roomId = state.roomId ?? saved?.room?.id;
  const isAdmin = isAppAdmin || Boolean(roomId && member?.roomsIdsAdminOf?.includes(roomId));

  const post = { ...workingCopy, ...copy, mode };
  const refreshForm = usePostForm({ ...post, isAdmin });
  const hasRefusedInput = useHasRefusedInput(inputs);
  const isPostEdited = useMemo(
    () =>
      checkIfPostIsEdited({ state, saved, isSuperAdmin }) ||
      (mode === PostMode.edit && (hasRefusedInput || leftOut(state).length > 0)),
    [state, saved, isSuperAdmin, mode, hasRefusedInput],
  );

  const drafts = useDraftSaving({
    ...post,
    isSuperAdmin,
    isPostEdited,
    isPrivate,
    notifyPolicy,
    refreshForm,
  });
  const opened = useOpenedPost({
    ...post,
    savedPost,
    switchMode,
    refetchPost,
    refreshForm,
    resumePost,
    setEventEditMode,
  });
  const needsRecipient = isPrivate && mode === PostMode.add;
  const validation = useValidation({
    ...post,
    inputs,
    isAdmin,
    needsRecipient,
    eventEditMode,
    refreshForm,
  });

  const value = useShallowStable<PostContextValue>({
    mode,
    state,
    dispatch,
    ...drafts,
    saved,
    setSaved,
    preFilledPost,
    isPostEdited,
    isPrivate,
    setIsPrivate,
    ...validation,
    refreshForm,
    ...opened,
    loading: loading || opened.loading,
    postNotificationInfo,
    setPostNotificationInfo,
    notificationOption,
    setNotificationOption,
    notifyPolicy,
    errorFetching,
    isAdmin,
    isScheduledPost: saved?.scheduledDraft ?? false,
    isUnpublished: saved?.scheduledDraft || isDraft(saved),
    recurringEvent: saved?.recurring ?? SINGLE_EVENT,
    eventEditMode,
    setEventEditMode,
    refetchPost,
    hideRoomInfo: saved?.type === 'speaker',
  });
  return (
    <PostContext value={value}>
      <PendingInputsContext value={inputs}>
        <InFlightAttachmentsContextProvider mode={mode}>
          <PostCoverContextProvider>{children}</PostCoverContextProvider>
        </InFlightAttachmentsContextProvider>
      </PendingInputsContext>
    </PostContext>
  );
}

/** Keeps an object's identity stable while its values are shallowly equal. */
function useShallowStable<T extends object>(record: T): T {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the object's values are the deps
  return useMemo(() => record, Object.values(record));
}
