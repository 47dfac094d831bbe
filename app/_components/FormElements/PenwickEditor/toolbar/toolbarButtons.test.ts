/*
 * Checks how button counts and groups come out when features are switched off or an organisation
 * brings its own layout.
 */
import { expect, test } from 'vitest';
import { getToolbarButtons } from './toolbarButtons';

// Each count drops by one: `insertImage` is among the first three of `moreRich`, `emojiButton`
// among the first two of `moreMisc`, and `insertImage` among the six on the left of the small
// toolbar.
test('a disabled feature leaves both toolbars, and no hidden button takes its place', () => {
  const { small, large } = getToolbarButtons({ emojiEnabled: false, imageEnabled: false });
  expect([large.moreRich?.buttonsVisible, large.moreMisc?.buttonsVisible]).toEqual([2, 1]);
  expect(small.moreLeft?.buttonsVisible).toBe(5);
  expect(JSON.stringify([small, large])).not.toMatch(/emojiButton|insertImage/);
});

test("an organisation's layout needs both sizes; the small one keeps every button reachable", () => {
  const allButtons = { text: { buttons: ['bold', 'italic', 'undo', 'html'], buttonsVisible: 1 } };
  expect(getToolbarButtons({}, { allButtons })).toEqual(getToolbarButtons({}));
  // `bold` and `undo` are on neither side here, so they end up hidden behind `html`.
  const mobileButtons = { left: ['italic'], right: ['html'] };
  expect(getToolbarButtons({}, { allButtons, mobileButtons }).small).toMatchObject({
    moreLeft: { buttons: ['italic'], buttonsVisible: 1 },
    moreMisc: { buttons: ['html', 'bold', 'undo'], buttonsVisible: 1, align: 'right' },
  });
});
