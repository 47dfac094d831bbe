import { setTimeout } from 'node:timers/promises';

/** A page in any browser, with real keys and clicks. */
export interface DrivenPage {
  /** Returns the value of a JavaScript expression. */
  evaluate(script: string): Promise<unknown>;
  /** Such as "a" or "Control+Backspace". */
  press(keys: string): Promise<unknown>;
  click(x: number, y: number, count?: number): Promise<unknown>;
  drag(x: number, y: number, toX: number, toY: number): Promise<unknown>;
}

const IMAGE = '<img src="data:image/gif;base64,R0lGODlhAQABAAAAACw=">';
/** A picked emoji, whose stored markup ends in white space as that of a mention does. */
const LEAF = '<span class="fr-deletable">🍃 </span>';
const cells = (...rows: string[][]) =>
  `<table><tbody>${rows.map((row) => `<tr>${row.map((cell) => `<td>${cell}</td>`).join('')}</tr>`).join('')}</tbody></table>`;

/** What stands in the editor, the keys, the value afterwards, and a browser that does otherwise. */
export const KEYS: [start: string, keys: string, value: string, except?: string][] = [
  // Lists keep their levels.
  [
    '<ol><li>a</li><li>|b</li><li>c|</li></ol>',
    'Control+]',
    '<ol><li>a<ol><li>b</li><li>c</li></ol></li></ol>',
  ],
  [
    '<ul><li>a<ul><li>b|</li><li>c</li></ul></li></ul>',
    'Control+[',
    '<ul><li>a</li><li>b<ul><li>c</li></ul></li></ul>',
  ],
  [
    '<ul><li>a</li><li style="margin-left: 40px;">b|</li></ul>',
    'Control+[',
    '<ul><li>a</li><li>b</li></ul>',
  ],
  [
    '<ul><li>a|<ul><li>b</li></ul></li></ul>',
    'Enter x',
    '<ul><li>a</li><li>x<ul><li>b</li></ul></li></ul>',
  ],
  [
    '<ul><li><p>a|b</p><ul><li>c</li></ul></li></ul>',
    'Enter x',
    '<ul><li><p>a</p></li><li><p>xb</p><ul><li>c</li></ul></li></ul>',
  ],
  ['<ul><li>a|b<p>c</p></li></ul>', 'Enter x', '<ul><li>a</li><li>xb<p>c</p></li></ul>'],
  [
    '<ul><li>a<ul><li>|b<ul><li>c</li></ul></li></ul></li></ul>',
    'Backspace x',
    '<ul><li>a</li><li>xb<ul><li>c</li></ul></li></ul>',
  ],
  // Android's keyboards find nothing to delete at the start of the text.
  [
    '<ul><li>|a<ul><li>b</li></ul></li></ul>',
    'Backspace x',
    '<p>xa</p><ul><li>b</li></ul>',
    'android',
  ],
  [
    '<ul><li>a</li><li>b</li></ul>',
    'triple-click Control+x End Control+v',
    '<ul><li>b</li><li>a</li></ul>',
  ],
  [
    '<ul><li>|a</li><li>b</li></ul>',
    'Shift+ArrowDown Control+x End Enter Control+v',
    '<ul><li>b</li><li>a</li></ul>',
  ],
  [
    '<p>|a</p><ul><li>b</li><li>c|</li><li>d</li></ul>',
    'Control+]',
    '<p style="margin-left: 20px;">a</p><ul><li>b<ul><li>c</li></ul></li><li>d</li></ul>',
  ],
  ['<ul><li>a|</li></ul>', 'Delete x', '<ul><li>ax</li></ul>'],
  ['<ul><li>a</li><li>|b|</li><li>c</li></ul>', 'Control+x', '<ul><li>a</li><li>c</li></ul>'],
  [
    '<ul><li>a|<ul><li>b</li></ul></li></ul>',
    'Backspace x',
    '<ul><li>x<ul><li>b</li></ul></li></ul>',
  ],
  [
    '<ul><li>a<ul><li>b</li></ul></li><li>|c<ul><li>d</li></ul></li></ul>',
    'Backspace x',
    '<ul><li>a<ul><li>bxc</li><li>d</li></ul></li></ul>',
  ],
  [
    '<ul><li>a<ul><li>b|</li></ul></li></ul>',
    'bulleted-list bulleted-list',
    '<ul><li>a<ul><li>b</li></ul></li></ul>',
  ],
  [
    '<ul><li>a<ul><li>b|<ul><li>c</li></ul></li></ul><p>d</p></li></ul>',
    'Control+[',
    '<ul><li>a</li><li>b<ul><li>c</li></ul><p>d</p></li></ul>',
  ],
  // An item that leaves its list takes all of its text along.
  [
    '<ul><li>|a<ul><li>b</li></ul><p>c</p></li><li>d</li></ul>',
    'Backspace x',
    '<p>xa</p><ul><li>b</li></ul><p>c</p><ul><li>d</li></ul>',
    'android',
  ],
  ['<ul><li>a<hr>b|</li></ul>', 'bulleted-list x', '<p>a</p><hr><p>bx</p>'],
  ['<ul><li><br></li><li>a|</li></ul>', 'bulleted-list', '<ul><li><br></li></ul><p>a</p>'],
  ['<p>a|b</p>', 'bulleted-list x', '<ul><li>axb</li></ul>'],
  ['<li>|a</li><p>b</p>', 'Backspace x', '<li>xa</li><p>b</p>'],
  [
    '<ul><li>a|</li><li>b<ul><li>c</li></ul></li></ul>',
    'Delete x',
    '<ul><li>axb<ul><li>c</li></ul></li></ul>',
  ],
  // Tab changes the level only at an item's start.
  ['<ul><li>a</li><li>|b</li></ul>', 'Tab x', '<ul><li>a<ul><li>xb</li></ul></li></ul>'],
  ['<ul><li>a<ul><li>|b</li></ul></li></ul>', 'Shift+Tab x', '<ul><li>a</li><li>xb</li></ul>'],
  ['<ul><li>a</li><li>b|</li></ul>', 'Tab', '<ul><li>a</li><li>b</li></ul>'],
  [
    '<ul><li>a|<ul><li>b<ul><li>c</li></ul></li><li>d</li></ul></li></ul>',
    'Delete x',
    '<ul><li>axb<ul><li>c</li><li>d</li></ul></li></ul>',
  ],
  [
    '<ul><li>a|<ul><li>b<ul><li>c</li></ul>d</li></ul></li></ul>',
    'Delete x',
    '<ul><li>ax<ul><li>b<ul><li>c</li></ul>d</li></ul></li></ul>',
  ],
  [
    '<ul><li>a|b<ul><li>c|</li></ul></li></ul>',
    'Control+x Control+v x',
    '<ul><li>ab<ul><li>cx</li></ul></li></ul>',
  ],
  [
    '<ul><li>a|b</li><li>c|d<ul><li>e</li></ul></li></ul>',
    'Control+x Control+v x',
    '<ul><li>ab</li><li>cxd<ul><li>e</li></ul></li></ul>',
  ],
  ['<ul><li>|a</li><li>b|c</li></ul>', 'Control+x Control+v', '<ul><li>a</li><li>bc</li></ul>'],
  // Code and tables stay whole within a list.
  [
    '<ol><li>a<pre><code>b|</code></pre></li></ol>',
    'Enter x ArrowDown y',
    '<ol><li>a<pre><code>b<br>x</code></pre></li></ol><p>y</p>',
  ],
  [
    `<ul><li>a${cells(['b|', 'c'])}</li></ul>`,
    'Enter x',
    `<ul><li>a${cells(['b<br>x', 'c'])}</li></ul>`,
  ],
  // One can write around code, quotes and tables, but an empty line there is not part of the text.
  ['<pre><code>a|</code></pre>', 'ArrowDown', '<pre><code>a</code></pre>'],
  [
    '<pre><code>a|</code></pre>',
    'ArrowDown x ArrowUp ArrowUp y',
    '<p>y</p><pre><code>a</code></pre><p>x</p>',
  ],
  ['<blockquote>a|</blockquote>', 'Control+End x', '<blockquote>a</blockquote><p>x</p>'],
  [
    '<p>b</p><pre><code>a|</code></pre>',
    'click-below x',
    '<p>b</p><pre><code>a</code></pre><p>x</p>',
  ],
  // Below a paragraph, one writes on at its end.
  ['<p>a</p><p>words</p>', 'click-below Backspace x', '<p>a</p><p>wordx</p>'],
  [
    '<p><a href="https://a.example">words</a></p>',
    'click-below x',
    '<p><a href="https://a.example">words</a>x</p>',
  ],
  // The lower edge of a line is no place below it, also without a paragraph.
  ['words', 'click-edge x', 'xwords', 'webkit'],
  // As when a suggestion is picked, whose list closes before the mouse is released.
  ['<p>a</p><p>b</p>', 'click-below ArrowUp release-below x', '<p>ax</p><p>b</p>'],
  ['<p>a</p><hr><p></p>', 'x', '<p>a</p><hr><p></p><p>x</p>'],
  ['<p>a|</p><hr><p></p>', 'ArrowDown x', '<p>a</p><hr><p></p><p>x</p>'],
  [cells(['a|', 'b']), 'ArrowDown x', `${cells(['a', 'b'])}<p>x</p>`],
  [cells(['a|']), 'Tab b Shift+Tab c', cells(['c'], ['b'])],
  // Delete and Backspace move no paragraph into code or a table.
  [`<p>b|</p>${cells(['a'])}`, 'Delete x', `<p>bx</p>${cells(['a'])}`],
  ['<p>b|</p><pre><code>a</code></pre>', 'Delete x', '<p>bx</p><pre><code>a</code></pre>'],
  ['<pre><code>a</code></pre><p>|b</p>', 'Backspace x', '<pre><code>a</code></pre><p>xb</p>'],
  [`<p>|</p>${cells(['a'])}`, 'Delete x', cells(['xa'])],
  // Nor does a selection that only reaches up to one take it along.
  [`<p>b|</p>${cells(['a'])}`, 'Shift+ArrowRight x', `<p>bx</p>${cells(['a'])}`],
  // Firefox selects up to the next paragraph at once.
  ['<p>b|</p><hr><p>c</p>', 'Shift+ArrowRight Backspace x', '<p>bx</p><hr><p>c</p>', 'firefox'],
  [
    '<p>b</p><hr><p>c|</p>',
    'Backspace Shift+ArrowLeft Delete x',
    '<p>b</p><hr><p>x</p>',
    'firefox',
  ],
  // What is left of the text below a table stays there.
  [`${cells(['a|b'])}<p>c|d</p>`, 'Backspace x', `${cells(['ax'])}<p>d</p>`],
  // What stands beside an erased word stays as it is, and what is typed next takes its place.
  ['<p>a| b</p>', 'Backspace x', '<p>x b</p>'],
  ['<p>|a <b>b</b></p>', 'Delete x', '<p>x&nbsp;<b>b</b></p>'],
  ['<p>a<br>b|</p>', 'Shift+Home Backspace x', '<p>a<br>x</p>'],
  [
    '<p>a|</p><p style="text-align: center;">b</p>',
    'Backspace Control+End x',
    '<p><br></p><p style="text-align: center;">bx</p>',
  ],
  ['<p>ab|</p>', 'bulleted-list bulleted-list Backspace x', '<p>ax</p>'],
  ['<p>a| b</p>', 'Enter Backspace x', '<p>ax b</p>'],
  ['<p>a </p><p>|b</p>', 'Backspace x', '<p>a xb</p>'],
  [`<p>${IMAGE}|a|</p>`, 'Backspace x', `<p>${IMAGE}x</p>`],
  ['<p><b>a</b> <i>b|</i></p>', 'Control+Backspace x', '<p><b>a</b> <i>x</i></p>'],
  [
    '<p>a <span style="color: rgb(97, 189, 109);">|b|</span></p>',
    'Delete x y',
    '<p>a <span style="color: rgb(97, 189, 109);">xy</span></p>',
  ],
  ['<p>a</p><h2>|b <i>c</i></h2>', 'Backspace x', '<p>axb <i>c</i></p>'],
  // A mention goes as a whole, but only if the caret is on that side of it, and it takes no text along.
  [`<p>a</p><p>c|${LEAF} b</p>`, 'Backspace Home Backspace x', `<p>ax${LEAF} b</p>`],
  [`<p>a ${LEAF}|bc</p>`, 'Delete', `<p>a ${LEAF}c</p>`],
  [`<p>a ${LEAF}|bc</p>`, 'Backspace', '<p>a bc</p>'],
  [`<p>a|</p><p>${LEAF} b</p>`, 'Shift+ArrowRight Delete', `<p>a${LEAF} b</p>`],
  [`<p>c|${LEAF} b</p>`, 'Backspace x y', `<p>xy${LEAF} b</p>`],
  [`<p>a ${LEAF}|</p>`, 'x y', `<p>a ${LEAF}xy</p>`],
  [`<p>a ${LEAF} |</p>`, 'x', `<p>a ${LEAF} x</p>`],
  [
    '<p>a <span class="fr-deletable fr-tribute">@b|</span> c</p>',
    'Home x ArrowRight ArrowRight ArrowRight End y',
    '<p>xa <span class="fr-deletable fr-tribute">@b</span> cy</p>',
  ],
  // One press takes no more than its line, an empty one or a picture.
  ['<p>a</p><p>&nbsp;</p><p>&nbsp;</p><p>|b</p>', 'Backspace x', '<p>a</p><p>&nbsp;</p><p>xb</p>'],
  [`${cells(['a'])}<p>&nbsp;</p><p>|b</p>`, 'Backspace x', `${cells(['a'])}<p>xb</p>`],
  [cells(['a|.', 'b c']), 'Control+Delete', cells(['a', 'b c'])],
  ['<p>a|<br>b c</p>', 'Control+Delete', '<p>ab c</p>'],
  [`<p>a b${IMAGE}|</p>`, 'Control+Backspace', '<p>a b</p>'],
  [
    '<table><caption>|a</caption><tbody><tr><td>b|</td></tr></tbody></table>',
    'Delete x',
    '<table><caption>x</caption><tbody><tr><td><br></td></tr></tbody></table>',
  ],
  [
    '<ul><li>a<ul><li>b</li></ul>|c</li></ul>',
    'Backspace',
    '<ul><li>a<ul><li>bc</li></ul></li></ul>',
  ],
  ['<ul><li>a</li></ul><p>|b <b>c</b> d</p>', 'Home Backspace', '<ul><li>ab <b>c</b> d</li></ul>'],
  // A list item may have lines of its own below its text.
  ['<ul><li>a<p>|b</p><p>c</p></li></ul>', 'Backspace x', '<ul><li>axb<p>c</p></li></ul>'],
  // An erased bold word leaves its look to what is typed next, and nothing else.
  ['<p>a <b>|b|</b></p>', 'Delete', '<p>a </p>'],
  // Firefox selects cell by cell.
  [
    '<table style="width: 100%;"><tbody><tr><td>a</td><td>b</td></tr></tbody></table><p>c</p>',
    'drag-over-cells Control+x y Control+End Control+v',
    '<table style="width: 100%;"><tbody><tr><td>y</td><td><br></td></tr></tbody></table><p>c</p><div class="pasted-cleaned"><table style="width: 100%"><tbody><tr><td>a</td><td>b</td></tr></tbody></table></div>',
  ],
  // A whole emoji goes with one press, and the space before a deleted word stays.
  ['<p>a 👨‍👩‍👧👍🏽🇩🇪|</p>', 'Backspace Backspace Backspace x', '<p>a x</p>'],
  ['<p>|🇩🇪👍🏽b</p>', 'Delete x', '<p>x👍🏽b</p>'],
  ['<p>a |b|</p>', 'Backspace x', '<p>a x</p>'],
  ['<p>a b |cd</p>', 'Backspace Backspace x', '<p>a xcd</p>'],
  ['<p>a b|c</p>', 'Control+b Shift+Home Backspace x', '<p>xc</p>'],
  ['<pre><code>|a</code></pre>', 'Delete x', '<pre><code>x</code></pre>'],
  ['<pre><code>|a|</code></pre>', 'Enter x', '<pre><code><br>x</code></pre>'],
  ['<pre><code>a|</code></pre>', 'Shift+Enter x', '<pre><code>a<br>x</code></pre>'],
  [
    '<p>a</p><p>b|</p>',
    'Control+a Control+c Control+End Shift+Enter Control+v',
    '<p>a</p><p>b<br></p><div class="pasted-cleaned"><p>a</p><p>b</p></div>',
  ],
  // Code and headings stay what they are, and leave no empty box where they were.
  [
    '<p>a</p><pre><code>|b<br>  c|</code></pre><p>d</p>',
    'Control+x Control+End Control+v x',
    '<p>a</p><p><br></p><p>d</p><div class="pasted-cleaned"><pre><code>b<br>  c</code></pre></div><p>x</p>',
  ],
  [
    '<h2>|a|</h2><p>b</p>',
    'Control+c Control+End Enter Control+v x',
    '<h2>a</h2><p>b</p><div class="pasted-cleaned"><h2>ax</h2></div>',
  ],
  [
    '<p>|a|</p><p>b</p>',
    'Control+x Control+End Enter Control+v',
    '<p><br></p><p>b</p><div class="pasted-cleaned"><p>a</p></div>',
  ],
  ['<p>|a|</p><p>b</p>', 'Control+c Control+End Control+v', '<p>a</p><p>ba</p>'],
  [
    '<p>a</p>',
    'triple-click Control+c End Control+v Control+v',
    '<p>a</p><div class="pasted-cleaned"><p>a</p><p>a</p></div>',
  ],
  [
    '<ul><li>a</li><li>b</li></ul>',
    'triple-click Control+c End Control+v',
    '<ul><li>a</li><li>a</li><li>b</li></ul>',
  ],
  // A paragraph that is cut with its line stays one beside another, or becomes an item of a list.
  [
    '<p>a</p><h2>b</h2>',
    'triple-click Control+x Control+End Control+v',
    '<h2>b</h2><div class="pasted-cleaned"><p>a</p></div>',
  ],
  [
    '<p>|a</p><p>|b</p><ul><li>c</li></ul>',
    'Control+x Control+End Control+v',
    '<p>b</p><ul><li>c</li><li>a</li></ul>',
  ],
  ['<h2>a |b|</h2><p>c</p>', 'Control+c Control+End Control+v', '<h2>a b</h2><p>cb</p>'],
  // Nothing is copied of a block at whose end the selection begins, unless that is empty.
  [
    '<ul><li>a|</li></ul><p>b|</p>',
    'Control+c Control+End Enter Control+v',
    '<ul><li>a</li></ul><p>b</p><div class="pasted-cleaned"><p>b</p></div>',
  ],
  [
    '<ul><li>a</li><li>|</li></ul><p>b|</p>',
    'Control+c Control+End Enter Control+v',
    '<ul><li>a</li><li><br></li></ul><p>b</p><div class="pasted-cleaned"><ul><li><br></li></ul><p>b</p></div>',
  ],
  [
    '<ul><li>a|</li><li>b|</li></ul><p>c</p>',
    'Control+c Control+End Enter Control+v',
    '<ul><li>a</li><li>b</li></ul><p>c</p><div class="pasted-cleaned"><ul><li>b</li></ul></div>',
  ],
  [
    '<ul><li>a|</li><li>b</li></ul><p>c|</p>',
    'Control+c Control+End Enter Control+v',
    '<ul><li>a</li><li>b</li></ul><p>c</p><div class="pasted-cleaned"><ul><li>b</li></ul><p>c</p></div>',
  ],
  ['<ul><li>a|</li><li>b|c</li></ul>', 'Control+x Control+v', '<ul><li>a</li><li>bc</li></ul>'],
  [
    '<ul><li>a<ul><li>b|</li></ul></li><li>c|</li></ul>',
    'Control+c Control+End Control+v',
    '<ul><li>a<ul><li>b</li></ul></li><li>c</li><li>c</li></ul>',
  ],
  // What is typed over several blocks stands in the first, without the look of the others.
  [`<p>|a</p>${cells(['b|'])}`, 'Control+a x', '<p>x</p>'],
  ['<p>a|b</p><pre><code>c|d</code></pre>', 'x', '<p>axd</p>'],
  ['<pre><code>a|b</code></pre><p>c|d</p>', 'x', '<pre><code>axd</code></pre>'],
  // Browsers would leave the caret outside any paragraph.
  ['<ul><li><br>|a</li></ul><hr><p>b</p>', 'Control+a x', '<ul><li>x</li></ul>'],
  [`${cells(['a|'])}<ul><li>b</li></ul>`, 'ArrowDown Backspace x', `${cells(['a'])}<p>xb</p>`],
  [`<div>${cells(['a'])}</div><p>|b</p>`, 'ArrowLeft x', `<div>${cells(['ax'])}</div><p>b</p>`],
  [
    '<ul><li>a</li><li>b <a href="https://a.example">c|</a></li></ul>',
    'Shift+ArrowUp Shift+ArrowRight Backspace x',
    '<ul><li>a</li><li>x</li></ul>',
  ],
  // What is written, erased or pasted beside a mention leaves it whole.
  [`<p>|a</p><p>${LEAF}b</p>`, 'Shift+ArrowDown x', `<p>x${LEAF}b</p>`],
  [`<p>|a</p><p>${LEAF}b</p>`, 'Shift+ArrowDown Shift+Enter', `<p><br>${LEAF}b</p>`],
  [`<p>a ${LEAF}</p><p>|b</p>`, 'Backspace x', `<p>a ${LEAF}xb</p>`],
  [`<p>a|</p><p>b ${LEAF}</p>`, 'Delete x', `<p>axb ${LEAF}</p>`],
  ['a|<br>b<p>c</p>', 'Enter x', '<p>a</p><p>x<br>b</p><p>c</p>'],
  ['|a<br>b', 'Enter ArrowUp x', '<p>x</p><p>a<br>b</p>'],
  ['<p>a</p>|b', 'Enter ArrowUp x', '<p>a</p><p>x</p><p>b</p>'],
  ['<ul><li>a|</li></ul>', 'Enter Enter x', '<ul><li>a</li></ul><p>x</p>'],
  [`<p>a ${LEAF}&nbsp;|</p>`, 'Enter Backspace x', `<p>a ${LEAF}&nbsp;x</p>`],
  [
    '<ul><li>a|b<ul><li>c|</li></ul></li></ul><p>d</p>',
    'Control+c Control+End Control+v x',
    '<ul><li>ab<ul><li>c</li></ul></li></ul><p>d</p><div class="pasted-cleaned"><p>b</p><ul><li>cx</li></ul></div>',
  ],
  ['<p><b>a|</b> b</p>', 'Enter x', '<p><b>a</b></p><p>x b</p>'],
  ['<p>a <b>b|</b></p>', 'Enter x', '<p>a <b>b</b></p><p><b>x</b></p>'],
  [
    '<p>|</p>',
    'Control+b Enter Enter a',
    '<p><strong><br></strong></p><p><strong><br></strong></p><p><strong>a</strong></p>',
  ],
  // What holds the caret in a line that was begun in bold or as an item is no part of the text.
  ['<p>|</p>', 'Control+b a Control+a ArrowLeft Enter', '<p><br></p><p><strong>a</strong></p>'],
  ['<p>|</p>', 'bulleted-list a Shift+Enter b', '<ul><li>a<br>b</li></ul>'],
  ['<p>a<br>|</p>', 'Control+b ArrowUp', '<p>a<br><br></p>'],
  // Also right after a change that brings an earlier text back.
  ['<p>ab</p>', 'Home Shift+ArrowRight Enter Backspace Control+z', '<p>ab</p>'],
  [
    '<p>ab</p>',
    'Home Shift+ArrowRight Control+c Enter Backspace Control+v Control+z Control+z',
    '<p>ab</p>',
  ],
  ['<p>a b</p>', 'x Home Shift+ArrowRight Delete Control+z', '<p>a bx</p>'],
  // What is pasted over the end of code and the text below joins the code.
  [
    '<pre><code>a|.</code></pre><p>.|b</p>',
    'Control+c Control+v x',
    '<pre><code>a..xb</code></pre>',
  ],
  ['<p>a| c</p>', 'Control+b Control+b x', '<p>ax c</p>'],
  // A format is given to all of a selection, and taken off older texts too.
  ['<p>a <b>|b| c</b></p>', 'Control+b', '<p>a b<strong> c</strong></p>'],
  [
    '<p>|a</p><p><b>b| c</b></p>',
    'Control+b',
    '<p><strong>a</strong></p><p><strong>b</strong><b> c</b></p>',
  ],
  [`<p>|a <b>b</b> ${LEAF}c|</p>`, 'clear-formatting', `<p>a b ${LEAF}c</p>`],
  [
    '<p>a <font style="color: red">b</font> c</p>',
    'x',
    '<p>a <font style="color: red">b</font> cx</p>',
  ],
  // A word that is replaced stays in its link, and one that is cut keeps the spaces beside it.
  [
    '<p><a href="https://a.example">a b</a></p>',
    'ArrowLeft Shift+ArrowRight x y',
    '<p><a href="https://a.example">a xy</a></p>',
  ],
  [
    '<p><a href="https://a.example"><b>a</b></a> c</p>',
    'double-click M double-click W',
    '<p><a href="https://a.example"><b>W</b></a> c</p>',
  ],
  [
    '<p><a href="https://a.example">a |b</a> c</p>',
    'Control+Delete x',
    '<p><a href="https://a.example">a x</a>&nbsp;c</p>',
    // It takes the space behind a word along.
    'windows',
  ],
  [
    '<p>a |<a href="https://a.example">b c|</a></p>',
    'Control+x Control+v Control+Shift+ArrowLeft x',
    '<p>a&nbsp;<a href="https://a.example">b x</a></p>',
  ],
  // What corrects the end of a link belongs to it up to the next space.
  [
    '<p>a <a href="https://a.example">b cd|</a></p>',
    'Backspace x Space y',
    '<p>a <a href="https://a.example">b cx</a>&nbsp;y</p>',
  ],
  [
    '<p><a href="https://a.example">a</a>b|</p>',
    'Backspace x',
    '<p><a href="https://a.example">a</a>x</p>',
  ],
  ['<p><a href="https://a.example">a|</a></p>', 'x', '<p><a href="https://a.example">a</a>x</p>'],
  [
    '<p>a <a href="https://a.example">b|c</a></p>',
    'Backspace x',
    '<p>a <a href="https://a.example">xc</a></p>',
  ],
  [
    '<p><a href="https://a.example">a|</a></p>',
    'Enter Backspace x',
    '<p><a href="https://a.example">a</a>x</p>',
  ],
  ['<p>a b</p>', 'double-click Control+x Control+v', '<p>a&nbsp;b</p>'],
  // Undo brings the selection back, too.
  ['<p>a |b|</p><p>c</p>', 'Control+b Control+b x Control+z y', '<p>a y</p><p>c</p>'],
  ['<p>a b</p>', 'Home ArrowRight Control+b Backspace Control+z x', '<p>ax b</p>'],
  ['a b', 'Control+a x y Home z Control+z w', '<p>wxy</p>'],
  // Firefox puts both lines into one paragraph.
  ['<p>|</p>', 'two-lines', '<p>a</p><p>b</p>', 'firefox'],
  // A triple click selects one paragraph.
  ['<p>a</p><p>b</p>', 'triple-click x', '<p>x</p><p>b</p>'],
  ['<p>a</p><hr><p>b</p>', 'triple-click x', '<p>x</p><hr><p>b</p>'],
  ['<p>a</p>\n<ul>\n<li>b</li>\n</ul>', 'triple-click x', '<p>x</p><ul><li>b</li></ul>'],
  ['<p>a</p><p></p><h2>b</h2>', 'triple-click x', '<p>x</p><p></p><h2>b</h2>'],
  ['<p>a</p><p>b</p>', 'triple-click Control+]', '<p style="margin-left: 20px;">a</p><p>b</p>'],
];

/** Runs a function in the page, with nothing of what surrounds it here. */
const inPage = <Args extends unknown[], Result>(
  page: DrivenPage,
  run: (...args: Args) => Result,
  ...args: Args
) =>
  // Some compilers name inner functions by a helper of theirs.
  page.evaluate(
    `((__name) => (${run})(...${JSON.stringify(args)}))((inner) => inner)`,
  ) as Promise<Result>;

/** Repeats it until it returns something. */
async function waitFor<Args extends unknown[], Result>(
  page: DrivenPage,
  run: (...args: Args) => Result,
  ...args: Args
) {
  for (const end = Date.now() + 20_000; Date.now() < end; await setTimeout(10)) {
    const result = await inPage(page, run, ...args);
    if (result) return result;
  }
  throw new Error(`The editor does not show ${args}`);
}

const TEXT = '.jodit-wysiwyg';
const CODE = 'textarea[aria-label="Code View"]';

const boxOf = (page: DrivenPage, selector: string) =>
  waitFor(
    page,
    (wanted) => {
      const box = document.querySelector(wanted)?.getBoundingClientRect();
      return box?.width ? { x: box.x, y: box.y, width: box.width, height: box.height } : undefined;
    },
    selector,
  );

async function click(page: DrivenPage, selector: string, count = 1) {
  const { x, y, width, height } = await boxOf(page, selector);
  await page.click(x + width / 2, y + height / 2, count);
}

const press = (page: DrivenPage, name: string) => click(page, `button[title="${name}"]`);

/** What a case can do besides pressing keys. */
const clicks: Record<string, (page: DrivenPage) => Promise<unknown>> = {
  async 'clear-formatting'(page) {
    for (const name of ['More', 'Clear Formatting', 'More']) await press(page, name);
  },
  'bulleted-list': (page) => press(page, 'Bulleted List'),
  /** As they are dictated, or typed before the editor has loaded. */
  'two-lines': (page) => page.evaluate(`document.execCommand('insertText', false, 'a\\nb')`),
  async 'double-click'(page) {
    const { x, y } = await boxOf(page, `${TEXT} p`);
    await page.click(x + 3, y + 10, 2);
  },
  'triple-click': (page) => click(page, `${TEXT} :is(p, li)`, 3),
  async 'drag-over-cells'(page) {
    const first = await boxOf(page, `${TEXT} td`);
    const last = await boxOf(page, `${TEXT} td:last-child`);
    await page.drag(first.x + 1, first.y + 10, last.x + last.width - 2, last.y + 10);
  },
  async 'click-below'(page) {
    const { x, y, height } = await boxOf(page, TEXT);
    // Few people hold the mouse still.
    await page.drag(x + 20, y + height - 2, x + 26, y + height - 2);
  },
  async 'click-edge'(page) {
    const { x, y } = await boxOf(page, TEXT);
    await page.click(x + 13, y + 31);
  },
  async 'release-below'(page) {
    const { x, y, height } = await boxOf(page, TEXT);
    const button = await boxOf(page, 'button[title="Bulleted List"]');
    await page.drag(button.x + 5, button.y + 5, x + 20, y + height - 2);
  },
};

const enterCode = (selector: string, code: string) => {
  document.querySelector<HTMLTextAreaElement>(selector)?.select();
  document.execCommand('insertText', false, code);
};

/** Puts the caret where the text has a "|". Two of them are the ends of a selection. */
const select = (selector: string) => {
  const ends: [Text, number][] = [];
  const walker = document.createTreeWalker(
    document.querySelector(selector) ?? document,
    NodeFilter.SHOW_TEXT,
  );
  while (walker.nextNode()) {
    const node = walker.currentNode as Text;
    for (let at = node.data.indexOf('|'); at >= 0; at = node.data.indexOf('|')) {
      node.deleteData(at, 1);
      if (!node.data) node.after(document.createElement('br'));
      ends.push([node, at]);
    }
  }
  const [start, end = start] = ends;
  if (start && end) getSelection()?.setBaseAndExtent(...start, ...end);
};

/** The code in the code view, which this opens if need be. */
async function readCode(page: DrivenPage) {
  const read = (selector: string) => document.querySelector<HTMLTextAreaElement>(selector)?.value;
  const code = await inPage(page, read, CODE);
  if (typeof code === 'string') return code;
  await press(page, 'Code View');
  await boxOf(page, CODE);
  return (await inPage(page, read, CODE)) ?? '';
}

/** Enters a text as code, presses the keys, and returns the code that this leaves. */
export async function edit(page: DrivenPage, start: string, keys: string) {
  await readCode(page);
  await inPage(page, enterCode, CODE, start);
  await press(page, 'Code View');
  await boxOf(page, TEXT);
  await inPage(page, select, TEXT);
  for (const key of keys.split(' ')) await (clicks[key]?.(page) ?? page.press(key));
  return (await readCode(page)).replace(/\s*\n\s*/g, '');
}
