import { expect, test } from 'vitest';
import { cleanPastedHTML } from './cleanPastedHTML';

test.each([
  [
    'a word processor',
    '<p class=MsoNormal style="font-size:9pt;color:red;mso-x:1">a<o:p></o:p></p>',
    '<p style="color:red">a</p>',
  ],
  [
    'a web page',
    '<html><body>\n<!--StartFragment--><b class="x fr-strong" style="font-size:9pt;orphans:2">a</b><!--EndFragment-->\n</body></html>',
    '<b class="fr-strong" style="font-size:9pt">a</b>',
  ],
  ['a document with local images', 'a<img src="file:///a.png">', 'a'],
])('cleans HTML from %s', (_, html, cleaned) => {
  expect(cleanPastedHTML(html, true).innerHTML).toBe(cleaned);
});
