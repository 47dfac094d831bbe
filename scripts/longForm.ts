import type { Page } from '@playwright/test';
import { KEY_DELAY, timeKeystrokes } from './keystrokes';

/** Times the keystrokes in the label of the form builder's first field. */
export async function typeInLabel(page: Page) {
  await page
    .getByRole('button', { name: /^Settings of the field/ })
    .nth(1)
    .click();
  const label = page.locator('input[name=input]');
  await page.waitForLoadState('networkidle');
  return timeKeystrokes(label, () =>
    label.pressSequentially('How soon do you need our help with it?', { delay: KEY_DELAY }),
  );
}
