import { openAs } from './members';
import { expect, test } from './test';

test("a newsletter's preview shows its posts, and nothing in them runs", async ({
  page,
  platform,
}) => {
  platform.control.colleague('ada').publishPost({
    room: 'Lakeside news',
    title: 'The ferry </style><script>top.document.title = "ran"</script>',
    text: `<p onclick="top.document.title = 'ran'">No boats on Sunday</p>
      <form action="/x"><input></form><a href="/rooms/1">Timetable</a>`,
  });
  await openAs(page, platform, 'ada', '/newsletter');
  await page.getByRole('button', { name: /Lakeside news/ }).click();
  const mail = page.getByRole('dialog').frameLocator('iframe[title="Preview"]');
  await expect(mail.getByText('No boats on Sunday')).toBeVisible();
  await expect(mail.getByText('We are buying the old boathouse')).toBeVisible();
  await expect(mail.getByText('Timetable')).not.toHaveAttribute('href');
  await expect(mail.locator('script, form, input, [onclick]')).toHaveCount(0);
  await expect(page).toHaveTitle(/Newsletters/);
});
