/*
 * Checks the help desk dashboard through in-process requests: its counts against the lists they
 * link to, its averages against a ticket with known times, and who may choose which custom fields.
 * Each test calls inProcess for itself.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { publishPost } from '../posts/publishPost';

const IT_HELP = 13;
const dashboard = (daysBack: number) =>
  `{ getHelpDeskDashboard(input: { roomId: ${IT_HELP}, daysBack: ${daysBack} }) }`;

// Follows each row's link as a client would, so the dashboard and the post list have to filter
// tickets alike.
test.each([0, 7, 30])(
  'each count of %i days back is the length of the list it links to',
  async (days) => {
    const { request } = inProcess();
    const { status, urgency, category, assignees } = await request('jun', dashboard(days));
    // Just the open assignees are included, because rows for other tickets have no href.
    const rows = [...status, ...urgency, ...category, ...assignees.open];
    // Guards against passing on empty data, where every count and list would be zero.
    expect(rows.some(({ count }) => count > 1)).toBe(true);
    for (const { href, count } of rows) {
      // The list takes "all" where the dashboard takes 0 for no limit in days.
      const extraParams = `${href.split('?')[1]}&days_back=${days || 'all'}`;
      const filters = { extraParams, folderValue: new URLSearchParams(extraParams).get('folder') };
      const { postList } = await request(
        'jun',
        'query L($input: GetListInput!) { getPostList(input: $input) { postList { id } } }',
        { input: { type: 'typeOverride', id: IT_HELP, filters } },
      );
      expect(postList, href).toHaveLength(count);
    }
  },
);

test('the averages run from opening to the first reply by someone else, and to closing, archived or not', async () => {
  const { request, store, colleague, actor } = inProcess();
  // Clears the room of existing tickets, so that the summary describes just the one made below.
  for (const post of store.posts.filter(({ roomId }) => roomId === IT_HELP)) post.deleted = true;
  const ticket = colleague('ana').publishPost({ room: 'IT help', title: 'Mouse' });
  // Moves the opening two hours back. This has to precede the replies, whose times are computed
  // from it.
  ticket.createdTimestamp -= 7200;
  const reply = (name: string, after: number) => {
    const comment = colleague(name).comment({ postId: ticket.id, body: 'Hello' });
    comment.createdTimestamp = ticket.createdTimestamp + after;
    return comment;
  };
  // The author's reply after 60 seconds and the deleted one after 120 must both be passed over,
  // which leaves 600.
  reply('ana', 60);
  reply('jun', 120).deleted = true;
  reply('tomasz', 600);
  publishPost(actor('tomasz'), ticket.id, {
    form: { ticket_status: { value: 'Closed' } },
  });
  // Archived after closing, the ticket must still count as closed.
  ticket.archived = true;
  const { summary } = await request('ana', dashboard(0));
  expect(summary.map(({ count }: { count: number }) => count)).toEqual([
    0,
    1,
    600,
    expect.closeTo(7200, -2),
  ]);
});

// The first case fails on the person although the field is a dropdown, the second on the field
// although the person may administer the room.
test.each([
  ['jun', 'urgency', 'Owners only'],
  ['tomasz', 'text', 'no dropdown field'],
])('%s may not choose the field %s', async (username, name, message) => {
  const input = `{ roomId: ${IT_HELP}, customHelpDeskDashboardFields: ["${name}"] }`;
  const save = inProcess().request(
    username,
    `mutation { setCustomHelpDeskDashboardFields(input: ${input}) }`,
  );
  await expect(save).rejects.toThrow(message);
});
