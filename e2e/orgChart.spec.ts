import type { Locator, Page } from '@playwright/test';
import { button } from './controls';
import { ADA, JUN, openAs } from './members';
import { expect, expectAccessible, test } from './test';

const chartOf = (scope: Page | Locator) => scope.getByRole('region', { name: 'Organisation' });
const EDIT = 'Edit the organisation chart';

test('an administrator moves a member, and every chart follows', async ({ page, platform }) => {
  await openAs(page, platform, 'marisol', '/members/4/profile');
  const chart = chartOf(page.getByRole('main'));
  const dialog = page.getByRole('dialog');
  const search = (text: string) => dialog.getByRole('combobox').fill(text);
  // Cache the chart of the manager who is about to be replaced.
  await button(chart, 'Kwabena Asante').click();
  await expect(button(chartOf(dialog), JUN)).toBeVisible();
  await page.keyboard.press('Escape');

  await button(chart, EDIT).click();
  await button(chart, 'Change the manager').click();
  await expect(dialog).toContainText('Kwabena Asante');
  await dialog.getByRole('combobox').press('Backspace');
  await search('Rasmus');
  await page.getByRole('option', { name: /Rasmus/ }).click();
  await button(dialog, 'Change the manager').click();
  await expect(dialog.getByRole('alert')).toContainText(`${JUN} is above Rasmus`);
  await expectAccessible(page);
  await dialog.getByRole('combobox').press('Backspace');
  await search('Ada');
  await page.getByRole('option', { name: ADA }).click();
  await button(dialog, 'Change the manager').click();
  await expect(chart.getByRole('group', { name: 'Manager' }).getByRole('listitem')).toHaveText(ADA);

  await button(chart, 'Remove Rasmus Ærø Sørensen').press('Enter');
  await expect(chart).not.toContainText('Rasmus');
  await expect(button(chart, 'Add a direct report')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button(dialog, 'Add as direct report')).toBeDisabled();
  await search('Ho');
  await expect(page.getByRole('option').first()).toBeVisible();
  await expect(page.getByRole('option', { name: JUN })).toBeHidden();
  await search('Greta');
  await page.getByRole('option', { name: /Greta/ }).click();
  await button(dialog, 'Add as direct report').click();
  await expect(button(chart, 'Greta Zuckschwerdt')).toBeVisible();
  await expectAccessible(page);

  await button(chart, ADA).click();
  await expect(button(chartOf(dialog), JUN)).toBeVisible();
  await button(chartOf(dialog), 'Kwabena Asante').click();
  const former = chartOf(dialog.last());
  await expect(button(former, 'Jacek Wójcik')).toBeVisible();
  await expect(former).not.toContainText(/Jun|Greta/);
});

test('a team of fifty fits a phone; view-only hides the editing', async ({ page, platform }) => {
  platform.control.addReports('jun', 49);
  platform.control.settings({ org_charts_settings: { enabled: true, viewOnly: true } });
  await page.setViewportSize({ width: 400, height: 800 });
  await openAs(page, platform, 'ada', '/members/4/profile');
  const reports = chartOf(page).getByRole('group', { name: 'Direct reports' });
  await expect(reports.getByRole('listitem')).toHaveCount(50);
  await expect(button(page, EDIT)).toBeHidden();
  await reports.scrollIntoViewIfNeeded();
  await expect(reports).toBeInViewport({ ratio: 0.99 });
  await expectAccessible(page);
  await reports.getByRole('button').last().click();
  await expect(page.getByRole('dialog')).toContainText('Apprentice glassblower');
});
