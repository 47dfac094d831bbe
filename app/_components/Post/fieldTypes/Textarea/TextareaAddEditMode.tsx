/*
 * Joins the rich-text editor with the uploads of its images. The hook useInlineImages holds the
 * editor's HTML as the model: edits go to change, new images to insert, and each upload ends in
 * finish or cancel. Callers never get that HTML, only stored text, through onChange or the flush
 * of the ref.
 */
import {
  CustomEditor,
  type CustomEditorProps,
} from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useTranslate } from 'app/_translate';
import { PhraseError } from 'app/_translate/PhraseError';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { useImperativeHandle } from 'react';
import { InlineUpload } from './InlineUpload';
import type { InlineFile } from './inlineImages';
import { useInlineImages } from './useInlineImages';

/**
 * The omitted props are set here or offered in another form: the label is an object, and
 * onImageInsert waits for the upload.
 */
interface TextareaAddEditModeProps
  extends Omit<
    CustomEditorProps,
    'label' | 'onImageInsert' | 'onMentionSelect' | 'onHashtagSelect' | 'pluginConfig'
  > {
  /** Used while `value` is absent. */
  preFilledValue?: string | null;
  /** Receives stored text: uploaded images as placeholders, unfinished ones left out. */
  onChange: (text: string) => void;
  label?: { input?: string | null };
  /** The attachments that the placeholders refer to. */
  savedAttachments?: readonly Attachment[];
  /** An image has finished uploading. */
  onImageInsert?: (attachment: Attachment, inlineFile: InlineFile) => void;
  onAddMentions?: (members: SearchEntity[]) => void;
  onAddTags?: (hashtags: SearchEntity[]) => void;
  disableImageUpload?: boolean;
}

/**
 * One shared array, because a new one on each render would make the hook's layout effect for
 * attachments run each time.
 */
const NONE: Attachment[] = [];

/**
 * A rich-text editor that uploads its inline images. It doesn't depend on a post, but uploads need
 * an `InFlightAttachmentsContextProvider`.
 */
export function TextareaAddEditMode({
  ref,
  value,
  preFilledValue,
  onChange,
  label,
  savedAttachments = NONE,
  onImageInsert,
  onAddMentions,
  onAddTags,
  disableImageUpload,
  ...editorProps
}: TextareaAddEditModeProps) {
  const { enqueueError, enqueueMessageOf } = useErrorSnackbar();
  const uploadError = useTranslate({ id: 'file_upload_error' });
  // An empty value counts as present: with the value "" and the prefilled text "a", the editor
  // starts empty.
  const { editorRef, model, uploads, change, insert, finish, cancel, flush } = useInlineImages({
    text: value ?? preFilledValue ?? '',
    savedAttachments,
    onChange,
    onImageInsert,
    onUnreadableImage: (error) =>
      error instanceof PhraseError ? enqueueMessageOf(error) : enqueueError(uploadError),
  });
  // Callers get these two methods instead of the editor's own handle. Here flush makes the editor
  // report pending input first, and then returns the stored text.
  useImperativeHandle(ref, () => ({
    focus: () => editorRef.current?.focus(),
    flush,
  }));

  return (
    <Frame>
      <CustomEditor
        {...editorProps}
        ref={editorRef}
        value={model}
        label={label?.input ?? ''}
        pluginConfig={{ emojiEnabled: true, imageEnabled: !disableImageUpload }}
        onChange={change}
        onImageInsert={insert}
        onMentionSelect={(member) => onAddMentions?.([member])}
        onHashtagSelect={(hashtag) => onAddTags?.([hashtag])}
      />
      {uploads.length > 0 && (
        <Uploads>
          {uploads.map((image) => (
            <InlineUpload
              key={image.id}
              inlineFile={image}
              onFileUploaded={finish}
              onCancel={(cancelled) => {
                // Cancelling removes the upload's row and the button that had the focus, so the
                // focus moves on to the editor.
                cancel(cancelled);
                editorRef.current?.focus();
              }}
            />
          ))}
        </Uploads>
      )}
    </Frame>
  );
}

/**
 * The positioned ancestor on which the uploads are centred.
 */
const Frame = styled.div`
  position: relative;
`;

const Uploads = styled.div`
  position: absolute;
  top: 50%;
  left: 50%;
  z-index: 2;
  display: grid;
  gap: 0.25rem;
  overflow-y: auto;
  width: min(24rem, 100% - 1rem);
  max-height: 100%;
  transform: translate(-50%, -50%);

  /* On a phone they would cover the text that is being written. */
  @media (max-width: 35rem) {
    position: static;
    width: auto;
    margin-bottom: 0.5rem;
    transform: none;
  }
`;
