/*
 * Follows designs through the edit functions, the export and the filling in of placeholders. Edits
 * are compared as a short outline of the block texts, exports as HTML text, and the canvas by the
 * style rules it leaves in the document.
 */
import { renderThemed } from 'app/testing/renderThemed';
import { expect, test, vi } from 'vitest';
import { Canvas } from './Canvas';
import { type Block, columnsOf, type Design, replaceBrivellContent } from './design';
import { addBlock, duplicate, move, remove, setValues, withIds } from './designEdits';
import { exportDesign } from './exportDesign';
import { fillMergeTags, inBraces, replacePlaceholders } from './placeholders';

/**
 * The text repeats the id, so an outline shows which block ended up where.
 */
const text = (id: string): Block => ({ id, type: 'text', values: { text: id } });
const designOf = (...columns: Block[][]): Design => ({
  body: {
    rows: [{ id: 'row', columns: columns.map((contents, i) => ({ id: `c${i}`, contents })) }],
  },
});
const design = designOf([text('a'), text('b')], [text('c')]);
/**
 * Joins the texts within a column and puts a bar between columns: the design above gives 'ab|c'.
 */
const outline = (edited: Design) =>
  columnsOf(edited)
    .map(({ contents = [] }) => contents.map(({ values }) => values?.text).join(''))
    .join('|');
const added = { type: 'text', values: { text: 'x' } };

// These edits all start from the same `design` while the table is being built, so each of them has
// to leave it unchanged. In the copied row, the first copy keeps the id 'a' and the second gets a
// new one, hence only the first 'a' turns into 'z'.
test.each([
  ['add below a block', addBlock(design, 'a', added), 'axb|c'],
  ['add without a selection', addBlock(design, undefined, added), 'ab|cx'],
  ['add to an empty design', addBlock({}, undefined, added), 'x'],
  ['move within a column', move(design, 'a', 1), 'ba|c'],
  ['move to the next column', move(design, 'b', 1), 'a|bc'],
  ['move past the start', move(design, 'a', -1), 'ab|c'],
  [
    'edit the original of a copied row',
    setValues(duplicate(design, 'row'), 'a', { text: 'z' }),
    'zb|c|ab|c',
  ],
  ['remove', remove(design, 'b'), 'a|c'],
])('%s', (_, edited, expected) => expect(outline(edited)).toBe(expected));

test('unknown fields and blocks survive an edit', () => {
  const unknown = { id: 'v', type: 'video', values: { padding: '1px', loop: true }, extra: 1 };
  const withoutId = { type: 'text', values: { _meta: { htmlID: 'u_content_text_7', extra: 3 } } };
  const stored = { ...designOf([text('a'), unknown, withoutId]), schemaVersion: 8, extra: 2 };
  // New ids and counters are allowed here, since `toMatchObject` ignores additional fields. The
  // stored version 8 also has to stay, as does the HTML id of the block that has no id.
  expect(setValues(withIds(stored), 'a', { text: 'a' })).toMatchObject(stored);
});

test('only our own custom block is exported, as its placeholder', () => {
  const custom = (slug: string) => ({
    type: 'custom',
    slug,
    values: { content_types: `[${slug}]` },
  });
  // The first block becomes a text block and is rendered. The other keeps the type 'custom', for
  // which there is no renderer, so it yields no HTML.
  const designTemplate = designOf([custom('brivell_content'), custom('other')]);
  const html = exportDesign(replaceBrivellContent({ designTemplate }), 'email');
  expect(html.match(/\[\w+\]/g)).toEqual(['[brivell_content]']);
});

// Each row takes another route: filtered text with a colour that is stripped and escaped, a
// heading tag that falls back to h1, and a link that is dropped while its label stays.
test.each<Block>([
  { type: 'text', values: { text: '<img src=x onerror=alert(1)>', color: '"><script>' } },
  { type: 'heading', values: { headingType: 'script', text: 'x' } },
  { type: 'button', values: { text: 'x', href: { values: { href: 'javascript:alert(1)' } } } },
])('the export of a hostile $type holds no code', (block) => {
  expect(exportDesign(designOf([block]), 'web')).not.toMatch(/<script|onerror|javascript:/);
});

// The merge tag has to come through the link check unchanged, because tags are filled in after the
// export.
test.each([
  ['example.org/shop', 'https://example.org/shop'],
  ['mailto:{{email}}', 'mailto:{{email}}'],
])('a button with the link %s opens %s', (href, expected) => {
  const button = { type: 'button', values: { text: 'x', href: { values: { href } } } };
  expect(exportDesign(designOf([button]), 'email')).toContain(`href="${expected}"`);
});

test('a stored link colour adds no rules to the page', () => {
  const linkColor = 'red}}body::before{content:"Pay here"}';
  renderThemed(
    <Canvas design={{ body: { values: { linkStyle: { linkColor } } } }} onSelect={vi.fn()} />,
  );
  // Reads the parsed rules, not the style text: a value that closed its own rule would show up
  // here as another one.
  const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]);
  expect(rules.map(({ cssText }) => cssText).join()).not.toContain('Pay here');
});

// In a replacement string for `String.replace`, `$&` stands for the matched text, so its survival
// shows that the value is inserted as it is.
test('a placeholder is replaced once and literally; merge tags everywhere and escaped', () => {
  expect(replacePlaceholders('[P] [P]', [{ placeholder: '[P]', replacementHTML: '<b>$&' }])).toBe(
    '<b>$& [P]',
  );
  expect(fillMergeTags('{{a}} {{a}} {{b}}', inBraces({ a: '<$&' }))).toBe(
    '&lt;$&amp; &lt;$&amp; {{b}}',
  );
});
