/*
 * Sends GraphQL queries through an in-process server as a named caller and checks which learners
 * of one room come back, whether the room's totals fit that list, and what a mailed report
 * contains. The filter table and the totals test share the `aliases` helper, while the report test
 * reads the sent mail from the same instance's store.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

const FIRST_STEPS = 18;
const LEARNERS = `query L($input: RoomTrainingInput!) {
  getRoomTrainingPaginated(input: $input) { learners { alias } }
}`;

async function aliases(caller: string, filter: object) {
  const input = { roomId: FIRST_STEPS, ...filter };
  const { learners } = await inProcess().request(caller, LEARNERS, { input });
  return learners.map(({ alias }: { alias: string }) => alias);
}

// A leading space and capitals in the query make no difference: ' HOSHINO' still finds jun.
test.each([
  ['jun', {}, ['jun']],
  ['priya', { query: ' HOSHINO', completeness: 'complete' }, ['jun']],
  ['priya', { query: 'hoshino', completeness: 'incomplete' }, []],
  ['priya', { fieldFilters: { first_name: 'jun', job_title: 'glass', last_name: '' } }, ['jun']],
  ['priya', { fieldFilters: { username: 'jun', job_title: 'director' } }, []],
  // A restricted field: only administrators can find members by it.
  ['ada', { fieldFilters: { staff_number: 'T-1004' } }, ['jun']],
  ['thandi', { fieldFilters: { staff_number: 'T-1004' } }, []],
])('%s, filtering by %j, gets %j', async (caller, filter, expected) => {
  expect(await aliases(caller, filter)).toEqual(expected);
});

test('a room’s totals agree with its list', async () => {
  const totals = await inProcess().request(
    'priya',
    `{ getRoomTrainingProgress(roomId: ${FIRST_STEPS}) { totalLearners learnersCompleted } }`,
  );
  const open = await aliases('priya', { completeness: 'incomplete' });
  // Without this, the comparison below would also pass with no open learners and equal totals.
  expect(open.length).toBeGreaterThan(0);
  expect(totals.totalLearners - totals.learnersCompleted).toBe(open.length);
});

test('a member’s report holds only their own rows, and never all courses', async () => {
  const { request, store } = inProcess();
  const report = (roomId: number) =>
    request(
      'jun',
      `{ getTrainingDashboardReport(input: { roomId: ${roomId}, email: "j@example.org" }) }`,
    );
  // Room id 0 asks for all courses, which jun may not have.
  await expect(report(0)).rejects.toThrow('Administrators only');
  await report(FIRST_STEPS);
  // The first CSV line holds the column titles, so four lesson rows remain.
  const rows = store.mails.at(-1)?.csv?.split('\r\n').slice(1);
  expect(rows).toEqual(Array(4).fill(expect.stringContaining('Jun Hoshino')));
});
