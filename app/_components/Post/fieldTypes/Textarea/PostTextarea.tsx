import { usePostContextState } from '../../PostContext/PostContext';
import type { FieldProps } from '../FieldProps';
import { TextareaViewMode } from './TextareaViewMode';

/** A post's rich text, with its inline images. */
export function PostTextarea(props: FieldProps) {
  const { saved } = usePostContextState();
  return <TextareaViewMode {...props} savedAttachments={saved?.content?.attachments} />;
}
