/*
 * Checks badges given by hand and badges that follow from a profile, using requests to an
 * in-process platform and the store behind it.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test('a badge is awarded once to each matching member and removed when deleted', async () => {
  const { request } = inProcess();
  const input = {
    badgeId: 1,
    userIds: [4, 9999],
    emails: ['MARISOL@tarn-thistle.example', 'x@y.z'],
  };
  const before = await request('jun', '{ getBadgeDetails(badgeId: 1) { memberCount } }');
  const awards = await request(
    'ada',
    `mutation M($input: AddBadgeToMultipleInput!) {
      addBadgeToMultipleUsers(input: $input) { success { email userId } fail { email userId } }
    }`,
    { input: { ...input, showInProfile: true } },
  );
  // Ids are reported before emails, each in input order. The email matches whatever its case and
  // is echoed as it was sent, with the id it led to; entries that match nobody go to fail.
  expect(awards).toEqual({
    success: [
      { email: null, userId: 4 },
      { email: 'MARISOL@tarn-thistle.example', userId: 3 },
    ],
    fail: [
      { email: null, userId: 9999 },
      { email: 'x@y.z', userId: null },
    ],
  });
  const after = await request('jun', '{ getBadgeDetails(badgeId: 1) { memberCount } }');
  // Two receivers succeeded but the count rises by one, so one of them already held the badge.
  // Awarding it again is a success that adds nothing.
  expect(after.memberCount).toBe(before.memberCount + 1);

  await request('ada', 'mutation { deleteBadge(badgeId: 1) { id deleted } }');
  const profile = await request('jun', '{ getMySettings { badges { badge { id } } } }');
  expect(profile.badges).not.toContainEqual({ badge: { id: 1 } });
});

test('an attribute badge is held by those whose profile matches, and by nobody else', async () => {
  const { request, store, actor, advanceClock } = inProcess();
  const create = (attributeName: string, attributeValue: string) =>
    request(
      'ada',
      'mutation ($input: CreateBadgeInput!) { createBadge(input: $input) { id memberCount } }',
      {
        input: {
          name: 'Automatic',
          associationType: 'user_attribute',
          meta: { attributeName, attributeValue },
        },
      },
    );
  // Jun holds this badge as soon as it is created, without an award being requested.
  expect(await create('username', 'jun')).toMatchObject({ memberCount: 1 });
  const { id, memberCount } = await create('job_title', 'Juggler');
  expect(memberCount).toBe(0);

  const { member } = actor('jun');
  // The value is written straight to the profile and no badge mutation follows, so the count below
  // has to change because of the profile alone.
  member.customFormFields.job_title = { name: 'job_title', value: 'Juggler' };
  advanceClock(1);
  const badge = await request('jun', `{ getBadgeDetails(badgeId: ${id}) { memberCount } }`);
  expect(badge.memberCount).toBe(1);

  const awards = store.awardedBadges;
  const award = `{ badgeId: ${id}, userId: 3, showInProfile: true }`;
  await expect(
    request('ada', `mutation { addBadgeToUser(input: ${award}) { id } }`),
  ).rejects.toThrow('by hand');
  // The refusal comes before anything is awarded, so this must be as it was.
  expect(store.awardedBadges).toBe(awards);
});
