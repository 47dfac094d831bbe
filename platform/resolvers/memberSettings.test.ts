// @vitest-environment node
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test('notification switches change one channel of one topic, or of all topics', async () => {
  const { ask } = inProcess();
  const set = (settingName: string, settingType: string) =>
    ask(
      'jun',
      `mutation {
        setUserNotificationSetting(
          input: { userId: 4, settingName: ${settingName}, settingType: ${settingType}, active: false }
        ) { id globalEmail globalPush detailSettings { name email push } }
      }`,
    );
  await set('likes', 'push');
  const settings = await set('global', 'email');
  expect(settings).toMatchObject({ id: 4, globalEmail: false, globalPush: true });
  const quiet = settings.detailSettings.filter(
    ({ email, push }: Record<string, boolean>) => !email || !push,
  );
  expect(quiet).toEqual([{ name: 'likes', email: true, push: false }]);
  await expect(ask('jun', '{ getUserNotificationSettings(userId: 1) { id } }')).rejects.toThrow(
    'Administrators',
  );
});
