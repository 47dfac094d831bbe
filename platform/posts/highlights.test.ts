/*
 * Checks that the figures on a member's home feed match what that member still has open. Each test
 * builds its own platform with `setUp`, whose `highlight` requests the feed as a member and picks
 * one kind of figure from its JSON, while `figure` keeps only the number.
 */
import { expect, test } from 'vitest';
import { secondsNow } from '../clock';
import { FORMS } from '../demo/forms';
import { inProcess } from '../inProcess';
import { answerPost } from './answerPost';
import { questionOf } from './responses';
import { ATTENDING } from './status';

const setUp = () => {
  const platform = inProcess();
  const highlight = async (username: string, kind: string) => {
    const { homefeedHighlights: figures } = await platform.request(
      username,
      '{ getPostList(input: { type: "home" }) { homefeedHighlights } }',
    );
    // A kind that is absent from the feed counts as 0, because spreading undefined adds nothing.
    return { value: 0, ...JSON.parse(figures)[kind] };
  };
  const figure = async (username: string, kind: string) => (await highlight(username, kind)).value;
  return { ...platform, highlight, figure };
};

test.each([
  ['trainings', 'getMyTrainingPaginated(input: { completeness: incomplete }) { courses { id } }'],
  [
    'tasks',
    'getTasksAssignedToMe(input: { filterString: "completeness=incomplete" }) { posts { id } }',
  ],
])('the number of open %s is that of the page behind it', async (kind, page) => {
  const { request, figure } = setUp();
  // Each page returns either courses or posts, so the other name is undefined here.
  const { courses, posts } = await request('jun', `{ ${page} }`);
  expect(await figure('jun', kind)).toBe((courses ?? posts).length);
});

test('a series is one invitation, to everybody but its author, until the next date is answered', async () => {
  const { store, actor, colleague, figure, highlight } = setUp();
  // Always ada first, then jun. Later readings are compared with the first, so events that were
  // already open don't matter.
  const open = () => Promise.all(['ada', 'jun'].map((username) => figure(username, 'events')));
  const [ada, jun] = await open();
  const folderId = store.folders.find(({ formId }) => formId === FORMS.event)?.id;
  // Fourteen weekly dates, the first an hour from now, must raise jun's figure by 1 rather than
  // 14.
  const event_datetime = {
    value: {
      start_datetime: secondsNow() + 3600,
      recurring: { repeat: 'weekly', interval: 1, count: 14 },
    },
  };
  const post = colleague('ada').publishPost({ folderId, title: 'Row', form: { event_datetime } });
  expect(await open()).toEqual([ada, jun + 1]);
  expect((await highlight('jun', 'events')).href).toBe(`/home/posts/${post.id}`);
  answerPost(actor('jun'), post.id, questionOf(store, post)?.id ?? 0, ATTENDING);
  expect(await open()).toEqual([ada, jun]);
});
