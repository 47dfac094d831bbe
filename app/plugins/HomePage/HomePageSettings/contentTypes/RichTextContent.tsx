import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import type { EditorHandle } from 'app/_components/FormElements/PenwickEditor/PenwickEditorProps';
import { TextareaAddEditMode } from 'app/_components/Post/fieldTypes/Textarea/TextareaAddEditMode';
import {
  InFlightAttachmentsContextProvider,
  useInFlightAttachments,
} from 'app/_components/Post/InFlightAttachments/InFlightAttachmentsContext';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate } from 'app/_translate';
import { useRef } from 'react';
import { RichTextContent as RichTextView } from '../../HomePage/contentTypes/RichTextContent';
import { useBlocks } from '../useBlocks';
import { type BlockEditorProps, EditActions, EditButton } from '../withBuildComponentWrapper';
import { useEditState } from './useEditState';

export function RichTextContent(block: BlockEditorProps) {
  const { isEditing, editButton, start, stop } = useEditState();
  if (isEditing) {
    return (
      <InFlightAttachmentsContextProvider mode="edit">
        <TextForm {...block} onClose={stop} />
      </InFlightAttachmentsContextProvider>
    );
  }
  return (
    <>
      <RichTextView {...block} />
      <EditButton ref={editButton} onClick={start} />
    </>
  );
}

function TextForm({
  blockId,
  textContent,
  inlineAttachments,
  onClose,
}: BlockEditorProps & { onClose: () => void }) {
  const { updateProps } = useBlocks();
  const { fields, edit } = useEditedRecord(
    { text: textContent ?? '' },
    { name: `text of block ${blockId}` },
  );
  const editor = useRef<EditorHandle>(null);
  const { hasPendingFileUploads } = useInFlightAttachments();
  const { enqueueError } = useErrorSnackbar();

  function done() {
    if (hasPendingFileUploads) {
      enqueueError(<Translate id="pending_comment_uploads_error" />);
      return false;
    }
    const latest = editor.current?.flush() ?? fields.text;
    updateProps(blockId, () => ({ textContent: latest }));
    onClose();
    return true;
  }
  return (
    <>
      <TextareaAddEditMode
        ref={editor}
        value={fields.text}
        savedAttachments={inlineAttachments}
        onReady={() => editor.current?.focus()}
        onChange={(text) => edit({ text })}
        onImageInsert={(attachment) =>
          updateProps(blockId, (latest) => ({
            inlineAttachments: [...(latest.inlineAttachments ?? []), attachment],
          }))
        }
      />
      <EditActions onCancel={onClose} onDone={done} />
    </>
  );
}
