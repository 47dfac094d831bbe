import { LabelField as LabelRow } from 'app/_components/FormElements/LabelField';
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent';
import type { FieldProps } from '../FieldProps';

/** Static text that a form shows between its fields. */
export function LabelField({ label }: FieldProps) {
  return label.post ? <LabelRow label={<MessageHTMLContent textContent={label.post} />} /> : null;
}
