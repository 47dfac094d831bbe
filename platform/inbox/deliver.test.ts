import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { entriesOf } from '../store/inbox';

const SWITCH = `mutation ($input: UserNotificationSettingInput!) {
  setUserNotificationSetting(input: $input) { id }
}`;

test.each([
  { settingName: 'likes', settingType: 'push', pushes: 1, mails: 1 },
  { settingName: 'mentions', settingType: 'push', pushes: 0, mails: 1 },
  { settingName: 'mentions', settingType: 'email', pushes: 1, mails: 0 },
  { settingName: 'global', settingType: 'push', pushes: 0, mails: 1 },
  { settingName: 'global', settingType: 'email', pushes: 1, mails: 0 },
])(
  'with $settingName $settingType off, a mention sends $pushes pushes and $mails mails',
  async ({ pushes, mails, ...setting }) => {
    const { store, actor, request, colleague, publishedOn } = inProcess();
    const { id: userId, emails } = actor('jun').member;
    await request('jun', SWITCH, { input: { userId, ...setting, active: false } });

    const post = colleague('greta').publishPost({
      room: 'Glassworks',
      title: 'Kiln two is back',
      mentions: [{ user_id: userId, alias: 'jun' }],
    });

    expect(publishedOn('notifyUser').filter((one) => one.userId === userId)).toHaveLength(pushes);
    expect(store.mails.filter(({ to }) => to === emails[0]?.address)).toHaveLength(mails);
    expect(entriesOf(store, userId)[0]?.id).toBe(post.id);
  },
);

test('a like that is taken back and given again is told once', async () => {
  const { actor, request, colleague, publishedOn } = inProcess();
  const { id } = colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln two is back' });
  const earlier = publishedOn('notifyUser').length;
  for (const action of ['likePost', 'unlikePost', 'likePost'])
    await request('jun', `mutation { ${action}(postId: ${id}) { id } }`);
  expect(publishedOn('notifyUser').slice(earlier)).toMatchObject([
    { userId: actor('greta').member.id },
  ]);
});
