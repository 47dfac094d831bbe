import type { Locator, Page } from '@playwright/test';

/** The button with exactly this name. */
export const button = (scope: Page | Locator, name: string | RegExp) =>
  scope.getByRole('button', { name, exact: true });

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

export const menuLink = (page: Page, name: string) => page.getByRole('treeitem', { name });

/** Answers the confirm dialog with yes. */
export const confirm = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();

/** By keyboard: scrolling to the option folds the header, which moves it from under the pointer. */
export const pressRoomOption = (page: Page, name: string) => button(page, name).press('Enter');

/** Pastes plain text into a field. */
export const pasteText = (field: Locator, text: string) =>
  field.evaluate((input, pasted) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text/plain', pasted);
    input.dispatchEvent(
      new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }),
    );
  }, text);
