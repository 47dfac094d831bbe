import { faPaperPlane } from '@fortawesome/free-solid-svg-icons';
import { DraftNotSaved } from 'app/_components/DraftIndicator';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import type { EditorHandle } from 'app/_components/FormElements/PenwickEditor/PenwickEditorProps';
import FileAttachmentsAddEditMode from 'app/_components/Post/fieldTypes/FileAttachments/FileAttachmentsAddEditMode';
import { translateFileIntoFileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { removePlaceholderImages } from 'app/_components/Post/fieldTypes/Textarea/placeholders';
import { TextareaAddEditMode } from 'app/_components/Post/fieldTypes/Textarea/TextareaAddEditMode';
import { useGlobalAttachmentManagement } from 'app/_components/Post/GlobalAttachments/useGlobalAttachmentManagement';
import {
  InFlightAttachmentsContextProvider,
  useInFlightAttachments,
} from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { KEEP_CLEAR } from 'app/_components/ToastNotifications/keepClear';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useReadPost } from 'app/vantor/hooks/posts/query/useReadPost';
import { isInternalError, isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useEffect, useRef, useState } from 'react';
import { useCommentsNavigation } from '../../CommentsNavigationContext';
import { CommentContentViewMode } from '../CommentContentViewMode';
import { useCommentedPost } from '../CommentedPostContext';
import type { Writing } from './CommentEditingStore';
import { contentOf } from './commentState';
import { isFromElsewhere } from './DraftQueue';
import { useCommentEditing, useGlobalCommentContext } from './GlobalCommentContext';

export interface CommentFormProps {
  writing: Writing;
  placeholder: string;
  /** Scrolls into view and takes the focus on mount. */
  autofocus?: boolean;
  submit: { text: string; pendingText: string; disabled: boolean };
  /** The button that cancels or discards. */
  dismiss?: { text: string; onClick: () => unknown };
}

interface LoadedFormProps extends CommentFormProps {
  /** Gives the editor what was typed until it had loaded, and the focus. */
  onReady: (editor: EditorHandle) => void;
}

/** Keeps the form's buttons clear of the post's floating ones. */
const SCROLL = { offset: 20, bottomOffset: 72 };

/** The editor, files and buttons of a comment, whether it is new, a stored draft or published. */
export default function CommentForm(props: LoadedFormProps) {
  return (
    <InFlightAttachmentsContextProvider mode={PostMode.add}>
      <Fields {...props} />
    </InFlightAttachmentsContextProvider>
  );
}

function Fields({ writing, placeholder, autofocus, submit, dismiss, onReady }: LoadedFormProps) {
  const { state, change, pending, rival, isPosted } = writing;
  const { body } = contentOf(state);
  const { translate } = useTranslation();
  const { enqueueError } = useErrorSnackbar();
  const post = usePostContextState();
  const form = useRef<HTMLDivElement>(null);
  const editor = useRef<EditorHandle>(null);

  const files = useGlobalAttachmentManagement({
    state,
    dispatchNewAttachmentsToState: (attachments) => change({ attachments }),
    dispatchTextareaUpdatesToState: (id) => change({ body: removePlaceholderImages(body, id) }),
  });

  const { shouldScrollIntoView } = useCommentsNavigation();
  useEffect(() => {
    if (!shouldScrollIntoView || !form.current) return;
    editor.current?.focus();
    scrollIntoView(form.current, SCROLL);
  }, [shouldScrollIntoView]);

  function takeOver(loaded: EditorHandle) {
    onReady(loaded);
    if (form.current) scrollIntoView(form.current, SCROLL);
  }

  const { hasPendingFileUploads } = useInFlightAttachments();
  const { trackUpload } = useCommentEditing();
  useEffect(() => {
    if (hasPendingFileUploads) return trackUpload();
  }, [hasPendingFileUploads, trackUpload]);
  const [isBlocked, setIsBlocked] = useState(false);
  if (isBlocked && !hasPendingFileUploads) setIsBlocked(false);

  const { prohibitComments, archived } = useCommentedPost();
  const isClosed = archived || (prohibitComments && !isPosted);
  const readPost = useReadPost();
  const errorText = useErrorText();

  const flush = () => editor.current?.flush();
  const publish = useSingleFlight(async () => {
    if (hasPendingFileUploads) return setIsBlocked(true);
    flush();
    await writing.publish().catch((error) => {
      if (isFromElsewhere(error)) return;
      markHandled(error);
      const newest = readPost(post.saved?.id ?? 0);
      // The form says so itself.
      if (newest?.archived || (newest?.prohibitComments && !isPosted)) return;
      const isExplained = isServerRejection(error) && !isInternalError(error);
      enqueueError(isExplained ? errorText(error) : translate('comment_publish_error'));
    });
  });
  const dismissal =
    rival && !isPosted
      ? { text: translate('discard_updates'), onClick: writing.takeRival }
      : dismiss;
  const leave = useSingleFlight(async () => {
    flush();
    if (pending) return;
    try {
      await dismissal?.onClick();
    } catch (error) {
      if (!isFromElsewhere(error)) throw error;
    }
  });

  return (
    // The editor's reports are debounced, but the first key should enable the button at once.
    <Form ref={form} onKeyUp={submit.disabled ? flush : undefined}>
      <TextareaAddEditMode
        ref={editor}
        value={body}
        placeholder={placeholder}
        hasStandIn={autofocus}
        onReady={autofocus ? takeOver : undefined}
        roomId={post.saved?.room?.id ?? post.state.roomId ?? undefined}
        savedAttachments={files.allAttachments}
        onImageInsert={files.onInlineImageInsert}
        onImageRemove={files.onImageRemoveByUrl}
        onChange={(html) => {
          files.onTextareaChange(html);
          change({ body: html });
        }}
      />
      <FileAttachmentsAddEditMode
        fileItems={translateFileIntoFileItem(files.allAttachments)}
        onChange={files.onChange}
        onRemoveFile={files.onRemoveFile}
      />
      {rival && (
        <>
          <FullWidthBanner>{translate('edited_by_colleague')}</FullWidthBanner>
          <Rival>
            <CommentContentViewMode comment={rival} />
          </Rival>
        </>
      )}
      {isBlocked && <FullWidthBanner>{translate('pending_comment_uploads_error')}</FullWidthBanner>}
      {isClosed && <ClosedNotice writing={writing} />}
      <Actions {...KEEP_CLEAR}>
        <NotifyRoomCheckbox />
        {!isClosed && Boolean(writing.failure) && <DraftNotSaved />}
        <Buttons>
          {dismissal && <Button tertiary width="auto" text={dismissal.text} onClick={leave} />}
          <Submit
            width="auto"
            rightIcon={faPaperPlane}
            text={submit.text}
            disabled={submit.disabled || isClosed}
            onClick={publish}
          />
        </Buttons>
      </Actions>
      {pending && (
        <SavingToast
          message={pending === 'publish' ? `${submit.pendingText}...` : translate('please_wait')}
        />
      )}
    </Form>
  );
}

/** Why nothing can be posted here any more, and where the words are. */
function ClosedNotice({ writing: { isPosted, failure } }: Pick<CommentFormProps, 'writing'>) {
  const { archived } = useCommentedPost();
  const { translate } = useTranslation();
  const reason = translate(archived ? 'archived_post_message' : 'comments_turned_off');
  const place = translate(isPosted || failure ? 'comment_not_kept' : 'comment_kept_as_draft');
  return <FullWidthBanner>{`${reason} ${place}`}</FullWidthBanner>;
}

function NotifyRoomCheckbox() {
  const { userCanNotifyRoom, notifyRoom, setNotifyRoom } = useGlobalCommentContext();
  const { translate } = useTranslation();
  if (!userCanNotifyRoom) return null;
  return (
    <ShowHideWrapper id="post-notification-options">
      <Checkbox
        inlineLabel
        label={translate('notify_loop')}
        checked={notifyRoom}
        onChange={({ target }) => setNotifyRoom(target.checked)}
      />
    </ShowHideWrapper>
  );
}

const Form = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
`;

const Rival = styled.blockquote`
  margin: 0;
  padding-left: 0.75rem;
  border-left: 0.25rem solid ${({ theme }) => theme.color.neutral[200]};
`;

const Actions = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
`;

const Buttons = styled(Actions)`
  justify-content: flex-end;
  margin-left: auto;
`;

const Submit = styled(Button)`
  padding-left: 0.75rem;
`;
