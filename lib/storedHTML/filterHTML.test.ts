/*
 * Pins down what filterHTML keeps and what it removes, by comparing whole strings of HTML. The
 * first group feeds in markup that must come back character for character, so its input is also
 * its expected output. The second pairs each input with what should remain of it, grouped by
 * topic, and filters that result once more. Small helpers build the markup that is too long or too
 * repetitive to write out, such as tables with huge spans. The expected strings depend on how the
 * DOM writes HTML, so they need its quoting, its entities and its closing tags.
 */
import { describe, expect, test } from 'vitest';
import { filterHTML } from './filterHTML';

/**
 * The mention and the hashtag contain line breaks and deep indentation. Spelling these out as a
 * count keeps the exact whitespace visible, since losing a single tab would fail the comparison.
 */
const tabs = (count: number) => '\t'.repeat(count);
/**
 * Only the opening tag: each case that uses it writes its own closing span, after the whitespace
 * that belongs inside the element.
 */
const PICKED = '<span class="fr-deletable fr-tribute">';

// A new case must be written just as the DOM serialises it, with double quotes, &amp;amp; for an
// ampersand and ="" after a bare attribute, or it fails although nothing was removed. Some values
// are here because they come close to a rule: 11922 in mso-width-alt exceeds the 10,000 allowed
// for a number without a unit, and passes only because properties that begin with mso- skip the
// size check.
test.each([
  ['a mention', `<p>Ask ${PICKED}\n${tabs(13)}@jun\n${tabs(12)}</span>&nbsp;now</p>`],
  ['a hashtag', `${PICKED}\n${tabs(12)}#a &amp; b\n${tabs(11)}</span>&nbsp;`],
  ['an emoji', '<p><span class="fr-deletable">🍃</span>&nbsp;</p>'],
  ['an inline image', '<img src="INLINE_IMAGE:42" style="width: 400px;" class="fr-fic fr-dii">'],
  ['code', '<pre class="fr-deletable fr-tribute"><code>if (a &lt; b)\n\n  go</code></pre>'],
  ['an empty code block', '<pre><code> </code></pre>'],
  ['a link', '<a class="fr-primary" href="https://a.example/?b=1&amp;c" target="_blank">x</a>'],
  ['a pasted text', '<div class="pasted-cleaned">\n  <p dir="rtl">x</p>\n</div>\n'],
  [
    'a table',
    '<table style="width: 100%;" border="0"><colgroup><col></colgroup><thead><tr><th colspan="2">a</th></tr></thead><tbody><tr><td style="color: rgb(1, 2, 3); mso-x: &quot;y&quot;">b</td></tr></tbody></table>',
  ],
  [
    'pasted styles',
    '<p style="color: rgb(0 0 0 / 50%); width: calc(100% - 2px); mso-width-alt: 11922">x</p>',
  ],
  ['a letter with many marks', '<p>ཀྵྨླྺྼྻྂ</p>'],
  ['a data URL image', '<img src="data:image/png;base64,AAAA" alt="x">'],
  [
    'an embedded player',
    '<iframe src="//www.youtube.com/embed/abcdefghijk?start=30" width="640" allowfullscreen=""></iframe>',
  ],
])('editor output is unchanged: %s', (_, html) => {
  // The order of attributes, the whitespace and a style's last semicolon count too, as toBe
  // compares the strings exactly.
  expect(filterHTML(html)).toBe(html);
});

/** Malicious or unsupported input, with the expected sanitised output. */
const cell = (columns: number, rows = 1) => `<td colspan="${columns}" rowspan="${rows}">x</td>`;
/**
 * Builds both inputs and expected results. The tbody is written out because the HTML parser adds
 * one to a table that lacks it, and the result would then differ from the expected string.
 */
const table = (...rows: string[]) =>
  `<table><tbody>${rows.map((row) => `<tr>${row}</tr>`).join('')}</tbody></table>`;

/**
 * Passes the index, from 0, so that repeated elements can differ. The paragraphs with a b tag need
 * this: the parser reopens at most three identical unclosed formatting tags, but all of those
 * whose class differs.
 */
const numbered = (count: number, write: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => write(index)).join('');

/**
 * The keys become the titles of the groups. Several cases sit just around a limit. One cell of
 * 1000 columns and 60 rows counts as 60,000 covered fields plus 999 for columns that only the span
 * makes, so 60,999 stays below 100,000. A second such table brings the sum to 121,998, and only
 * that table loses its spans. Likewise, of 1001 pictures the last one goes.
 */
const HOSTILE: Record<string, [html: string, remains: string][]> = {
  scripts: [
    ['a<script>alert(1)</script>b', 'ab'],
    ['<scr<script></script>ipt>alert(1)</script>', 'ipt&gt;alert(1)'],
    ['<img src=x onerror=alert(1)>', '<img src="x">'],
    ['<p onclick="a()" ONMOUSEOVER=b() onpointerrawupdate=c()>x</p>', '<p>x</p>'],
    ['<x-y onfocus=alert(1) tabindex=0 autofocus>x</x-y>', 'x'],
    ['<body onload=alert(1)>x', 'x'],
  ],
  URLs: [
    ['<a href="javascript:alert(1)">x</a>', '<a>x</a>'],
    ['<a href=" \u0001JaVa\nscript&colon;alert(1)">x</a>', '<a>x</a>'],
    ['<a href="data:text/html,<script>alert(1)</script>">x</a>', '<a>x</a>'],
    ['<a href="vbscript:x" ping="https://evil.example">x</a>', '<a>x</a>'],
    ['<a href="blob:https://a.example/1" download>x</a>', '<a>x</a>'],
    [
      '<a href="intent://pay#Intent;scheme=bank;end">x</a><a href="http://[">y</a>',
      '<a>x</a><a>y</a>',
    ],
    ['<img src="data:text/html,x" srcset="https://evil.example 2x">', '<img>'],
    ['<img src="javascript:alert(1)" lowsrc="https://evil.example">', '<img>'],
    ['<td background="https://evil.example">x</td>', 'x'],
  ],
  'SVG and MathML': [
    ['<svg><a xlink:href="javascript:alert(1)"><text>x</text></a></svg>y', 'y'],
    ['<svg><style><img src=x onerror=alert(1)></style></svg>', '<img src="x">'],
    [
      '<math><mtext><table><mglyph><style><!--</style><img title="--&gt;<img src=1 onerror=alert(1)>">',
      '',
    ],
    ['<math href="javascript:alert(1)">x</math>y', 'y'],
  ],
  'mutation XSS': [
    ['<noscript><p title="</noscript><img src=x onerror=alert(1)>">', '<p></p>'],
    ['<xmp><img src=x onerror=alert(1)></xmp>', ''],
    ['<template><img src=x onerror=alert(1)></template>x', 'x'],
    ['<!--><img src=x onerror=alert(1)>-->', '<img src="x">--&gt;'],
    ['<form><math><mtext></form><form><mglyph><style></math><img src onerror=alert(1)>', ''],
  ],
  'markup that affects the host page': [
    ['<base href="https://evil.example"><meta http-equiv="refresh" content="0">x', 'x'],
    ['<form action="https://evil.example"><input name="password"></form>x', 'x'],
    ['<button formaction="https://evil.example">x</button><select></select>', ''],
    ['<style>* { display: none }</style><link rel="stylesheet" href="//evil.example">x', 'x'],
    ['<p id="app" name="location">x</p><img name="body" id="cookie">', '<p>x</p><img>'],
    ['<object data="x"></object><embed src="x"><applet></applet>', ''],
    ['<video src="x" autoplay>a</video><audio src="x">b</audio>', 'ab'],
    ['<section data-x="1" aria-hidden="true" role="alert"><p>x</p></section>', '<p>x</p>'],
  ],
  styles: [
    ['<p style="color: red; position: fixed; top: 0">x</p>', '<p style="color: red; top: 0">x</p>'],
    ['<p style="POSITION/**/:fixed">x</p>', '<p>x</p>'],
    ['<p style="/*;*/position:fixed">x</p>', '<p>x</p>'],
    ['<p style="p\\6fsition:fixed">x</p>', '<p>x</p>'],
    ['<p style="a{}position:fixed">x</p>', '<p>x</p>'],
    ['<p style="css-text: position: fixed; cssText: position: fixed">x</p>', '<p>x</p>'],
    ['<p style="length: 1; parent-rule: 1; setProperty: 1; has-own-property: 1">x</p>', '<p>x</p>'],
    ['<p style="background: URL(https://evil.example)">x</p>', '<p>x</p>'],
    ['<p style="background: u\\72l(https://evil.example)">x</p>', '<p>x</p>'],
    ['<p style="--a: image-set(\'https://evil.example\' 1x)">x</p>', '<p>x</p>'],
  ],
  'what keeps a browser busy': [
    [
      '<img src="data:image/svg+xml,%3Csvg/%3E"><img src="data:IMAGE/SVG+xml;base64,AAAA">',
      '<img><img>',
    ],
    ['<p style="color: red; height: 30000000px">x</p>', '<p style="color: red">x</p>'],
    ['<p style="margin: 3e7px; top: calc(9px * 9999999); padding: 9999in">x</p>', '<p>x</p>'],
    ['<p style="column-count: 2; -webkit-columns: 2; columnCount: 2">x</p>', '<p>x</p>'],
    ['<p style="filter: blur(9px); -webkit-backdrop-filter: blur(9px)">x</p>', '<p>x</p>'],
    ['<p style="text-shadow: 0 0 9px red; -webkit-box-shadow: 0 0 9px red">x</p>', '<p>x</p>'],
    [`<p style="font-family: ${'Arial, '.repeat(200)}serif">x</p>`, '<p>x</p>'],
    [`<p width="${'max('.repeat(100_000)}">x</p>`, '<p>x</p>'],
    ['<table height="30000000" width="100%"></table>', '<table width="100%"></table>'],
    [table(cell(1000, 65534)), table('<td>x</td>')],
    // Few fields are covered, but each row gets as many columns.
    [
      table(cell(1000).repeat(90), ...Array(9).fill('<td>y</td>')),
      table('<td>x</td>'.repeat(90), ...Array(9).fill('<td>y</td>')),
    ],
    // Several tables add up.
    [table(cell(1000, 60)) + table(cell(1000, 60)), table(cell(1000, 60)) + table('<td>x</td>')],
    [`<p>a${'&#769;'.repeat(3000)}b</p>`, `<p>a${'\u0301'.repeat(10)}b</p>`],
    [`${'<b>'.repeat(200)}x`, `${' '.repeat(200)}x`],
    // Each paragraph would open all tags again.
    [numbered(300, (index) => `<p><b class="${index}">x`), '  x'.repeat(300)],
    [numbered(1001, () => '<img src="a">'), '<img src="a">'.repeat(1000)],
  ],
  frames: [
    ['<iframe src="https://evil.example"></iframe>x', 'x'],
    ['<iframe srcdoc="<script>alert(1)</script>"></iframe>', ''],
    ['<iframe src="https://youtube.evil.example/embed/abcdefghijk"></iframe>', ''],
    ['<iframe src="javascript:\'https://www.youtube.com/embed/abcdefghijk\'"></iframe>', ''],
    [
      '<iframe src="https://www.youtube.com/embed/../redirect?q=//evil.example&v=abcdefghijk"></iframe>',
      '<iframe src="https://www.youtube.com/embed/abcdefghijk?rel=0&amp;showinfo=0&amp;ecver=1"></iframe>',
    ],
    [
      '<iframe src="https://player.vimeo.com/video/12?h=ab" srcdoc="x" name="top" style="width: 1px" allow="camera" onload="x()"></iframe>',
      '<iframe src="https://player.vimeo.com/video/12?h=ab"></iframe>',
    ],
  ],
};

// Filtering the result again must change nothing, which shows that the output holds no markup that
// parses differently the second time. It also relies on filterHTML resetting its counters on each
// call: the 1000 pictures left by the first pass would otherwise exceed the limit in the second.
describe.each(Object.entries(HOSTILE))('sanitises %s', (_, cases) => {
  test.each(cases)('%s', (html, remains) => {
    const filtered = filterHTML(html);
    expect(filtered).toBe(remains);
    expect(filterHTML(filtered)).toBe(filtered);
  });
});
