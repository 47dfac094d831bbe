/*
 * Compares converted markup with exact HTML strings, so line breaks, tabs and the trailing &nbsp;
 * count as much as the tags.
 */
import { expect, test } from 'vitest';
import { namedIn, storedHTML } from './markup';

const PICKED = '<span class="fr-deletable fr-tribute">';

test('converts markup to the HTML that the editor would store', () => {
  const tabs = (count: number) => '\t'.repeat(count);
  // A mention is indented by 13 tabs and its closing tag by 12, a hashtag by 12 and 11.
  const texts: [text: string, html: string][] = [
    ['Ask @jun now', `<p>Ask ${PICKED}\n${tabs(13)}@jun\n${tabs(12)}</span>&nbsp;now</p>`],
    ['#tea', `<p>${PICKED}\n${tabs(12)}#tea\n${tabs(11)}</span>&nbsp;</p>`],
    ['Yes 🍃', `<p>Yes ${PICKED}🍃</span>&nbsp;</p>`],
    ['a < b & **c**', '<p>a &lt; b &amp; <strong>c</strong></p>'],
    ['- one\n- two', '<ul><li>one</li><li>two</li></ul>'],
    ['# Tea\n1. one', '<h3>Tea</h3><ol><li>one</li></ol>'],
    ['> if (a < b)\n>   go', '<pre><code>if (a &lt; b)\n  go</code></pre>'],
  ];
  for (const [text, html] of texts) expect(storedHTML(text)).toBe(html);
  // The @ in the mail address follows a letter, so it names nobody.
  expect(namedIn('@jun and @ada, mail me@x.example #tea')).toEqual({
    mentions: ['jun', 'ada'],
    tags: ['tea'],
  });
});
