import { openAs } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, holdAnswer, test } from './test';

test('an answer to an event shows optimistically and rolls back on failure', async ({
  page,
  platform,
}) => {
  const { id } = platform.control.colleague('thandi').publishPost({
    room: 'Events & outings',
    title: 'Picnic',
    text: '<p>Bring a spoon.</p>',
    form: { event_datetime: { value: { start_datetime: Date.UTC(2099, 0) / 1000 } } },
  });
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
  const answer = (name: string) => page.getByRole('button', { name, exact: true });
  await expect(answer('Attending')).toBeVisible();
  await expectAccessible(page);

  const open = await page.getByRole('link', { name: /invitations? to answer/ }).innerText();
  const release = platform.control.hold('setViewerInput');
  await answer('Attending').click();
  await expect(answer('Attending')).toBeDisabled();
  await Promise.all([responseTo(page, 'setViewerInput'), release()]);
  await expect(page.getByText(open, { exact: true })).toHaveCount(0);

  platform.control.fail('setViewerInput');
  await answer('Not attending').click();
  await expect(page.getByText('Your changes have been reverted.')).toBeVisible();
  await expect(answer('Attending')).toBeDisabled();
  await page.reload();
  await expect(answer('Attending')).toBeDisabled();
});

test('the last answer wins, a second press changes nothing, and the focus stays', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const post = control
    .colleague('thandi')
    .publishPost({ room: 'Events & outings', title: 'Picnic', text: '' });
  post.form.viewer_input = { name: 'viewer_input', value: { max_responses: 5 } };
  await openAs(page, platform, 'jun', `/home/posts/${post.id}`);
  const answer = (name: string) => page.getByRole('button', { name, exact: true });

  // The line of remaining seats goes, and must not move "Not attending" under the pointer.
  await expect(page.getByText('5 seats remaining')).toBeVisible();
  await answer('Attending').hover({ position: { x: 50, y: 32 } });
  for (const _ of ['first', 'second']) {
    await page.mouse.down();
    await page.mouse.up();
    await expect(page.getByText('5 seats remaining')).toBeHidden();
  }

  control.delay('setViewerInput', 1000);
  const answered = responseTo(page, 'setViewerInput').then(() =>
    responseTo(page, 'setViewerInput'),
  );
  await answer('Not attending').press('Enter');
  await answer('Attending').press('Enter');
  await expect(answer('Attending')).toBeDisabled();
  await answered;
  await expect(answer('Attending')).toBeFocused();
  expect(control.calls('setViewerInput')).toHaveLength(3);
  await page.reload();
  await expect(answer('Attending')).toBeDisabled();
});

test('a post that is deleted while it is answered stays deleted', async ({ page, platform }) => {
  const thandi = platform.control.colleague('thandi');
  const { id } = thandi.publishPost({ room: 'Events & outings', title: 'Picnic', text: '' });
  const deletion = page
    .waitForEvent('websocket')
    .then((socket) =>
      socket.waitForEvent('framereceived', ({ payload }) => payload.includes('"deleted":true')),
    );
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
  const release = await holdAnswer(page, 'setViewerInput');
  await page.getByRole('button', { name: 'Attending', exact: true }).click();
  await expect.poll(() => platform.control.calls('setViewerInput')).toHaveLength(1);
  thandi.deletePost(id);
  await deletion;
  release();
  await expect(page).not.toHaveURL(new RegExp(`/${id}$`));
});

test('a late answer brings no text back that has been edited since', async ({ page, platform }) => {
  const thandi = platform.control.colleague('thandi');
  const { id } = thandi.publishPost({ room: 'Events & outings', title: 'Picnic', text: 'At noon' });
  const edit = page
    .waitForEvent('websocket')
    .then((socket) =>
      socket.waitForEvent('framereceived', ({ payload }) => payload.includes('At one')),
    );
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
  const release = await holdAnswer(page, 'setViewerInput');
  await page.getByRole('button', { name: 'Attending', exact: true }).click();
  await expect.poll(() => platform.control.calls('setViewerInput')).toHaveLength(1);
  thandi.editPost(id, { text: 'At one' });
  await edit;
  release();
  await expect(page.getByRole('article').getByText('At one')).toBeVisible();
});
