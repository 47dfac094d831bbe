import { fireEvent, screen, waitFor } from '@testing-library/react';
import { PostContextProvider } from 'app/_components/Post/PostContext/PostContextProvider';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { type SessionKeys, sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { SIGN_OUT } from 'app/_helpers/inAppPath';
import { isWorkKept, keepAlso } from 'app/_helpers/unsavedWork/keptWork';
import { isReturnGuarded } from 'app/_helpers/unsavedWork/unsavedWork';
import { getWirecall } from 'app/_helpers/wirecall';
import { signInAs } from 'app/testing/renderAs';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import {
  GlobalCommentsDataContextProvider,
  usePostComments,
} from 'app/vantor/hooks/posts/query/postComments/GlobalCommentsDataContext';
import { StrictMode } from 'react';
import { expect, it } from 'vitest';
import { type EditingSnapshot, isUnsaved } from './CommentEditingStore';
import { GlobalCommentContextProvider, useEditingState } from './GlobalCommentContext';
import { keptComment } from './keptComment';

/** What a screen shows of a post: its comments, and a plain box for the one that is being written. */
function Thread() {
  const writingIn = ({ edits, activeCommentId, newComment }: EditingSnapshot) =>
    edits.get(activeCommentId ?? 0) ?? newComment;
  const { change, publish, pending, state } = useEditingState(writingIn);
  const isSaved = useEditingState((snapshot) => !isUnsaved(writingIn(snapshot)));
  const { comments } = usePostComments().data;
  return (
    <>
      <output>{comments.map(({ content }) => content.body).join()}</output>
      <input value={state.content.body ?? ''} onChange={(e) => change({ body: e.target.value })} />
      <button
        type="button"
        title={isSaved ? 'Saved' : ''}
        onClick={() => publish().catch(() => {})}
      >
        {pending ?? 'Post'}
      </button>
    </>
  );
}

/** Opens a post with one comment, on screens of these names. */
async function openPost() {
  const { control, render } = await signInAs('jun');
  const thandi = control.colleague('thandi');
  const post = thandi.publishPost({ room: 'Ideas', title: 'Tea', text: 'Which?' });
  thandi.comment({ postId: post.id, body: 'Green' });
  const screens = (...names: string[]) => (
    <StrictMode>
      {names.map((name) => (
        <PostContextProvider
          key={name}
          mode={PostMode.view}
          savedPost={{ id: post.id } as KnownPost}
        >
          <GlobalCommentsDataContextProvider postId={post.id}>
            <GlobalCommentContextProvider postId={post.id}>
              <Thread />
            </GlobalCommentContextProvider>
          </GlobalCommentsDataContextProvider>
        </PostContextProvider>
      ))}
    </StrictMode>
  );
  const { rerender } = render(screens('list'));
  await screen.findByText('Green');
  return { control, postId: post.id, show: (...names: string[]) => rerender(screens(...names)) };
}

const boxes = () => screen.getAllByRole<HTMLInputElement>('textbox').map(({ value }) => value);
const write = (value: string) =>
  fireEvent.change(screen.getAllByRole('textbox')[0] as Element, { target: { value } });

it('the next screen goes on with a comment that is still being saved, and with its publication', async () => {
  const { control, show } = await openPost();
  const release = control.hold('CreatePostCommentDraft');
  write('M');
  show('list', 'dialog');
  write('Mi');
  expect(boxes()).toEqual(['Mi', 'Mi']);
  show('search');
  write('Mint');
  show();
  show('list');
  expect(boxes()).toEqual(['Mint']);
  fireEvent.click(screen.getByText('Post'));
  show();
  show('list');
  release();
  await screen.findByText('Green,Mint');
  expect(boxes()).toEqual(['']);
  expect(control.calls('CreatePostCommentDraft')).toHaveLength(1);
  expect(control.calls('PublishPostComment')).toHaveLength(1);
});

it('words that another device has gone on with come back once', async () => {
  const { control, postId, show } = await openPost();
  write('<p>Mint tea</p>');
  await waitFor(() => expect(control.calls('CreatePostCommentDraft')).toHaveLength(1));
  await screen.findByTitle('Saved');
  show();
  const written = (body: string) => ({ content: { body, attachments: [] } });
  const [state, stored] = ['<p>Mint</p>', '<p>M</p>'].map(written);
  // As after another comment has been finished.
  const view = { mode: 'view', activeCommentId: null, isPosted: false };
  keepAlso(keptComment(postId).name, { ...view, state, stored });
  show('list');
  await waitFor(() => expect(isWorkKept()).toBe(false));
  expect(boxes()).toEqual(['<p>Mint tea</p>']);
});

it('words that were added to a draft go on as a new comment if it was deleted elsewhere', async () => {
  const { postId, show } = await openPost();
  show();
  const written = (body: string) => ({ content: { body, attachments: [] } });
  const [state, stored] = ['Mint tea', 'Mint'].map(written);
  const draft = { mode: 'edit', activeCommentId: 99_999, isPosted: false };
  keepAlso(keptComment(postId).name, { ...draft, state, stored });
  show('list');
  await waitFor(() => expect(boxes()).toEqual(['Mint tea']));
});

it('a sign-out asks about words that are still being saved, but not about an emptied box', async () => {
  const { control } = await openPost();
  const release = control.hold('CreatePostCommentDraft');
  const asks = ['Mint', '', 'Sage'].map((text) => {
    write(text);
    return isReturnGuarded(SIGN_OUT);
  });
  expect(asks).toEqual([true, false, true]);
  release();
  await screen.findByTitle('Saved');
  expect(isReturnGuarded(SIGN_OUT)).toBe(false);
});

it("a comment is not posted in the next member's name", async () => {
  const { control } = await openPost();
  const release = control.hold('CreatePostCommentDraft');
  write('Mint');
  fireEvent.click(screen.getByText('Post'));
  await waitFor(() => expect(control.calls('CreatePostCommentDraft')).toHaveLength(1));
  const ada = { username: 'ada', password: 'ada' };
  const { auth_info } = await getWirecall().post<{ auth_info: SessionKeys }>('/login.json', ada);
  await sessionChanged(auth_info);
  release();
  await screen.findByText('Post');
  expect(control.calls('CreatePostCommentDraft')).toHaveLength(1);
});
