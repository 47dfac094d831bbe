/*
 * Checks the conversion between plain text and HTML, and the questions asked about a message's
 * HTML: whether it has formatting, whether it is empty, and whether two versions say the same.
 */
import { textToHTML } from 'app/_helpers/textToHTML';
import { expect, test } from 'vitest';
import { hasFormatting, htmlToText, isEmpty, isSameText } from './messageText';

test.each([
  ['1 <b & c', '1 &lt;b &amp; c'],
  ['&amp; <htmlcode>', '&amp;amp; &lt;htmlcode&gt;'],
  ['one\n\n  two  three', 'one<br><br>&nbsp; two&nbsp; three'],
])('%j survives the way to HTML and back', (text, html) => {
  expect(textToHTML(text)).toBe(html);
  expect(htmlToText(html)).toBe(text);
  // A single paragraph around the text must not add a line.
  expect(htmlToText(`<p>${html}</p>`)).toBe(text);
  expect(hasFormatting(html)).toBe(false);
});

// In the first case, the br in the empty paragraph yields the blank line, while the br after "b"
// only ends that line. The line break between the paragraphs' tags counts for nothing.
test.each([
  ['<p>a</p>\n<p><br></p><p>b<br></p>', 'a\n\nb', false],
  ['<p style="text-align: center">a</p>', 'a', true],
  ['Take<ul><li><b>tea</b></li><li>milk</li></ul>', 'Take\ntea\nmilk', true],
  ['<p>Hi<span>\n\t@jun\n</span>!</p>', 'Hi @jun !', true],
  ['<pre>a\n  b</pre><style>p {}</style>', 'a\n  b', true],
  ['<table><tr><td>a</td><td>b</td></tr></table>', 'a b', true],
])('%j reads as %j', (html, text, isFormatted) => {
  expect(htmlToText(html)).toBe(text);
  expect(hasFormatting(html)).toBe(isFormatted);
});

test('a text that is too large for the editor is not taken for its words', () => {
  expect(hasFormatting(`${'<i>'.repeat(101)}a`)).toBe(true);
});

// Non-breaking spaces are trimmed like others, whereas escaped brackets are visible characters.
test.each([
  ['&nbsp; ', true],
  ['<p><br></p>', true],
  ['<img src="tea.png">', true],
  ['&lt;b&gt;', false],
])('%j is empty: %s', (html, expected) => expect(isEmpty(html)).toBe(expected));

// Identical strings match even with formatting. Different ones match only if neither is formatted
// and both read alike, as "a" and "b" on two lines do.
test.each([
  ['a<br>b', '<p>a</p><p>b</p>', true],
  ['<b>a</b>', '<b>a</b>', true],
  ['<b>a</b>', 'a', false],
  ['a', 'b', false],
])('%j and %j are the same text: %s', (a, b, expected) => expect(isSameText(a, b)).toBe(expected));
