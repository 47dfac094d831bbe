import { announcements, button } from './controls';
import { openAs } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, test } from './test';

test('a super administrator pages through the log, filters it and opens an entry', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed on request/);
  const said = await announcements(page);
  await openAs(page, platform, 'ada', '/auditlog');
  const grid = page.getByRole('grid', { name: 'Audit log' });
  const rows = grid.getByRole('row');
  const idsShown = () => grid.getByRole('gridcell').allInnerTexts();
  await expect(rows).toHaveCount(26);
  await expectAccessible(page);

  // Two quick presses must not show one page's rows under another's number.
  const first = await idsShown();
  const release = platform.control.hold('GetAuditLogEntries');
  const next = button(page, 'Next page');
  await next.click();
  await next.click({ force: true });
  release();
  await expect(page.getByText(/^26.50 of 138$/)).toBeVisible();
  await expect.poll(idsShown).not.toEqual(first);
  await button(page, 'Previous page').click();
  await expect.poll(idsShown).toEqual(first);

  await next.click();
  await expect(page.getByText(/^26.50 of 138$/)).toBeVisible();
  await page.getByRole('combobox', { name: 'Number of rows' }).click();
  await page.getByRole('option', { name: '100 rows' }).click();
  await expect(page.getByText(/^1.100 of 138$/)).toBeVisible();

  await page.getByText('Show search filters').click();
  await page.getByRole('textbox', { name: 'Action' }).fill('editRoom');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/of 23$/)).toBeVisible();
  await expect.poll(() => said.at(-1)).toBe('23 results');
  await button(grid, 'Show details').first().click();
  await expect(page.getByRole('dialog', { name: 'Show details' })).toContainText('editRoom');
  await page.keyboard.press('Escape');

  const unfiltered = responseTo(page, 'GetAuditLogEntries');
  await button(page, 'Clear filters').click();
  await unfiltered;
  platform.control.fail('GetAuditLogEntries', { times: 1 });
  await page.getByRole('textbox', { name: 'Action' }).fill('nothing like it');
  await button(page, 'Apply filters').click();
  await button(page, 'Try again').click();
  await expect(page.getByText('No results found')).toBeVisible();
});
