/*
 * Checks through requests that switching off one notification setting leaves the others on, and
 * that a member can't read someone else's settings.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test('a notification setting changes one channel, for one topic or globally', async () => {
  const { request } = inProcess();
  const set = (settingName: string, settingType: string) =>
    request(
      'jun',
      `mutation {
        setUserNotificationSetting(
          input: { userId: 4, settingName: ${settingName}, settingType: ${settingType}, active: false }
        ) { id globalEmail globalPush detailSettings { name email push } }
      }`,
    );
  await set('likes', 'push');
  // This answer must show both changes, since it comes after the one for likes.
  const settings = await set('global', 'email');
  expect(settings).toMatchObject({ id: 4, globalEmail: false, globalPush: true });
  const quiet = settings.detailSettings.filter(
    ({ email, push }: Record<string, boolean>) => !email || !push,
  );
  // The exact match proves that turning off global email left each topic's own email setting on.
  expect(quiet).toEqual([{ name: 'likes', email: true, push: false }]);
  await expect(request('jun', '{ getUserNotificationSettings(userId: 1) { id } }')).rejects.toThrow(
    'Administrators',
  );
});
