import { escapeHTML } from 'app/_helpers/escapeHTML';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

export interface EmojiRecord {
  name: string;
  /** The character. */
  native: string;
  /** The short code, as in ":smile:". */
  colons: string;
  /** Offered for an emoticon; its row shows no short code. */
  short?: boolean;
}

const piece = (html: string) => `<span class="fr-deletable fr-tribute">${html}</span>&nbsp;`;

/** The line breaks and tabs are part of the stored format. */
const indented = (text: string, tabs: number) =>
  piece(`\n${'\t'.repeat(tabs)}${escapeHTML(text)}\n${'\t'.repeat(tabs - 1)}`);

export const mentionSelectTemplate = ({ typeSpecificProps }: SearchEntity) =>
  indented(`@${typeSpecificProps?.alias ?? ''}`, 13);

export const hashtagSelectTemplate = ({ label }: SearchEntity) => indented(`#${label}`, 12);
export const hashtagMenuItemTemplate = ({ label }: SearchEntity) =>
  `<span>#${escapeHTML(label)}</span>`;

export const emojiSelectTemplate = ({ native }: EmojiRecord) => piece(native);
export const emojiMenuItemTemplate = ({ native, colons, short }: EmojiRecord) =>
  `<span class="emoji">${native}</span>  ${short ? '' : escapeHTML(colons)}`;

export const codeSelectTemplate = (code: string) =>
  `<pre class="fr-deletable fr-tribute"><code>${escapeHTML(code)}</code></pre>`;
export const codeMenuItemTemplate = (code: string) => `<code>{ ${escapeHTML(code)} }</code>`;
