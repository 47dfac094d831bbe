import { findLinks } from './findLinks';

export type Piece =
  | { type: 'text'; text: string }
  | { type: 'link'; url: string; text: string }
  | { type: 'hashtag'; tag: string }
  | { type: 'mention'; text: string };

const plain = (text: string): Piece => ({ type: 'text', text });

function withLinks(word: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const { url, text, start } of findLinks(word)) {
    pieces.push(plain(word.slice(end, start)), { type: 'link', url, text });
    end = start + text.length;
  }
  return [...pieces, plain(word.slice(end))];
}

/** No URL or name is this long. */
const MAX_WORD = 5000;

function readWord(word: string, findsLinks: boolean): Piece[] {
  if (word.length > MAX_WORD) return [plain(word)];
  const trimmed = word.trim();
  // "@jun.li" and "#node.dev" look like URLs, but only count as one if they contain a scheme.
  if (!trimmed.includes('://')) {
    if (trimmed.startsWith('#')) return [{ type: 'hashtag', tag: trimmed.slice(1) }];
    if (trimmed.startsWith('@')) return [{ type: 'mention', text: word }];
  }
  return findsLinks ? withLinks(word) : [plain(word)];
}

/**
 * Splits text into links, hashtags, mentions and plain text. Only spaces separate words, because
 * the editor surrounds mentions with newlines and tabs.
 */
export function splitText(text: string, findsLinks: boolean): Piece[] {
  const pieces: Piece[] = [];
  const add = (piece: Piece) => {
    const last = pieces.at(-1);
    if (piece.type !== 'text') pieces.push(piece);
    else if (last?.type === 'text') last.text += piece.text;
    else if (piece.text) pieces.push(piece);
  };
  for (const [index, word] of text.split(' ').entries()) {
    if (index) add(plain(' '));
    for (const piece of readWord(word, findsLinks)) add(piece);
  }
  return pieces;
}
