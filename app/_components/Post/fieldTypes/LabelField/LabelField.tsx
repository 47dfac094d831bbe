import { LabelField as LabelRow } from 'app/_components/FormElements/LabelField';
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { usePostContextState } from '../../PostContext/PostContext';
import { PostMode } from '../../PostContext/types';
import type { FieldProps } from '../FieldProps';

/** Static text that a form shows between its fields: one for writers, one for readers. */
export function LabelField({ label }: FieldProps) {
  const isView = usePostContextState().mode === PostMode.view;
  const text = isView ? label.post : label.input;
  if (isView && !text) return null;
  return <LabelRow label={<MessageHTMLContent textContent={text ?? ''} />} />;
}
