/*
 * Turns markup into one HTML string: the text is cut into blocks at blank lines, the marker at the
 * start of a block picks its shape, and its text then goes through the inline replacements. Code
 * blocks skip those and are only escaped. Mentions and hashtags are gathered separately from the
 * raw text.
 */
import { escapeHTML } from '../../plainText';

/** The mentions and hashtags in a text. */
export interface Named {
  mentions: string[];
  tags: string[];
}

const BLOCK_TAGS: Record<string, string> = { '- ': 'ul', '1. ': 'ol' };

/**
 * Converts plain markup to the HTML that the editor would store. Blank lines separate blocks:
 * paragraphs, lists ("- ", "1. "), tables ("| "), code ("> ") and single-line headings ("# ").
 * Inline: **bold**, _italic_, `code`, [links](url), @mentions, #hashtags and emoji.
 */
export function storedHTML(text: string): string {
  return text
    .trim()
    .split(/\n{2,}/)
    .map(block)
    .join('');
}

export function namedIn(text: string): Named {
  // The mark must open the text or follow whitespace. Repeats collapse into the first occurrence,
  // so order is kept.
  const words = (mark: string) => [
    ...new Set(
      [...text.matchAll(new RegExp(`(?<=^|\\s)${mark}([\\p{L}\\d]+)`, 'gu'))].map(
        ([, word = '']) => word,
      ),
    ),
  ];
  return { mentions: words('@'), tags: words('#') };
}

function block(text: string): string {
  const lines = text.split('\n');
  const start = /^(- |1\. |\| |> |# )/.exec(text)?.[1] ?? '';
  // Only the first line decides the marker; a later line without it stays whole and still becomes
  // its own item or row.
  const rest = lines.map((line) => (line.startsWith(start) ? line.slice(start.length) : line));
  const list = BLOCK_TAGS[start];
  if (list) return `<${list}>${rest.map((line) => `<li>${inline(line)}</li>`).join('')}</${list}>`;
  if (start === '# ') {
    const [heading = '', ...below] = rest;
    // Lines under a heading are parsed afresh, so "# Tea\n1. one" gives a heading and then a list
    // without a blank line between.
    return `<h3>${inline(heading)}</h3>${below.length ? block(below.join('\n')) : ''}`;
  }
  if (start === '> ') return `<pre><code>${escapeHTML(rest.join('\n'))}</code></pre>`;
  if (start === '| ') return table(rest.map((line) => line.split(' | ')));
  return `<p>${lines.map(inline).join('<br>')}</p>`;
}

function table([head = [], ...rows]: string[][]): string {
  const row = (cells: string[], tag: string) =>
    `<tr>${cells.map((cell) => `<${tag}>${inline(cell)}</${tag}>`).join('')}</tr>`;
  return `<table style="width: 100%;"><thead>${row(head, 'th')}</thead><tbody>${rows.map((cells) => row(cells, 'td')).join('')}</tbody></table>`;
}

/**
 * Escaping comes first, because run later it would also escape the tags added here. A mention,
 * hashtag or emoji swallows one following space, which &nbsp; replaces.
 */
function inline(text: string): string {
  return escapeHTML(text)
    .replace(/`(.+?)`/g, '<code>$1</code>')
    .replace(/\*\*(.+?)\*\*/g, '<strong>$1</strong>')
    .replace(/(?<=^|\s)_(.+?)_(?!\w)/g, '<em>$1</em>')
    .replace(/\[(.+?)\]\((.+?)\)/g, '<a href="$2">$1</a>')
    .replace(/(?<=^|\s)([@#][\p{L}\d]+) ?/gu, (_, word: string) => picked(word))
    .replace(/(\p{Extended_Pictographic}\uFE0F?) ?/gu, `<span class="${PICKED}">$1</span>&nbsp;`);
}

const PICKED = 'fr-deletable fr-tribute';
const TABS = { '@': 13, '#': 12 };

/** The editor stores line breaks and tabs around an autocompleted mention or hashtag. */
function picked(word: string): string {
  // The pattern in inline only passes words that start with @ or #, which makes the cast hold.
  const tabs = TABS[word[0] as keyof typeof TABS];
  return `<span class="${PICKED}">\n${'\t'.repeat(tabs)}${word}\n${'\t'.repeat(tabs - 1)}</span>&nbsp;`;
}
