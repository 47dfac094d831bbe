/*
 * Runs the policy dashboard through an in-process instance. The first test checks whose progress a
 * caller gets and how the name and completeness filters combine, the second what is counted once a
 * room has no members.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

const SAFETY = 10;
const DASHBOARD = `query D($input: PolicyDashboardInput!) {
  getPolicyDashboard(input: $input) { users { id alias } progress }
}`;

test('a member sees only their own progress, and the filters narrow an owner’s list', async () => {
  const { request, store, actor } = inProcess();
  const aliases = async (username: string, filter = {}) => {
    const { users } = await request(username, DASHBOARD, { input: { roomId: SAFETY, ...filter } });
    return users.map(({ alias }: { alias: string }) => alias);
  };
  expect(await aliases('jun')).toEqual(['jun']);
  const ofAda = `{ getUserPolicies(input: { roomId: ${SAFETY}, userId: ${actor('ada').member.id} }) }`;
  await expect(request('jun', ofAda)).rejects.toThrow('not found');

  const { id } = actor('jun').member;
  // Writes one member's answer straight into the store for the room's posts. A post without an
  // answers entry is skipped.
  const answerAll = (answer: number) => {
    for (const post of store.posts.filter(({ roomId }) => roomId === SAFETY)) {
      store.answers.get(post.id)?.set(id, answer);
    }
  };
  const filter = { searchValue: ' HOSHINO', completeness: 'incomplete' };
  answerAll(0);
  expect(await aliases('lucia', filter)).toEqual(['jun']);
  answerAll(1);
  // The name still matches, but with each policy accepted the completeness filter now drops jun.
  expect(await aliases('lucia', filter)).toEqual([]);
});

test('without members to count, no policy is accepted', async () => {
  const { request, store } = inProcess();
  store.rooms.get(SAFETY)?.memberIds.clear();
  const { progress } = await request('ada', DASHBOARD, { input: { roomId: SAFETY } });
  expect(JSON.parse(progress)).toEqual({ policyCount: 4, userCount: 0, totalCompleted: 0 });
});
