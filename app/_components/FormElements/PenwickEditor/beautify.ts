import { inTime } from 'lib/missingScript';
import { BLOCKS } from './blocks';

const OPTIONS = {
  end_with_newline: true,
  indent_inner_html: true,
  extra_liners: 'p h1 h2 h3 h4 h5 h6 blockquote pre ul ol table dl'.split(' '),
  brace_style: 'expand',
  indent_char: '\t',
  indent_size: 1,
  wrap_line_length: 0,
  // Mentions and hashtags contain whitespace that must stay as it is.
  content_unformatted: ['pre', 'span'],
};

/**
 * Indents HTML for the code view, or leaves it as it is if the formatter fails to load. The HTML is
 * read after loading, so that nothing typed in the meantime is lost.
 */
export async function beautify(getHTML: () => string) {
  const formatter = await inTime(import('js-beautify'), undefined).catch(() => undefined);
  const html = getHTML();
  return html && formatter ? formatter.default.html(html, OPTIONS) : html;
}

const SPACE_BEFORE_BLOCK = new RegExp(
  `(?<![>\\s])\\s+(?=<(?:${BLOCKS.replaceAll(', ', '|')})\\b)`,
  'gi',
);

/** Joins a text to the block that was put on a line below it. Readers would see empty lines there. */
export const joinBlocks = (code: string) => code.replace(SPACE_BEFORE_BLOCK, '');
