/*
 * Chooses between the read-only text in view mode and the editor in other modes. Both get the
 * shared attachments for their inline images, and without that context nothing is rendered.
 */
import { EditorPlaceholder } from 'app/_components/FormElements/PenwickEditor/EditorPlaceholder';
import { frameMinHeight, minHeightOf } from 'app/_components/FormElements/PenwickEditor/heights';
import { Suspense } from 'react';
import { useGlobalAttachmentContext } from '../../GlobalAttachments/GlobalAttachmentsContext';
import { usePostContextState } from '../../PostContext/PostContext';
import { PostMode } from '../../PostContext/types';
import type { FieldProps } from '../FieldProps';
import { PostTextAreaAddEditMode } from './PostTextAreaAddEditMode';
import { TextareaViewMode } from './TextareaViewMode';

/** A post's rich text, with its inline images. */
export function PostTextarea(props: FieldProps) {
  const { mode } = usePostContextState();
  const attachments = useGlobalAttachmentContext();
  if (!attachments) return null;
  if (mode === PostMode.view) {
    return <TextareaViewMode {...props} savedAttachments={attachments.allAttachments} />;
  }
  const { label, required, padded } = props;
  // Stands in while the editor's code loads. It has the same label and the minimum height for
  // default options, so the form moves less when the editor takes its place.
  const placeholder = (
    <EditorPlaceholder label={label?.input} {...{ required, padded }}>
      <div style={{ minHeight: frameMinHeight(minHeightOf({})) }} />
    </EditorPlaceholder>
  );
  return (
    <Suspense fallback={placeholder}>
      <PostTextAreaAddEditMode {...props} />
    </Suspense>
  );
}
