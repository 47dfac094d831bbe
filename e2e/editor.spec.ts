import type { Locator, Page } from '@playwright/test';
import { openAs } from './members';
import { test as base, expect, expectAccessible } from './test';

/** The "Custom CSS" editor of the show/hide dialog. */
const test = base.extend<{ text: Locator }>({
  text: async ({ page, platform }, use) => {
    await openAs(page, platform, 'ada');
    await page.getByRole('button', { name: 'Choose what members see' }).click();
    await page.getByRole('button', { name: /nav-add-post$/ }).click();
    await use(page.getByRole('textbox', { name: 'Custom CSS', includeHidden: true }).first());
  },
});

const topDialog = (page: Page) => page.locator('[aria-modal]').last();
const button = (page: Page, name: string) =>
  topDialog(page).getByRole('button', { name, exact: true });
/** Ignores the zero-width characters that hold the caret, which are not part of the value. */
const expectHTML = (text: Locator, html: string) =>
  expect.poll(async () => (await text.innerHTML()).replaceAll('\uFEFF', '')).toBe(html);

async function enterCode(page: Page, html: string) {
  await button(page, 'Code View').click();
  await page.getByRole('textbox', { name: 'Code View' }).fill(html);
  await button(page, 'Code View').click();
}

const paste = (text: Locator, data: Record<string, string>) =>
  text.evaluate((area, types) => {
    const clipboardData = new DataTransfer();
    for (const [type, content] of Object.entries(types)) clipboardData.setData(type, content);
    area.dispatchEvent(
      new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }),
    );
  }, data);

const tabs = (count: number) => '\t'.repeat(count);
const PICKED = 'class="fr-deletable fr-tribute"';
const MENTION = `<span ${PICKED}>\n${tabs(13)}@jun\n${tabs(12)}</span>&nbsp;`;
const STORED = [
  `<p>Ask ${MENTION}<span ${PICKED}>\n${tabs(12)}#a&amp;b\n${tabs(11)}</span>&nbsp;</p>`,
  `<p style="text-align: center;"><b>b</b><i>i</i><span style="color: rgb(97, 189, 109); font-size: 18px;">c</span><span ${PICKED}>🍃</span>&nbsp;<span class="fr-deletable">🍃</span>&nbsp;</p>`,
  '<p></p>\n<p><a class="fr-primary fr-strong" href="https://a.example/?b=1&amp;c" target="_blank">link</a></p>',
  `<pre><code> </code></pre><pre ${PICKED}><code><span class="hljs-keyword">if</span> (a &lt; b)\n  go</code></pre>`,
  '<div class="pasted-cleaned">\n  <ul><li>one</li></ul>\n</div><hr>',
  '<img src="INLINE_IMAGE:42" style="width: 40px;" class="fr-fic fr-dii">',
  '<table border="0"><tbody><tr><td>cell</td><td></td></tr></tbody></table><p>cat</p>',
].join('');

test('stored HTML survives an edit in full screen and a change of toolbar, byte for byte', async ({
  page,
  text,
}) => {
  await page.route('**/INLINE_IMAGE:42', (route) => route.fulfill({ body: '' }));
  await enterCode(page, STORED);
  await button(page, 'Full screen').click();
  await expect(button(page, 'Underline')).toBeVisible();
  await page.keyboard.press('Backspace');
  await page.keyboard.type('r');
  await expect(page.getByRole('region', { name: 'Preview' })).toContainText('car');
  // Beside a mention, too.
  for (const key of ['Control+Home', 'Control+ArrowRight', 'Delete', 'Control+End'])
    await page.keyboard.press(key);

  await page.getByRole('separator', { name: 'Width of the editor' }).press('Home');
  await expect(button(page, 'Underline')).toBeHidden();
  await topDialog(page).getByRole('textbox').focus();
  await page.keyboard.type('t');
  await page.keyboard.press('Escape');
  await expectHTML(text, STORED.replace('<p>cat', '<p>cart').replace('Ask ', 'Ask'));
  await expect(text).toBeFocused();
});

test('the code view keeps line breaks in a text, but not those of its layout', async ({
  page,
  text,
}) => {
  await enterCode(page, `<p>Ask ${MENTION}</p><ul><li>one<ul><li>two</li></ul></li></ul>`);
  await button(page, 'Code View').click();
  await page.getByRole('textbox', { name: 'Code View' }).press('Control+End');
  await page.keyboard.type('<p>x\ny</p>');
  await button(page, 'Code View').click();
  await expectHTML(
    text,
    `<p>Ask ${MENTION}</p>\n\n<ul>\n\t<li>one<ul>\n\t\t\t<li>two</li>\n\t\t</ul>\n\t</li>\n</ul>\n<p>x\ny</p>`,
  );
});

test('hostile HTML runs neither from the code view nor from a paste', async ({ page, text }) => {
  const run = 'console.error(1)';
  const hostile = `<p onclick="${run}">a<img src="data:image/png,x" onerror="${run}"><a href="javascript:${run}">b</a></p><script>${run}</script><iframe srcdoc="<script>${run}</script>"></iframe><svg onload="${run}"></svg>`;
  await enterCode(page, hostile);
  // The editor marks what it copies with such classes.
  await paste(text, { 'text/html': `${hostile}<p class="fr-line">c</p><p class="fr-line">d</p>` });
  await expectHTML(
    text,
    '<p>a<img src="data:image/png,x"><a>b</a></p><div class="pasted-cleaned"><p>a<a>b</a></p><p>c</p><p>d</p></div>',
  );
});

test('a step that would leave readers only the words is refused', async ({ page, text }) => {
  const boxes = (count: number) => `${'<div>'.repeat(count)}a${'</div>'.repeat(count)}`;
  const code = page.getByRole('textbox', { name: 'Code View' });
  const refusal = page.getByText('more than a text can hold');
  const expectRefused = async () => {
    await expect(refusal).toHaveCount(1);
    await page.getByRole('alert').getByRole('button').click();
    await expectHTML(text, boxes(98));
  };
  await enterCode(page, boxes(98));
  await page.keyboard.press('ControlOrMeta+a');
  await button(page, 'Bold').click();
  await expectRefused();
  await paste(text, { 'text/html': boxes(99) });
  await expectRefused();
  await button(page, 'Code View').click();
  const before = await code.inputValue();
  await code.fill(boxes(99));
  await expect(code).toHaveValue(before);
  await expect(refusal).toHaveCount(1);
});

test('pasted words join their sentence, and pasted code is highlighted in its place', async ({
  page,
  text,
}) => {
  let loadHighlighter = () => {};
  const typed = new Promise<void>((resolve) => {
    loadHighlighter = resolve;
  });
  await page.route(/assets\/common/, (route) => typed.then(() => route.continue()));
  await text.pressSequentially('Say ');
  await paste(text, { 'text/plain': '<hi>' });
  await expect(text.locator('> *')).toHaveText(['Say <hi>']);

  await button(page, 'More').click();
  await button(page, 'Insert Code').click();
  await paste(text, { 'text/plain': 'function go() {\n\treturn "far";\n}' });
  await page.keyboard.type('go()');
  loadHighlighter();
  await expect(text.locator('pre > code .hljs-keyword').first()).toBeVisible();
  await page.keyboard.type(';');
  expect(await text.locator('pre').textContent()).toContain(
    'function go() {\n  return "far";\n}go();',
  );
});

test('what is inserted leaves no empty line', async ({ page, text }) => {
  await button(page, 'More').click();
  for (const insert of [
    () => paste(text, { 'text/plain': '1\n2' }),
    () => button(page, 'Horizontal Line').click(),
    async () => {
      await button(page, 'Table').click();
      await page.getByRole('button', { name: 'Insert', exact: true }).click();
    },
  ]) {
    await enterCode(page, '<p>a</p><p>b</p>');
    await page.keyboard.press('Control+Home');
    await insert();
    await expect(text.locator('> *')).toHaveCount(3);
    expect(await text.innerHTML()).not.toContain('\uFEFF');
  }
});

test('toolbar and popups work by keyboard, and Escape closes only the popup', async ({
  page,
  text,
}) => {
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await text.pressSequentially('tea');
  await press('Shift+Home', 'Shift+Tab', 'Enter');
  await expectHTML(text, '<p><strong>tea</strong></p>');
  await expect(button(page, 'Bold')).toHaveAttribute('aria-pressed', 'true');

  const url = page.getByRole('textbox', { name: 'URL' });
  await press('Shift+Tab', 'ArrowRight', 'ArrowRight', 'ArrowRight', 'Enter');
  await expect(url).toBeFocused();
  await expectAccessible(page);
  await press('Escape');
  await expect(url).toBeHidden();
  await expect(text).toBeFocused();

  await button(page, 'Link').click();
  await url.fill('javascript:alert(1)');
  await press('Enter');
  await expect(page.getByRole('alert')).toHaveText('This URL cannot be used.');
  await url.fill('tea.example');
  await press('Enter');
  await expect(text.getByRole('link', { name: 'tea' })).toHaveAttribute(
    'href',
    'https://tea.example',
  );
  await press('Control+z');
  await expectHTML(text, '<p><strong>tea</strong></p>');

  await enterCode(page, '<p>a <a href="https://tea.example">b</a> c</p>');
  await press('ControlOrMeta+a');
  await button(page, 'Link').click();
  await url.fill('pot.example');
  await press('Enter');
  await expectHTML(text, '<p><a href="https://pot.example">a b c</a></p>');
});

test('an emoji is inserted at the caret', async ({ page, text }) => {
  await text.pressSequentially('ab');
  await page.keyboard.press('ArrowLeft');
  await button(page, 'More').click();
  await button(page, 'Emoji').click();
  await page.getByRole('combobox', { name: 'Search' }).fill('teapot');
  await page.getByRole('option', { name: /teapot/ }).click();
  await expectHTML(text, '<p>a<span class="fr-deletable">🫖</span>&nbsp;b</p>');
  await expect(text).toBeFocused();
});

test('colours, table rows and lines of code are written in the stored format', async ({
  page,
  text,
}) => {
  await text.pressSequentially('a');
  await page.keyboard.press('Shift+Home');
  await button(page, 'More').click();
  await button(page, 'Text Color').click();
  await page.getByRole('button', { name: '#61BD6D' }).click();
  await expectHTML(text, '<p><span style="color: rgb(97, 189, 109);">a</span></p>');

  await page.keyboard.press('ControlOrMeta+x');
  await button(page, 'Insert Code').click();
  await page.keyboard.press('End');
  await page.keyboard.type('b\nc');
  await expect(text.locator('pre > code')).toHaveText('bc');

  await enterCode(page, '<table><tbody><tr><td>d</td></tr></tbody></table>');
  await button(page, 'Table').click();
  await page.getByRole('button', { name: 'Insert row below' }).click();
  await expect(text.locator('tr')).toHaveCount(2);
});

test('a paste lands at the caret, and keeps the spaces around its words', async ({
  page,
  text,
}) => {
  const blocks = '<div class="pasted-cleaned"><p>1</p><p>2</p></div>';
  await enterCode(page, '<p><b>ad</b></p>');
  await page.keyboard.press('ArrowLeft');
  await paste(text, { 'text/plain': ' b c ' });
  await expectHTML(text, '<p><b>a b c d</b></p>');

  await paste(text, { 'text/plain': '1\n2' });
  await page.keyboard.type('3');
  await expectHTML(text, `<p><b>a b c </b></p>${blocks.replace('2', '23')}<p><b>d</b></p>`);

  const link = (to: string, words: string) => `<a href="https://${to}.example">${words}</a>`;
  await enterCode(page, `<p>${link('a', 'ab')}</p>`);
  await page.keyboard.press('ArrowLeft');
  await paste(text, { 'text/html': link('c', 'c') });
  await expectHTML(text, `<p>${link('a', 'a')}${link('c', 'c')}${link('a', 'b')}</p>`);

  // Nothing is left of this HTML, so its plain text is used.
  await page.keyboard.press('ControlOrMeta+a');
  await paste(text, { 'text/html': '<form><p>1</p><p>2</p></form>', 'text/plain': '1\n2' });
  await expectHTML(text, blocks);
});

test('a mention and a paragraph are dragged as a whole, and a later drop is still sanitised', async ({
  page,
  text,
}) => {
  await enterCode(page, `<p>first line</p><p>Ask ${MENTION}now</p>`);
  await text.getByText('@jun').dblclick();
  await page.mouse.down();
  for (const x of [20, 1]) await text.getByText('first line').hover({ position: { x, y: 10 } });
  await page.mouse.up();
  await expectHTML(text, `<p>${MENTION}first line</p><p>Ask now</p>`);

  await enterCode(page, '<p>first line</p><p>second</p>');
  await text.getByText('second').click({ clickCount: 3 });
  await page.mouse.down();
  for (const x of [20, 1]) await text.getByText('first line').hover({ position: { x, y: 10 } });
  await page.mouse.up();
  const moved = '<div class="pasted-cleaned"><p>second</p></div>';
  await expectHTML(text, `${moved}<p>first line</p>`);

  const dataTransfer = await page.evaluateHandle(() => {
    const data = new DataTransfer();
    data.setData('text/html', '<i onclick="a()">dropped</i>');
    return data;
  });
  await text.dispatchEvent('drop', { dataTransfer });
  await expect(text).toContainText('dropped');
  await expect(text.locator('[onclick]')).toHaveCount(0);
});

/** Puts the caret where the text has a "|". Two of them are the ends of a selection. */
const select = (text: Locator) =>
  text.evaluate((area) => {
    const ends: [Text, number][] = [];
    const walker = document.createTreeWalker(area, NodeFilter.SHOW_TEXT);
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
  });

const IMAGE = '<img src="data:image/gif;base64,R0lGODlhAQABAAAAACw=">';
/** A picked emoji, whose stored markup ends in white space as that of a mention does. */
const LEAF = '<span class="fr-deletable">🍃 </span>';
const cells = (...rows: string[][]) =>
  `<table><tbody>${rows.map((row) => `<tr>${row.map((cell) => `<td>${cell}</td>`).join('')}</tr>`).join('')}</tbody></table>`;

/** What stands in the editor, the keys, and the value afterwards. */
const KEYS = [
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
  [
    '<ul><li>a<ul><li>|b<ul><li>c</li></ul></li></ul></li></ul>',
    'Backspace x',
    '<ul><li>a</li><li>xb<ul><li>c</li></ul></li></ul>',
  ],
  ['<ul><li>|a<ul><li>b</li></ul></li></ul>', 'Backspace x', '<p>xa</p><ul><li>b</li></ul>'],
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
  ],
  ['<ul><li>a<hr>b|</li></ul>', 'bulleted-list x', '<p>a</p><hr><p>bx</p>'],
  ['<ul><li><br></li><li>a|</li></ul>', 'bulleted-list', '<ul><li><br></li></ul><p>a</p>'],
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
  ['<p>b|</p><hr><p>c</p>', 'Shift+ArrowRight Backspace x', '<p>bx</p><hr><p>c</p>'],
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
  ['<p><b>a</b> <i>b|</i></p>', 'Control+Backspace x', '<p><b>a</b>&nbsp;<i>x</i></p>'],
  [
    '<p>a <span style="color: rgb(97, 189, 109);">|b|</span></p>',
    'Delete x y',
    '<p>a <span style="color: rgb(97, 189, 109);">xy</span></p>',
  ],
  ['<p>a</p><h2>|b <i>c</i></h2>', 'Backspace x', '<p>axb <i>c</i></p>'],
  // A whole emoji goes with one press, and the space before a deleted word stays.
  ['<p>a 👨‍👩‍👧👍🏽🇩🇪|</p>', 'Backspace Backspace Backspace x', '<p>a x</p>'],
  ['<p>|🇩🇪👍🏽b</p>', 'Delete x', '<p>x👍🏽b</p>'],
  ['<p>a |b|</p>', 'Backspace x', '<p>a x</p>'],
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
  // What is typed over several blocks stands in the first, without the look of the others.
  [`<p>|a</p>${cells(['b|'])}`, 'Control+a x', '<p>x</p>'],
  ['<p>a|b</p><pre><code>c|d</code></pre>', 'x', '<p>axd</p>'],
  ['<pre><code>a|b</code></pre><p>c|d</p>', 'x', '<pre><code>axd</code></pre>'],
  // Browsers would leave the caret outside any paragraph.
  ['<ul><li><br>|a</li></ul><hr><p>b</p>', 'Control+a x', '<ul><li>x</li></ul>'],
  [
    `${cells(['a|'])}<ul><li>b</li></ul>`,
    'ArrowDown Backspace x',
    `${cells(['a'])}<ul><li>xb</li></ul>`,
  ],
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
  [`<p>a ${LEAF}&nbsp;|</p>`, 'Enter Backspace x', `<p>a ${LEAF}&nbsp;x</p>`],
  [
    '<ul><li>a|b<ul><li>c|</li></ul></li></ul><p>d</p>',
    'Control+c Control+End Control+v x',
    '<ul><li>ab<ul><li>c</li></ul></li></ul><p>d</p><div class="pasted-cleaned"><p>b</p><ul><li>cx</li></ul></div>',
  ],
  ['<p><b>a|</b> b</p>', 'Enter x', '<p><b>a</b></p><p>x b</p>'],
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
  ],
  [
    '<p>a |<a href="https://a.example">b c|</a></p>',
    'Control+x Control+v Control+Shift+ArrowLeft x',
    '<p>a&nbsp;<a href="https://a.example">b x</a></p>',
  ],
  ['<p>a b</p>', 'double-click Control+x Control+v', '<p>a&nbsp;b</p>'],
  // Undo brings the selection back, too.
  ['<p>a |b|</p><p>c</p>', 'Control+b Control+b x Control+z y', '<p>a y</p><p>c</p>'],
  // A triple click selects one paragraph.
  ['<p>a</p><p>b</p>', 'triple-click x', '<p>x</p><p>b</p>'],
  ['<p>a</p><hr><p>b</p>', 'triple-click x', '<p>x</p><hr><p>b</p>'],
  ['<p>a</p>\n<ul>\n<li>b</li>\n</ul>', 'triple-click x', '<p>x</p><ul><li>b</li></ul>'],
  ['<p>a</p><p></p><h2>b</h2>', 'triple-click x', '<p>x</p><p></p><h2>b</h2>'],
  ['<p>a</p><p>b</p>', 'triple-click Control+]', '<p style="margin-left: 20px;">a</p><p>b</p>'],
] as const;

test('keys edit the text as one expects', async ({ page, text }) => {
  const code = page.getByRole('textbox', { name: 'Code View' });
  const clicks: Record<string, () => Promise<void>> = {
    'clear-formatting': async () => {
      await button(page, 'More').click();
      await button(page, 'Clear Formatting').click();
    },
    'bulleted-list': () => button(page, 'Bulleted List').click(),
    'double-click': () =>
      text
        .locator('p')
        .first()
        .dblclick({ position: { x: 3, y: 10 } }),
    'triple-click': () => text.locator('p, li').first().click({ clickCount: 3 }),
    'click-below': async () => {
      const { height = 0 } = (await text.boundingBox()) ?? {};
      await text.click({ position: { x: 20, y: height - 2 } });
    },
  };
  await button(page, 'Code View').click();
  for (const [start, keys, value] of KEYS) {
    await code.fill(start);
    await button(page, 'Code View').click();
    await select(text);
    for (const key of keys.split(' ')) await (clicks[key]?.() ?? page.keyboard.press(key));
    await button(page, 'Code View').click();
    const result = (await code.inputValue()).replace(/\s*\n\s*/g, '');
    expect.soft(result, `${start} ${keys}`).toBe(value);
  }
});
