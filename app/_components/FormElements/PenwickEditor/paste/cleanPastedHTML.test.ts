import { expect, test } from 'vitest';
import { cleanPastedHTML } from './cleanPastedHTML';

/** What browsers add to the outermost elements that are copied from a page. */
const inherited = (color: string, background: string) =>
  `color: ${color}; font-size: medium; orphans: 2; -webkit-text-stroke-width: 0px; white-space: normal; background-color: ${background}`;
const DARK = inherited('rgb(227, 227, 235)', 'rgb(34, 34, 34)');
const LIGHT = inherited('rgb(32, 33, 34)', 'rgb(255, 255, 255)');
const bareText = (text: string) =>
  `<span style="${LIGHT}; display: inline !important; float: none;">${text}</span>`;

/** An item as word processors write it: a paragraph with a typed marker. */
const item = (marker: string, level: number, text: string, list = 0) =>
  `<p class=MsoListParagraph style='text-indent:-18.0pt;mso-list:l${list} level${level} lfo1'><![if !supportLists]><span
style='font-family:Symbol'><span style='mso-list:Ignore'>${marker}<span style='font:7.0pt "Times New Roman"'>&nbsp;&nbsp;
</span></span></span><![endif]>${text}<o:p></o:p></p>`;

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
  [
    'a post in the dark theme',
    `<p style="${DARK}">Ask <span class="fr-deletable fr-tribute"><button style="color: inherit">@jun</button></span>&nbsp;about <button># tea</button> <button>Like</button><span data-color="rgb(184, 49, 47)" style="color: rgb(227, 173, 172)">now</span> <span data-color="rgb(97, 189, 109)" style="color: rgb(97, 189, 109)">or then</span></p>`,
    '<p>Ask <span class="fr-deletable fr-tribute">@jun</span>&nbsp;about #tea <span style="color: rgb(184, 49, 47)">now</span> <span style="color: rgb(97, 189, 109)">or then</span></p>',
  ],
  [
    'a part of a line',
    `${bareText('a ')}<span style="${LIGHT}; color: red">b</span>${bareText(' c ')}<a href="/d" style="${LIGHT}; color: blue; font-weight: bold">d</a>`,
    'a <span style="color: red">b</span> c <a href="/d">d</a>',
  ],
  [
    'Safari',
    `<span style="${LIGHT}">a&nbsp;b<span class="Apple-converted-space">&nbsp;</span></span><b style="${LIGHT}">c</b><span class="Apple-converted-space">&nbsp;</span>`,
    'a&nbsp;b <b>c</b>&nbsp;',
  ],
  ['a single word', `<b style="${DARK}">a</b>`, '<b>a</b>'],
  [
    'a document with coloured words',
    '<font color="#000000">a <font color="#ff0000">b</font></font>',
    'a <span style="color: #ff0000">b</span>',
  ],
  [
    'a code editor',
    '<div style="color: #ddd;background-color: #111;font-size: 12px;white-space: pre;"><div><span style="color: #ddd;">if </span><span style="color: #9cdcfe;">a</span></div><div>    b</div></div>',
    '<div><div>if <span style="color: #56798c">a</span></div><div>&nbsp;&nbsp;&nbsp; b</div></div>',
  ],
  [
    'a document in the browser',
    '<b style="font-weight: normal" id="docs-internal-guid-1"><p>a</p></b>',
    '<p>a</p>',
  ],
  [
    'a wrapped source',
    `<p>a\nb <b>c\n</b>d<br>\ne\n</p>\n<pre>f\n\ng</pre>\n<div style="white-space: pre-wrap; width: 900px">h\ni</div><br class="Apple-interchange-newline">`,
    '<p>a b <b>c </b>d<br>e</p><pre>f\n\ng</pre><div>h<br>i</div>',
  ],
  [
    'the editor',
    '<p>Ask <span class="fr-deletable fr-tribute">\n\t@jun\n</span> <span style="color: rgb(0, 0, 0)">a</span></p>',
    '<p>Ask <span class="fr-deletable fr-tribute">\n\t@jun\n</span> <span style="color: rgb(0, 0, 0)">a</span></p>',
  ],
  [
    'a page with other blocks',
    '<section><header>a</header><dl><dt>b</dt><dd>c</dd></dl><menu><li>d</li></menu></section><p>e<a href="/f" style="display: block">f</a><b style="display: inline-block">g</b></p><div style="display: flex"><b>h</b><i>i</i></div><a href="/i" style="display: flex"><i></i><b>i</b></a><div>j<b><i style="display: block">k</i></b></div>',
    '<div>a</div><div>b</div><div>c</div><ul><li>d</li></ul><div>e<div><a href="/f">f</a></div><b>g</b></div><div><div><b>h</b></div><div><i>i</i></div></div><div><a href="/i"><i></i><b>i</b></a></div><div>j<b><div><i>k</i></div></b></div>',
  ],
  [
    'a document with lists',
    [
      "<p class=MsoNormal><span style='color:black'>To\ndo</span></p>",
      item('·', 1, 'a'),
      item('o', 2, 'b'),
      item('§', 3, 'c'),
      item('·', 1, 'd'),
      item('1.', 1, 'e', 1),
      '<p class=MsoNormal>f</p>',
      item('·', 1, 'g'),
      item('2.', 1, 'h', 1),
      item('a)', 2, 'i', 1),
      item('b)', 2, 'j', 1),
      item('3.', 1, 'k', 1),
      '<h2>l</h2>',
      item('·', 2, 'm'),
      item('·', 1, 'n'),
    ].join('\n\n'),
    '<p>To do</p><ul><li>a<ul><li>b<ul><li>c</li></ul></li></ul></li><li>d</li></ul><ol><li>e<p>f</p><ul><li>g</li></ul></li><li>h<ol><li>i</li><li>j</li></ol></li><li>k</li></ol><h2>l</h2><ul><li>m</li><li>n</li></ul>',
  ],
])('cleans HTML from %s', (_, html, cleaned) => {
  expect(cleanPastedHTML(html, true).innerHTML).toBe(cleaned);
});

test('puts items on lines as the plain text does, if they were copied without the box around them', () => {
  const items = '<span>Weight</span><b>3 kg</b>';
  expect(cleanPastedHTML(items, true, 'Weight\n3 kg').innerHTML).toBe(
    '<div>Weight</div><div><b>3 kg</b></div>',
  );
  const line = 'Weight<b>3 kg</b><img src="/kettle.png">';
  expect(cleanPastedHTML(line, true, 'Weight3 kg').innerHTML).toBe(line);
});
