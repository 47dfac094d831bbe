import { expect, test } from 'vitest';
import { type Piece, splitText } from './splitText';

/** Compact notation: a string for text, [text, url] for a link, ["#tag"] and ["@name"]. */
const short = (piece: Piece) => {
  if (piece.type === 'link') return [piece.text, piece.url];
  if (piece.type === 'hashtag') return [`#${piece.tag}`];
  return piece.type === 'mention' ? [piece.text] : piece.text;
};

test.each<[text: string, pieces: ReturnType<typeof short>[]]>([
  [
    'See (https://a.example/x), please',
    ['See (', ['https://a.example/x', 'https://a.example/x'], '), please'],
  ],
  [
    'one\nhttp://a.example\tb.io',
    ['one\n', ['http://a.example', 'http://a.example'], '\t', ['b.io', 'http://b.io']],
  ],
  ['www.tea.intranet/menu!', [['www.tea.intranet/menu', 'http://www.tea.intranet/menu'], '!']],
  ['to jun@tea.co', ['to ', ['jun@tea.co', 'mailto:jun@tea.co']]],
  ['file:///etc/x javascript:alert(1) a#b', ['file:///etc/x javascript:alert(1) a#b']],
  ['Ask  @jun.li #launch, #', ['Ask  ', ['@jun.li'], ' ', ['#launch,'], ' ', ['#']]],
  ['\n\t\t@jun\n\t', [['\n\t\t@jun\n\t']]],
  ['#https://a.example', ['#', ['https://a.example', 'https://a.example']]],
])('%j', (text, pieces) => {
  expect(splitText(text, true).map(short)).toEqual(pieces);
});

test('with link detection off, URLs stay text but mentions are still found', () => {
  expect(splitText('https://a.example @jun', false).map(short)).toEqual([
    'https://a.example ',
    ['@jun'],
  ]);
});
