import type { Locator, Page } from '@playwright/test';
import { type DrivenPage, edit, KEYS } from './editorKeys';
import { openAs } from './members';
import { test as base, expect, expectAccessible } from './test';

/** The "Custom CSS" editor of the show/hide dialog. */
const test = base.extend<{ text: Locator }>({
  text: async ({ page, platform }, use) => {
    await openAs(page, platform, 'ada');
    await page.getByRole('button', { name: 'Choose what members see' }).click();
    await page.getByRole('button', { name: /nav-add-post$/ }).click();
    const editors = page.locator('[contenteditable]');
    const name = { name: 'Custom CSS', includeHidden: true };
    // A plain text area takes the keys until the editor has loaded.
    await use(editors.and(page.getByRole('textbox', name)).first());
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

test('a new column gets its share, and the caret stays where a part of a table was', async ({
  page,
  text,
}) => {
  const choose = async (name: string) => {
    await button(page, 'Table').click();
    await page.getByRole('button', { name, exact: true }).click();
  };
  const row = (...words: string[]) =>
    `<tr>${words.map((word) => `<td style="width: 50%;">${word}</td>`).join('')}</tr>`;
  await enterCode(
    page,
    `<p>a</p><table style="width: 100%;"><tbody>${row('b', 'c')}${row('d', 'e')}${row('f', 'g')}</tbody></table><p>h</p>`,
  );
  await button(page, 'More').click();
  await text.getByText('e').click();
  await choose('Insert column after');
  const widths = () =>
    text.locator('tr:first-child td').evaluateAll((cells) => cells.map((one) => one.clientWidth));
  await expect
    .poll(async () => Math.min(...(await widths())) / Math.max(...(await widths())))
    .toBeGreaterThan(0.9);
  await choose('Delete row');
  await page.keyboard.type('x');
  await choose('Delete column');
  await page.keyboard.type('y');
  await expect(text.locator('tr').last()).toHaveText('fy');
  await choose('Delete table');
  await page.keyboard.type('z');
  await expectHTML(text, '<p>az</p><p>h</p>');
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

  // Within a sentence, a heading and a single cell are no more than their words.
  await enterCode(page, '<p>ad</p>');
  await page.keyboard.press('ArrowLeft');
  await paste(text, { 'text/html': '<h2>b</h2>' });
  const cell =
    '<table><colgroup><col width="64"></colgroup><tbody><tr><td>c</td></tr></tbody></table>';
  await paste(text, { 'text/html': cell });
  await expectHTML(text, '<p>abcd</p>');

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

test('keys edit the text as one expects', async ({ page, text }) => {
  test.slow();
  await expect(text).toBeVisible();
  const driven: DrivenPage = {
    evaluate: (script) => page.evaluate(script),
    press: (keys) => page.keyboard.press(keys),
    click: (x, y, clickCount) => page.mouse.click(x, y, { clickCount }),
    async drag(x, y, toX, toY) {
      await page.mouse.move(x, y);
      await page.mouse.down();
      await page.mouse.move(toX, toY);
      await page.mouse.up();
    },
  };
  for (const [start, keys, value] of KEYS)
    expect.soft(await edit(driven, start, keys), `${start} ${keys}`).toBe(value);
});
