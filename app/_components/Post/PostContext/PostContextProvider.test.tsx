import { act, fireEvent, screen } from '@testing-library/react';
import { signInAs, type TestSession } from 'app/testing/renderAs';
import { CREATE_POST_DRAFT } from 'app/vantor/gql/src/posts/mutation/createPostDraft';
import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { type ReactNode, useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { FieldComponent } from '../PostFormFields/FieldComponent';
import { TitleInput } from '../PostFormFields/TitleInput';
import { usePostContextState } from './PostContext';
import { PostContextProvider } from './PostContextProvider';
import { PostStateAction } from './reducer';
import { PostMode } from './types';

const FOLDER = { folderId: 1, formId: 3 };
/** This folder's form has an assignees field. */
const JOBS = { folderId: 4, formId: 4 };
const TIMEOUT_MS = 15_000;

let session: TestSession;
let control: TestSession['control'];

beforeEach(async () => {
  session = await signInAs('ada');
  control = session.control;
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
/** A minimal composer. */
function Composer() {
  const { state, saved, dispatch, errorSaving, validatePost, ...post } = usePostContextState();
  const folder = saved ? JOBS : FOLDER;
  const chooseFolder = () => dispatch({ type: PostStateAction.setFolderAndFormIds, ...folder });
  const startOver = () => {
    post.setSaved(null);
    dispatch({ type: PostStateAction.resetPostState });
    dispatch({ type: PostStateAction.setFolderAndFormIds, ...FOLDER });
  };
  return (
    <>
      <button type="button" onClick={chooseFolder}>
        Folder
      </button>
      <button type="button" onClick={validatePost}>
        Check
      </button>
      <button type="button" onClick={post.createPostDraftByTypeReturnPostId}>
        Begin
      </button>
      <button type="button" onClick={startOver}>
        Start over
      </button>
      <TitleInput formId={FOLDER.formId} />
      <output>{state.postId}</output>
      {errorSaving ? <p>Not saved</p> : null}
    </>
  );
}

/** A composer for an existing draft. */
function OpenedDraft({ postId }: { postId: number }) {
  const draft = useQuery(GET_POST, { variables: { postId } }).data?.getPost;
  if (!draft) return null;
  return (
    <PostContextProvider mode={PostMode.add} savedPost={draft} preFilledPost={draft}>
      <Composer />
    </PostContextProvider>
  );
}

/** A published post that can be viewed and edited. */
function Reader({ postId }: { postId: number }) {
  const { data, loading, refetch } = useQuery(GET_POST, {
    variables: { postId },
    notifyOnNetworkStatusChange: true,
  });
  return (
    <PostContextProvider mode={PostMode.view} savedPost={data?.getPost} refetchPost={refetch}>
      <Shown />
      {loading && <p>Loading</p>}
    </PostContextProvider>
  );
}

function Shown() {
  const { mode, setMode, saved, refetchPost, isPostEdited, dispatch } = usePostContextState();
  const [hasFailed, setFailed] = useState(false);
  return (
    <>
      {hasFailed && <p>Not opened</p>}
      <button type="button" onClick={() => setMode(PostMode.edit).catch(() => setFailed(true))}>
        Edit
      </button>
      <button type="button" onClick={() => setMode(PostMode.view)}>
        Read
      </button>
      <button type="button" onClick={() => refetchPost()}>
        Refresh
      </button>
      <button
        type="button"
        onClick={() => dispatch({ type: PostStateAction.setRoomId, roomId: 1 })}
      >
        Move
      </button>
      <output>{`${mode} ${saved?.content?.title}${isPostEdited ? ', changed' : ''}`}</output>
    </>
  );
}

const composer = (field?: ReactNode) => (
  <PostContextProvider mode={PostMode.add}>
    <Composer />
    {field}
  </PostContextProvider>
);
const compose = (field?: ReactNode) => session.render(composer(field));

/** Advances the fake timers, yielding to the server between steps, until the check passes. */
async function until<T>(check: () => T) {
  // Real time, because on a busy machine the server needs more steps.
  const deadline = Date.now() + TIMEOUT_MS;
  while (Date.now() < deadline) {
    await act(() => vi.advanceTimersByTimeAsync(50));
    await new Promise(setImmediate);
    try {
      return await check();
    } catch {}
  }
  return check();
}

const type = async (title: string) =>
  fireEvent.change(await until(() => screen.getByRole('textbox')), { target: { value: title } });
const click = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const draftId = () => Number(screen.getByRole('status').textContent);
const sent = (name: string) => control.calls(name).length;

async function read(postId: number) {
  const variables = { postId };
  const fetchPolicy = 'no-cache';
  return (await session.client.query({ query: GET_POST, variables, fetchPolicy })).data?.getPost;
}

const expectDraft = async (postId: number, title: string) =>
  expect((await read(postId))?.content.title).toBe(title);

const hasBegun = () => until(() => expect(draftId()).toBeGreaterThan(0));

async function begin(title: string) {
  const screens = compose();
  await type(title);
  click('Folder');
  await hasBegun();
  return screens;
}

test('on a slow connection, saves the latest text with one request at a time', async () => {
  await begin('Soup');
  await expectDraft(draftId(), 'Soup');
  control.delay('UpdatePostDraft', 5000);
  await type('Soup with');
  await until(() => expect(sent('UpdatePostDraft')).toBe(1));
  // This save becomes due while the previous request is still in flight.
  await type('Soup with bread');
  await until(() => expectDraft(draftId(), 'Soup with bread'));
  expect(sent('UpdatePostDraft')).toBe(2);
});

test("a form's default choice makes no draft, but belongs to one as it is now", async () => {
  const field = { name: 'size', type: 'dropdown', label: { input: 'Size' } };
  const sized = (size: string) => (
    <FieldComponent
      field={{ ...field, values: [size], options: { default_value: size } }}
      showReminders
    />
  );
  const { rerender } = compose(sized('Large'));
  click('Folder');
  await until(() => screen.getByRole('combobox', { name: 'Size' }));
  rerender(composer(sized('L')));
  expect(screen.getByRole('combobox', { name: 'Size' }).textContent).toBe('L');
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(sent('CreatePostDraft')).toBe(0);
  await type('Soup');
  await hasBegun();
  const content = { title: 'Soup', form: { size: { value: 'L' } } };
  expect(control.calls('CreatePostDraft')[0]?.variables).toMatchObject({ input: { content } });

  // The last change is still to be sent when its author starts over in another room.
  const id = draftId();
  await type('Soups');
  await act(() => vi.advanceTimersByTimeAsync(1000));
  click('Start over');
  await act(() => vi.advanceTimersByTimeAsync(4000));
  await expectDraft(id, 'Soup');
  expect(sent('CreatePostDraft')).toBe(1);
});

test('a failed save is reported, keeps the text, and is retried on the next change', async () => {
  control.fail('CreatePostDraft');
  compose();
  await type('Soup');
  click('Folder');
  await until(() => screen.getByText('Not saved'));
  expect(screen.getByRole('textbox')).toHaveProperty('value', 'Soup');
  await type('Soups');
  await hasBegun();
  await expectDraft(draftId(), 'Soups');
  expect(screen.queryByText('Not saved')).toBeNull();
});

test('validating or unmounting right after typing loses no input', async () => {
  const { unmount } = await begin('Soup');
  click('Begin');
  await type('');
  click('Check');
  await until(() => screen.getByText('Title is required'));
  const id = draftId();
  await until(() => expectDraft(id, ''));
  await type('Soup of the day');
  unmount();
  await until(() => expectDraft(id, 'Soup of the day'));
  expect(sent('CreatePostDraft')).toBe(1);
});

test('saves text that was deleted and typed again', async () => {
  await begin('Soup');
  await type('Soup!');
  await act(() => vi.advanceTimersByTimeAsync(1000));
  await type('Soup');
  await act(() => vi.advanceTimersByTimeAsync(5000));
  await type('Soup!');
  await until(() => expectDraft(draftId(), 'Soup!'));
});

test('a reopened draft saves new input and keeps its untouched fields', async () => {
  const content = { title: 'Prune', form: { assigned_to: { value: 'users-1' } } };
  const { data } = await session.client.mutate({
    mutation: CREATE_POST_DRAFT,
    variables: { input: { folderId: JOBS.folderId, content } },
  });
  const id = data?.createPostDraft.id ?? 0;
  session.render(<OpenedDraft postId={id} />);
  await type('Prune roses');
  await until(() => expectDraft(id, 'Prune roses'));
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(screen.getByRole('textbox')).toHaveProperty('value', 'Prune roses');
  expect((await read(id))?.content.form).toContain('"user_id":1');

  // Once it was published on another device, the text goes on as a draft with the same fields.
  click('Folder');
  control.colleague('ada').editPost(id, { title: 'Pruned' });
  await type('Prune roses again');
  await until(() => expect(draftId()).toBeGreaterThan(id));
  await expectDraft(id, 'Pruned');
  await expectDraft(draftId(), 'Prune roses again');
  expect((await read(draftId()))?.content.form).toContain('"user_id":1');
});

test('edit mode starts from a refetch and ignores updates; view mode follows them', async () => {
  const ada = control.colleague('ada');
  const { id } = ada.publishPost({ room: 'Ideas', title: 'Soup' });
  session.render(<Reader postId={id} />);
  const shows = (text: string) => until(() => screen.getByText(text));
  await shows('view Soup');
  // Wait for the refetch on open, or the refetch for editing would be deduplicated with it.
  await until(() => expect(screen.queryByText('Loading')).toBeNull());
  ada.editPost(id, { title: 'Stew' });
  control.fail('GetPost', { status: 503 });
  click('Edit');
  await shows('Not opened');
  expect(screen.getByRole('status').textContent).toMatch(/^view/);
  click('Edit');
  await shows('edit Stew');
  ada.editPost(id, { title: 'Cake' });
  click('Refresh');
  await until(() => expect(JSON.stringify(session.client.cache.extract())).toContain('Cake'));
  await shows('edit Stew');
  click('Move');
  await shows('edit Stew, changed');
  // Cancelling the edit discards its changes.
  click('Read');
  await shows('view Cake');
  click('Edit');
  await shows('edit Cake');
});
