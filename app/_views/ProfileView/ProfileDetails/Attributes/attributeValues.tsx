import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { FileAttachmentsViewMode } from 'app/_components/Post/fieldTypes/FileAttachments/FileAttachmentsViewMode';
import { translateFileIntoFileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { showTypedBrackets } from 'app/_components/Post/fieldTypes/InputFormField/showTypedBrackets';
import { formatStoredDay } from 'app/_helpers/storedDay';
import { Translate } from 'app/_translate';
import { decodeHTML } from 'lib/decodeHTML';
import { hasFrameMarker } from 'lib/storedHTML/hasFrameMarker';
import type { ComponentType } from 'react';

export interface ValueProps {
  value: unknown;
}

const entriesOf = (value: unknown) => (Array.isArray(value) ? value : []);

const Lines = ({ texts }: { texts: string[] }) =>
  [...new Set(texts)].map((text) => <div key={text}>{text}</div>);

/** Some servers store a whole text escaped. In the editor's HTML, only what was typed is. */
const unescapeHTML = (text: string) =>
  text.includes('<') ? text : showTypedBrackets(decodeHTML(text));

/** How a stored value is displayed, by field type. */
export const typeValueMap: Record<string, ComponentType<ValueProps> | undefined> = {
  textarea: ({ value }) =>
    typeof value === 'string' && (
      <MessageHTMLContent textContent={unescapeHTML(value)} isPage={hasFrameMarker(value)} />
    ),
  dataset_select: ({ value }) => <Lines texts={entriesOf(value).map((row) => row.value)} />,
  mention: ({ value }) => (
    <Lines
      texts={entriesOf(value).flatMap(({ user_id, alias, group_id, group_name }) => {
        if (user_id) return `@${alias}`;
        return group_id ? group_name : [];
      })}
    />
  ),
  atoms: ({ value }) => <FileAttachmentsViewMode fileItems={translateFileIntoFileItem(value)} />,
  date: ({ value }) => formatStoredDay(value) || null,
};

export function DefaultValue({ value }: ValueProps) {
  if (typeof value === 'string') return decodeHTML(value);
  if (typeof value === 'number') return value;
  return value && typeof value === 'object' ? (
    <Translate id="profile_attribute_unsupported" />
  ) : null;
}
