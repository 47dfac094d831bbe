/*
 * Checks both conversions between stored text and editor HTML: round trips that must restore each
 * character, edits that are stored in another form, and speed on long unclosed markup.
 */
import { expect, test } from 'vitest';
import {
  replaceInlineImagesWithPlaceholders,
  replaceInlinePlaceholdersWithUrls,
} from './inlineImages';

/**
 * The ids 5 and 57 share a prefix, and the last image has no upload yet. The first URL contains
 * $&, which a plain replacement string would expand.
 */
const inlineFiles = [
  { id: 5, saved: { id: 5, url: 'https://f.test/a?x=$&&sig=1' } },
  { id: 'b', blobUrl: 'blob:app/b', saved: { id: 57, url: 'https://f.test/b' } },
  { id: 'c', blobUrl: 'blob:app/c' },
];
const A = 'https://f.test/a?x=$&amp;&amp;sig=1';
/**
 * Has known placeholders and URLs outside an image's own source, a URL that merely starts like a
 * known one, and the unknown id 9.
 */
const UNTOUCHED = `<P class=x>\n\tINLINE_IMAGE:5 <a href="https://f.test/b" title='<img src="https://f.test/b">'>&nbsp;</a><!-- <img src="INLINE_IMAGE:5"> --><img alt='' src=https://f.test/b2><img src="INLINE_IMAGE:9">`;

test.each([
  [
    'ids that share a prefix',
    '<img src="INLINE_IMAGE:57"><img src="INLINE_IMAGE:5" alt="a > b">',
    `<img src="https://f.test/b"><img src="${A}" alt="a > b">`,
  ],
  ['every copy', '<img src="INLINE_IMAGE:5" />'.repeat(2), `<img src="${A}" />`.repeat(2)],
  ['nothing but known image sources', UNTOUCHED, UNTOUCHED],
])('converts %s in both directions', (_, value, model) => {
  expect(replaceInlinePlaceholdersWithUrls({ inlineFiles, value })).toBe(model);
  expect(replaceInlineImagesWithPlaceholders({ inlineFiles, model })).toBe(value);
});

// First, the text in alt and data-src must not pass for the source. Then, an unfinished upload and
// an unknown blob URL are both dropped.
test.each([
  [
    `<img alt=" src=x" data-src="y" src='blob:app/b' width="3">`,
    '<img src="INLINE_IMAGE:57" alt=" src=x" data-src="y" width="3">',
  ],
  ['<p>a<img src="blob:app/c">b<img src="blob:app/unread"></p>', '<p>ab</p>'],
])('stores %s as %s', (model, stored) => {
  expect(replaceInlineImagesWithPlaceholders({ inlineFiles, model })).toBe(stored);
});

const many = (text: string) => text.repeat(100_000);

/** A pattern that starts again at each of them takes minutes. */
test.each([
  ['open comments', many('<!--')],
  ['open scripts', many('<script')],
  ['open tags', many('<a ')],
  ['open quotes', many('<a "')],
  ['spaces in an image', `<img${many(' ')}>`],
])('whoever edits a text with many %s need not wait', (_, value) => {
  expect(replaceInlinePlaceholdersWithUrls({ inlineFiles, value })).toBe(value);
});
