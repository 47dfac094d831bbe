import { usePostContextState } from '../../PostContext/PostContext';
import type { FieldProps } from '../FieldProps';
import { TextareaViewMode } from './TextareaViewMode';

/** The rich text of a post, with the pictures that its writer put into it. */
export function PostTextarea(props: FieldProps) {
  const { saved } = usePostContextState();
  return <TextareaViewMode {...props} savedAttachments={saved?.content?.attachments} />;
}
