import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import type { PostComment } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import { beforeEach, expect, it, vi } from 'vitest';
import { CommentEditingStore } from './CommentEditingStore';
import { ModeTypes } from './commentState';
import { type DraftRequests, EndedElsewhere } from './DraftQueue';

beforeEach(() => void vi.useFakeTimers());
const comment = (id: number, draft = false, body = 'saved') =>
  ({ id, draft, content: { body } }) as PostComment;

/** A store whose requests stay in flight until the test answers them, oldest first. */
function setUp() {
  const sent: string[] = [];
  const open: { resolve: (id: number) => void; reject: (error: Error) => void }[] = [];
  const send = (...words: unknown[]) =>
    new Promise<number>((resolve, reject) => {
      sent.push(words.filter(Boolean).join(' '));
      open.push({ resolve, reject });
    });
  /** What the server has, as far as it matters whether that was written here. */
  let stored = comment(9);
  const requests: DraftRequests = {
    create: async (draft) => {
      const id = await send('create', draft.content.body, draft.parentId);
      stored = comment(id, true, draft.content.body);
      return { saved: stored, written: draft };
    },
    read: async (id) => (stored.id === id ? stored : comment(id, true)),
    save: async (id, draft) => {
      await send('save', draft.content.body, draft.parentId);
      stored = comment(id, true, draft.content.body);
      return stored;
    },
    publish: async (id, { content }, check) => {
      if (stored.id === id) check(stored);
      await send('publish', content.body);
    },
    remove: () => send('remove'),
    reportEnd: () => {},
    reportMerge: () => {},
  };
  const store = new CommentEditingStore(requests);
  const writing = () => {
    const { edits, activeCommentId, newComment } = store.getSnapshot();
    return edits.get(activeCommentId ?? 0) ?? newComment;
  };
  const steps: Record<string, () => unknown> = {
    OK: () => open.shift()?.resolve(9),
    NEXT: () => open.shift()?.resolve(10),
    FAIL: () => open.shift()?.reject(new Error('refused')),
    ELSEWHERE: () => {
      stored = comment(9, true, 'theirs');
    },
    LATE: () => {
      stored = comment(9, true, 'b');
    },
    RETURN: () => store.refresh(),
    LEAVE: () => store.leave(),
    YIELD: () => writing().takeRival(),
    ENDED: () => open.shift()?.reject(new EndedElsewhere()),
    ENDED_ON_PHONE: () => store.releaseEnded((id) => comment(id, false, 'posted')),
    POST: () => writing().publish().catch(String),
    DISCARD: () => writing().discard().catch(String),
    ONLINE: () => window.dispatchEvent(new Event('online')),
    SIGN_OUT: () => sessionChanged(null),
    WAIT: () => vi.advanceTimersByTime(2000),
    REPLY: () => store.switchMode(comment(1), ModeTypes.add),
    EDIT: () => store.switchMode(comment(1), ModeTypes.edit),
    RESUME: () => store.switchMode(comment(2, true), ModeTypes.edit),
    CLOSE: () => store.close(1),
  };
  /** Any word that is not a step becomes the text. */
  async function play(script: string) {
    for (const step of script.split(' ')) {
      if (steps[step]) steps[step]();
      else writing().change({ body: step });
      await vi.advanceTimersByTimeAsync(0);
    }
  }
  return { sent, play, writing };
}

it.each([
  [
    'saves the newest text, one request at a time',
    'a b c OK d e OK',
    'create a, save c, save e',
    'e',
  ],
  ['publishes once the draft exists', 'a b POST POST OK OK', 'create a, publish b', ''],
  ['saves nothing after publishing', 'a OK b c POST d OK OK', 'create a, save b, publish c', ''],
  ['discards once the draft exists', 'a b DISCARD DISCARD OK OK', 'create a, remove', ''],
  ['retries a creation on a change', 'a FAIL b', 'create a, create b', 'b'],
  ['retries a creation to publish', 'a FAIL POST OK OK', 'create a, create a, publish a', ''],
  [
    'retries once the line is back',
    'a FAIL ONLINE OK b FAIL ONLINE',
    'create a, create a, save b, save b',
    'b',
  ],
  ['sends nothing in the next session', 'a FAIL SIGN_OUT ONLINE', 'create a', 'a'],
  ['keeps a refused comment', 'a OK POST b FAIL', 'create a, publish a, save b', 'b'],
  ['keeps a draft that was not deleted', 'a OK DISCARD FAIL', 'create a, remove', 'a'],
  ['starts a new draft afterwards', 'REPLY a OK POST OK b', 'create a 1, publish a, create b', 'b'],
  [
    'moves a reply whose box closed',
    'REPLY a OK CLOSE POST OK',
    'create a 1, save a, publish a',
    'a',
  ],
  [
    'saves on as a new draft',
    'a OK b ENDED OK POST OK',
    'create a, save b, create b, publish b',
    '',
  ],
  ['posts again only when asked', 'a OK POST ENDED OK', 'create a, publish a, create a', 'a'],
  [
    'so it does if a save finds the old draft posted',
    'a OK b POST ENDED NEXT',
    'create a, save b, create b',
    'b',
  ],
  ['goes on with what was written elsewhere', 'a OK ELSEWHERE RETURN', 'create a', 'theirs'],
  ['stores what was undone after a lost answer', 'a OK b FAIL a', 'create a, save b, save a', 'a'],
  ['knows its own late save', 'a OK b FAIL c OK LATE d', 'create a, save b, save c, save d', 'd'],
  [
    'makes good a late save',
    'a OK b FAIL c OK LATE LEAVE',
    'create a, save b, save c, save c',
    'c',
  ],
  ['holds a rival text', 'a OK ELSEWHERE b c ONLINE RETURN', 'create a', 'c'],
  ['replaces a rival when asked to', 'a OK ELSEWHERE b POST OK', 'create a, publish b', ''],
  ['posts nothing that was not shown', 'a OK ELSEWHERE POST', 'create a', 'theirs'],
  ['gives way to a rival', 'a OK ELSEWHERE b YIELD POST', 'create a, publish theirs', 'theirs'],
  ['keeps a stored draft that ended', 'RESUME a POST ENDED', 'publish a, create a', 'a'],
  ['drops what the phone has posted', 'a OK ENDED_ON_PHONE b', 'create a, create b', 'b'],
  ['keeps what was typed since', 'a OK b ENDED_ON_PHONE', 'create a, save b', 'b'],
  ['drops a stored draft with it', 'RESUME a WAIT OK ENDED_ON_PHONE b', 'save a, create b', 'b'],
  [
    'keeps only what was typed',
    'RESUME ENDED_ON_PHONE b RESUME a ENDED_ON_PHONE',
    'create b',
    'ba',
  ],
  ['never saves a published comment', 'EDIT a WAIT POST FAIL', 'publish a', 'a'],
  ['forgets a discarded edit', 'EDIT a REPLY EDIT', '', 'saved'],
  ['debounces a stored draft', 'RESUME a b WAIT', 'save b', 'b'],
  ['saves a stored draft on leaving it', 'RESUME a EDIT RESUME', 'save a', 'a'],
  ['drops a delayed save on publishing', 'RESUME a POST OK WAIT', 'publish a', ''],
])('%s', async (_, script, requests, text) => {
  const { sent, play, writing } = setUp();
  await play(script);
  expect(sent.join(', ')).toBe(requests);
  expect(writing().state.content.body).toBe(text);
});

it("ignores a late report from the previous comment's editor", async () => {
  const { sent, play, writing } = setUp();
  const { change } = writing();
  await play('a OK POST OK');
  change({ body: 'ab' });
  expect(writing().state.content.body).toBe('');
  expect(sent).toHaveLength(2);
});
