import { expect, test, vi } from 'vitest';
import { CommentThreadStore } from './CommentThreadStore';
import { type CommentChange, type CommentNode, draftIn, type PostComment } from './commentTree';

const text = (body: string) => ({ content: { id: 0, body, attachments: [] } });

const comment = (id: number, more: object = {}) =>
  ({
    id,
    appId: 1,
    postId: 1,
    user: { id: 1, displayName: 'Jun', badges: [] },
    likedByMe: false,
    parentId: 0,
    createdTimestamp: id,
    editedTimestamp: null,
    draft: false,
    deleted: false,
    totalLikes: 0,
    subCommentCount: 0,
    ...text(''),
    ...more,
  }) as PostComment;

/** "1(2 3) 4": ids in order, replies in brackets. */
const outline = (nodes: CommentNode[]): string =>
  nodes.map(({ id, comments }) => (comments ? `${id}(${outline(comments)})` : id)).join(' ');

/** A loaded thread over a server that answers with pages of two. */
async function threadOf(stored: PostComment[]) {
  const store = new CommentThreadStore(async ({ parentCommentId = 0, lastId }) => {
    const older = stored.filter(
      ({ id, parentId }) => parentId === parentCommentId && (!lastId || id < lastId),
    );
    return { comments: older.slice(-2), hasMore: older.length > 2 };
  });
  await store.refetch();
  const tree = () => store.getSnapshot().tree;
  return {
    store,
    tree,
    shown: () => outline(tree().comments),
    merge: (...changes: CommentChange[]) => {
      for (const change of changes) store.addUpdateComment({ comment: change });
    },
  };
}

test.each<[string, CommentChange[], string]>([
  [
    'by time, then by id',
    [comment(5, { createdTimestamp: 3 }), comment(4, { createdTimestamp: 3 })],
    '1 4 5',
  ],
  ['once, however often they arrive', [comment(2), comment(2), comment(1)], '1 2'],
  [
    'under their parent, at any depth',
    [comment(2, { parentId: 1 }), comment(3, { parentId: 2 })],
    '1(2(3))',
  ],
  ['at the top level if the parent is not loaded', [comment(3, { parentId: 2 })], '1 3'],
  ['not for a discarded draft', [comment(2, { draft: true, deleted: true })], '1'],
  [
    'not for a change to one that is not loaded',
    [{ id: 2, totalLikes: 1 }, comment(3, { editedTimestamp: 9 })],
    '1',
  ],
])('live comments are placed %s', async (_, changes, expected) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { merge, shown } = await threadOf([comment(1)]);
  merge(...changes);
  expect(shown()).toBe(expected);
});

const edit = (editedTimestamp: number, body: string) =>
  comment(1, { editedTimestamp, ...text(body) });
const like = { id: 1, totalLikes: 1 };

test.each<[string, CommentChange[], object]>([
  ['a like keeps the text', [edit(5, 'a'), like], { ...text('a'), totalLikes: 1 }],
  [
    'nothing revives a deleted comment',
    [comment(1, { deleted: true }), like, edit(5, 'a')],
    { deleted: true, ...text('') },
  ],
  ['a late edit loses to a newer one', [edit(6, 'new'), edit(5, 'old')], text('new')],
  [
    'a reply counts once',
    [comment(2, { parentId: 1 }), comment(2, { parentId: 1 })],
    { subCommentCount: 1 },
  ],
])('%s', async (_, changes, expected) => {
  const { merge, store } = await threadOf([comment(1)]);
  merge(...changes);
  expect(store.getComment(1)).toMatchObject(expected);
});

test('a change renews only its comment and the ancestors', async () => {
  const { merge, tree, store } = await threadOf([comment(1), comment(2)]);
  merge(comment(3, { parentId: 2 }));
  const [first, second] = tree().comments;
  merge({ id: 3, totalLikes: 1 });
  expect(tree().comments[0]).toBe(first);
  expect(tree().comments[1]).not.toBe(second);
  await store.refetch();
  expect(tree().comments[0]).toBe(first);
});

test('a stored draft ends when it is published or discarded; a later one stays out', async () => {
  const stored = [comment(1), comment(2, { draft: true })];
  const published = await threadOf(stored);
  const discarded = await threadOf(stored);
  expect(draftIn(published.tree())?.id).toBe(2);

  published.merge(comment(2, { parentId: 1 }));
  discarded.merge(comment(2, { draft: true, deleted: true }));
  stored.push(comment(3, { draft: true }));
  for (const { store, tree } of [published, discarded]) {
    await store.refetch();
    expect(draftIn(tree())).toBeUndefined();
  }
  expect([published.shown(), discarded.shown()]).toEqual(['1(2)', '1']);
});

test('a stored draft survives a failed first page', async () => {
  const page = { comments: [comment(2, { draft: true })], hasMore: false };
  const store = new CommentThreadStore(
    vi.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(page),
  );
  await store.refetch();
  await store.refetch();
  expect(draftIn(store.getSnapshot().tree)?.id).toBe(2);
});

test('events that overtake a page win over it', async () => {
  const { merge, store } = await threadOf([1, 2, 3, 4].map((id) => comment(id)));
  const loading = store.fetchMore({ parentCommentId: 0 });
  merge(comment(1, { deleted: true }), comment(2, { editedTimestamp: 5, ...text('new') }));
  await loading;
  expect([store.getComment(1), store.getComment(2)]).toMatchObject([
    { deleted: true },
    text('new'),
  ]);
});

test('a refetch leaves no gap, also among replies, and paging goes on where it was', async () => {
  const stored = [comment(1), comment(2), comment(3), comment(4, { parentId: 3 })];
  const { merge, shown, store } = await threadOf(stored);
  await store.fetchMore({ parentCommentId: 3 });
  stored.push(comment(5, { parentId: 3 }), ...[6, 7, 8, 9].map((id) => comment(id)));
  merge(comment(9));
  await store.refetch();
  expect(shown()).toBe('2 3(4 5) 6 7 8 9');
  await store.fetchMore({ parentCommentId: 0 });
  expect(shown()).toBe('1 2 3(4 5) 6 7 8 9');
});

test('translations cover later pages, and give way to the original or a newer edit', async () => {
  const all = (body: string) => [1, 2, 3].map((id) => comment(id, text(body)));
  const { store, tree, merge } = await threadOf(all('tea'));
  const bodies = () => tree().comments.map(({ content }) => content.body);
  store.showTranslations(all('Tee'));
  store.showTranslations(all('thé'));
  await store.fetchMore({ parentCommentId: 0 });
  expect(bodies()).toEqual(['thé', 'thé', 'thé']);

  merge(comment(3, { ...text('coffee'), editedTimestamp: 9 }));
  store.showOriginal(2);
  store.showOriginal(3);
  expect(bodies()).toEqual(['thé', 'tea', 'coffee']);
  store.showTranslations(all('Tee'));
  expect(bodies()).toEqual(['Tee', 'Tee', 'coffee']);
});

test('a comment is found again in whatever page it stands', async () => {
  const comments = [1, 2, 3, 4, 5].map((id) => comment(id));
  const { store, shown } = await threadOf(comments);
  await store.fetchMore({ parentCommentId: 0 });
  await store.fetchMore({ parentCommentId: 0 });
  comments[0] = edit(9, 'a');
  expect(await store.fetchComment(1)).toEqual(comments[0]);
  expect(store.getComment(1)).toEqual(comments[0]);
  expect(shown()).toBe('1 2 3 4 5');
});
