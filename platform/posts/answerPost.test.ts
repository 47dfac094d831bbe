/*
 * Checks the rules for answering a post's question: seats, deadlines, prerequisites, statistics,
 * reminders and the rights of editors. The tests share one in-process platform, so posts, room
 * members and published events carry over from one to the next. That is why events are filtered by
 * post or compared with an earlier count. Requests run under a username, while form values such as
 * deadlines are written straight into the stored post.
 */
import { expect, test, vi } from 'vitest';
import { inProcess } from '../inProcess';

const platform = inProcess();

const publish = (room: string) =>
  platform.colleague('thandi').publishPost({ room, title: 'Picnic', text: '' });

/**
 * Finds the question by its type instead of a fixed field id, so the call works for events,
 * answered with "Attending", as well as for lessons, answered with 1.
 */
const answer = (username: string, postId: number, value: unknown) => {
  const { store } = platform;
  const form = store.forms.get(store.posts.get(postId)?.formId ?? 0);
  const formFieldId = form?.fields.find(({ type }) => type === 'viewer_input')?.id;
  return platform.request(
    username,
    `mutation M($input: SetViewerInputInput!) {
      setViewerInput(input: $input) { content { form } typeSpecificProps } }`,
    { input: { postId, formFieldId, value } },
  );
};

test('answers are per reader, and a full event accepts no more attendees', async () => {
  const post = publish('Events & outings');
  post.form.viewer_input = { name: 'viewer_input', value: { max_responses: 1 } };

  const { content } = await answer('jun', post.id, 'Attending');
  // The reader's own answer is merged with the seat limit and the count into one value.
  expect(JSON.parse(content.form).viewer_input.value).toEqual({
    viewer_input: 'Attending',
    max_responses: 1,
    total_attending: 1,
  });
  // The only seat is taken, so "Attending" fails for lack of seats. "Perhaps" is refused earlier,
  // as an answer that the field doesn't offer. Hanna reads both reasons in German.
  await expect(answer('hanna', post.id, 'Attending')).rejects.toThrow('keine Plätze');
  await expect(answer('hanna', post.id, 'Perhaps')).rejects.toThrow('gibt es nicht');
  // Jun already holds the seat and may repeat the answer. Only the cancellation after it makes
  // room for Hanna.
  await answer('jun', post.id, 'Attending');
  await answer('jun', post.id, 'Not attending');
  await answer('hanna', post.id, 'Attending');
  // One event comes from publishing the post and four from the accepted answers. The two refused
  // ones publish nothing.
  expect(platform.publishedOn('postPublished').filter((event) => event === post)).toHaveLength(5);
});

test('a lesson cannot be skipped with an own one that has the same id', async () => {
  // A lesson's id is a plain form value, so two authors can claim the same one.
  const lesson = (username: string, id: string) =>
    platform
      .colleague(username)
      .publishPost({ room: 'The tea school', title: 'Cups', form: { alt_post_id: { value: id } } });
  const exam = publish('Events & outings');
  const requireLesson = (id: string) => {
    exam.form.prereq_ids = { name: 'prereq_ids', value: id };
    return answer('jun', exam.id, 'Attending');
  };
  // Jun's own lesson claims both ids, and Jun completes it.
  const own = lesson('jun', 'A, B');
  await answer('jun', own.id, 1);
  const theirs = lesson('layla', 'A');
  // Without a room, Jun can't see Layla's lesson, yet it still counts as an open requirement for
  // "A". Only Jun's completed lesson claims "B", so that one lets the answer through.
  theirs.roomId = null;
  await expect(requireLesson('A')).rejects.toThrow('Other posts');
  await requireLesson('B');
});

test('an answer is refused once its deadline has passed', async () => {
  const post = publish('Events & outings');
  await answer('jun', post.id, 'Attending');
  const start = Math.floor(Date.now() / 1000) + 1800;
  const lock = (lockouts: object) => {
    post.form.event_datetime = {
      name: 'event_datetime',
      value: { start_datetime: start, ...lockouts },
    };
  };
  // The 3600 counts back from a start that is 1800 seconds ahead, so cancelling closed 1800
  // seconds ago. The sign-up lockout has no time of its own and therefore closes at the start.
  lock({ lockout: true, lockout_datetime: 3600, attendanceLockout: true });
  await expect(answer('jun', post.id, 'Not attending')).rejects.toThrow('deadline');
  // Hanna isn't attending yet, so this answer cancels nothing and the cancelling deadline doesn't
  // apply.
  await answer('hanna', post.id, 'Not attending');
  await answer('hanna', post.id, 'Attending');
  // This time the deadline is a full timestamp, again 1800 seconds ago. Without the lockout flag,
  // cancelling is open once more.
  lock({ attendanceLockout: true, attendanceLockout_datetime: start - 3600 });
  await answer('jun', post.id, 'Not attending');
  await expect(answer('jun', post.id, 'Attending')).rejects.toThrow('deadline');
});

test('an all-day event takes answers until its last day is over everywhere', async () => {
  const post = publish('Events & outings');
  const value = {
    allDayChecked: true,
    start_datetime: Date.parse('2043-03-12T00:00+13:00') / 1000,
    creator_timezone: 'Pacific/Auckland',
  };
  post.form.event_datetime = { name: 'event_datetime', value };
  const clock = vi.spyOn(Date, 'now');
  // The day ends last at UTC-12, where 12 March is over at 12:00 UTC on the 13th. The two clock
  // values lie one minute before and one minute after that, although the event's own zone finished
  // the day long before.
  clock.mockReturnValue(Date.parse('2043-03-12T23:59-12:00'));
  await answer('jun', post.id, 'Attending');
  clock.mockReturnValue(Date.parse('2043-03-13T00:01-12:00'));
  await expect(answer('hanna', post.id, 'Attending')).rejects.toThrow('Jetzt kann nicht');
  clock.mockRestore();
});

test('the statistics count who has answered, and no disabled member who has not', async () => {
  const post = publish('Events & outings');
  const disabled = platform.store.members.find((member) => member.disabled);
  // Puts a disabled member into the room, who would turn up under "no_response" if the statistics
  // didn't leave such members out.
  platform.store.rooms.get(post.roomId ?? 0)?.memberIds.add(disabled?.id ?? 0);
  await answer('jun', post.id, 'Attending');
  const statuses = async (filter: string) => {
    const { users } = await platform.request(
      'thandi',
      `{ getPostViewerInputStats(input: { postId: ${post.id}, responseFilter: "${filter}" }) {
        users { user { status } } } }`,
    );
    return users.map(({ user }: { user: { status: string } }) => user.status);
  };
  expect(await statuses('completed')).toHaveLength(1);
  expect(await statuses('no_response')).not.toContain('disabled');
});

test('a reminder skips members who may not see the post', async () => {
  const post = publish('Events & outings');
  await answer('jun', post.id, 'Not attending');
  // Jun's answer stays stored, but the post is now out of Jun's sight, so the reminder for that
  // answer has nobody to notify.
  post.roomId = null;
  const before = platform.publishedOn('notifyUser').length;
  await platform.request(
    'thandi',
    `mutation { renotifyViewerInputUsers(postId: ${post.id}, viewerInputValue: "Not attending") }`,
  );
  expect(platform.publishedOn('notifyUser')).toHaveLength(before);
});

test('only editors see and manage responses', async () => {
  const { id } = publish('Events & outings');
  const email = 'email: "a@b.example"';
  for (const operation of [
    `{ getPostViewerInputStats(input: { postId: ${id} }) { id } }`,
    `mutation { adminSetViewerInput(input: { postId: ${id}, userId: 4, value: "Attending" }) }`,
    `mutation { adminCheckInUser(input: { postId: ${id}, userId: 4 }) }`,
    `mutation { sendViewerInputReport(input: { postId: ${id}, ${email} }) }`,
  ]) {
    await expect(platform.request('jun', operation)).rejects.toThrow('may not');
    // The same operation succeeds for the post's author, which shows that Jun was refused for lack
    // of rights and not for a malformed request.
    await platform.request('thandi', operation);
  }
});

test('members who have not ticked a box count as the answer 0, and get its reminder', async () => {
  const { store } = platform;
  const policy = store.posts.find(({ formId }) => store.forms.get(formId)?.type === 'policy');
  const { counts } = await platform.request(
    'ada',
    `{ getPostViewerInputStats(input: { postId: ${policy?.id}, responseFilter: 0 }) {
      counts { noResponse requestedStatus } } }`,
  );
  expect(counts.noResponse).toBeGreaterThan(0);
  // Asking for the answer 0 has to select exactly the members without an answer, so both counts
  // agree.
  expect(counts.requestedStatus).toBe(counts.noResponse);
  const before = platform.publishedOn('notificationListHasNewPost').length;
  await platform.request(
    'ada',
    `mutation { renotifyViewerInputUsers(postId: ${policy?.id}, viewerInputValue: "0") }`,
  );
  expect(platform.publishedOn('notificationListHasNewPost').length).toBeGreaterThan(before);
});

test('readers can only change the fields that the form lets them edit inline', async () => {
  const { id } = platform.colleague('ana').publishPost({ room: 'IT help', title: 'Mouse' });
  const set = (content: object) =>
    platform.request(
      'bo',
      'mutation M($input: UpdatePostInput!) { publishPost(input: $input) { content { title } } }',
      { input: { postId: id, content } },
    );
  await set({ form: { ticket_status: { value: 'Closed' } } });
  expect(platform.store.posts.get(id)?.form.ticket_status?.value).toBe('Closed');
  await expect(set({ form: { urgency: { value: 'Today' } } })).rejects.toThrow('may not change');
  // A permitted field doesn't carry others along: the changed title makes the whole update fail.
  await expect(set({ title: 'Mouse!', form: { ticket_status: { value: '' } } })).rejects.toThrow();
});
