import { expect, type Locator, type Page } from '@playwright/test';

/** The button with exactly this name. */
export const button = (scope: Page | Locator, name: string | RegExp) =>
  scope.getByRole('button', { name, exact: true });

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

export const menuLink = (page: Page, name: string) => page.getByRole('treeitem', { name });

/** Answers the confirm dialog with yes. */
export const confirm = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();

/** By keyboard: scrolling to the option folds the header, which moves it from under the pointer. */
export async function pressRoomOption(page: Page, name: string) {
  const option = button(page, name);
  // Unlike a click, a key doesn't wait for that.
  await expect(option).toBeEnabled();
  await option.press('Enter');
}

/** Pastes plain text into a field. */
export const pasteText = (field: Locator, text: string) =>
  field.evaluate((input, pasted) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text/plain', pasted);
    input.dispatchEvent(
      new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }),
    );
  }, text);

/**
 * Collects what screen readers are told, which is out of reach for the page's own scripts. Call it before
 * the page loads.
 */
export async function announcements(page: Page) {
  const said: string[] = [];
  await page.exposeFunction('hear', (text: string) => void said.push(text));
  await page.addInitScript(() => {
    const { attachShadow } = Element.prototype;
    Element.prototype.attachShadow = function (options) {
      const root = attachShadow.call(this, options);
      new MutationObserver((changes) => {
        for (const { target, addedNodes } of changes) {
          if (!(target instanceof Element && target.matches('[aria-live]'))) continue;
          for (const { textContent } of addedNodes) Reflect.get(window, 'hear')(textContent);
        }
      }).observe(root, { childList: true, subtree: true });
      return root;
    };
  });
  return said;
}
