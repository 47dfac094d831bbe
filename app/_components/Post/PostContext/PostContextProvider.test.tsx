// biome-ignore-all lint/style/noRestrictedImports: a draft is kept only if a running server has it
import { ApolloProvider, useQuery } from '@apollo/client/react';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SnackbarContext } from 'app/_components/ToastNotifications/useSnackbar';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { getWirecall } from 'app/_helpers/wirecall';
import { KitTheme } from 'app/Root/KitTheme';
import { type GraphqlClient, getClient } from 'app/vantor/client/client';
import { CREATE_POST_DRAFT, GET_POST } from 'app/vantor/gql/src/posts';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { StaticSettingsProvider } from 'lib/settings/StaticSettingsProvider';
import type { LoadedSettings } from 'lib/settings/types';
import { ThemeProvider } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { createPlatform, type Platform, type PlatformControl } from 'platform/server';
import { type ReactNode, useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TitleInput } from '../PostFormFields/TitleInput';
import { PostContextProvider, PostMode, PostStateAction, usePostContextState } from '.';

const FOLDER = { folderId: 1, formId: 3 };
/** Its form has a field for whoever is to do the job. */
const JOBS = { folderId: 4, formId: 4 };
const PATIENCE = 15_000;

let platform: Platform;
let control: PlatformControl;
let graphql: GraphqlClient;

beforeEach(async () => {
  platform = await createPlatform({ control: true });
  if (!platform.control) throw new Error('The platform gives no control');
  control = platform.control;
  graphql = await getClient({ app_name: 'Test', quibp_id: 1, graphql_server: platform.url });
  const ada = { username: 'ada', password: 'ada' };
  const answer = await getWirecall(platform.url).post<{ auth_info: never }>('/login.json', ada);
  await sessionChanged(answer.auth_info);
  await graphql.client.query({ query: GET_USER });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(async () => {
  cleanup();
  vi.useRealTimers();
  graphql.stop();
  await platform.close();
});

/** A composer of the plainest kind. */
function Composer() {
  const { state, dispatch, errorSaving, validatePost, validationErrors, ...post } =
    usePostContextState();
  const chooseFolder = () => dispatch({ type: PostStateAction.setFolderAndFormIds, ...FOLDER });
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
      <TitleInput formId={FOLDER.formId} />
      <output>{state.postId}</output>
      {errorSaving ? <p>Not saved</p> : null}
      <p>{validationErrors.map(({ message }) => message)}</p>
    </>
  );
}

/** A draft that was left and is opened again. */
function OpenedDraft({ postId }: { postId: number }) {
  const draft = useQuery(GET_POST, { variables: { postId } }).data?.getPost;
  if (!draft) return null;
  return (
    <PostContextProvider mode={PostMode.add} savedPost={draft} preFilledPost={draft}>
      <Composer />
    </PostContextProvider>
  );
}

/** A post as its readers and editors get it. */
function Reader({ postId }: { postId: number }) {
  const { data, loading, refetch } = useQuery(GET_POST, {
    variables: { postId },
    notifyOnNetworkStatusChange: true,
  });
  return (
    <PostContextProvider mode={PostMode.view} savedPost={data?.getPost} refetchPost={refetch}>
      <Shown />
      {loading && <p>Asking</p>}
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

function draw(screens: ReactNode) {
  const settings = { app: { quibp_id: 1 } } as LoadedSettings;
  return render(
    <StaticSettingsProvider settings={settings}>
      <ApolloProvider client={graphql.client}>
        <SnackbarContext value={{ enqueueSnackbar: vi.fn(), closeSnackbar: vi.fn() }}>
          <ThemeProvider theme={defaultTheme}>
            <KitTheme>{screens}</KitTheme>
          </ThemeProvider>
        </SnackbarContext>
      </ApolloProvider>
    </StaticSettingsProvider>,
  );
}

const compose = () =>
  draw(
    <PostContextProvider mode={PostMode.add}>
      <Composer />
    </PostContextProvider>,
  );

/** Lets the clock run fast, but leaves the server the moments it needs, until the check passes. */
async function until<T>(check: () => T) {
  // By the real clock: on a busy machine the server needs more steps.
  const deadline = Date.now() + PATIENCE;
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
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const draftId = () => Number(screen.getByRole('status').textContent);
const sent = (name: string) => control.calls(name).length;

async function read(postId: number) {
  const variables = { postId };
  const fetchPolicy = 'no-cache';
  return (await graphql.client.query({ query: GET_POST, variables, fetchPolicy })).data?.getPost;
}

const expectDraft = async (postId: number, title: string) =>
  expect((await read(postId))?.content.title).toBe(title);

const hasBegun = () => until(() => expect(draftId()).toBeGreaterThan(0));

async function begin(title: string) {
  const screens = compose();
  await type(title);
  press('Folder');
  await hasBegun();
  return screens;
}

test('on a slow line the draft still gets the last word, with one request at a time', async () => {
  await begin('Soup');
  await expectDraft(draftId(), 'Soup');
  control.delay('UpdatePostDraft', 5000);
  await type('Soup with');
  await until(() => expect(sent('UpdatePostDraft')).toBe(1));
  // These words fall due while the server still works on the last ones.
  await type('Soup with bread');
  await until(() => expectDraft(draftId(), 'Soup with bread'));
  expect(sent('UpdatePostDraft')).toBe(2);
});

test('a refused save says so, keeps the text, and is made up for with the next letter', async () => {
  control.fail('CreatePostDraft');
  compose();
  await type('Soup');
  press('Folder');
  await until(() => screen.getByText('Not saved'));
  expect(screen.getByRole('textbox')).toHaveProperty('value', 'Soup');
  await type('Soups');
  await hasBegun();
  await expectDraft(draftId(), 'Soups');
  expect(screen.queryByText('Not saved')).toBeNull();
});

test('whoever publishes or leaves right after the last letter loses none', async () => {
  const { unmount } = await begin('Soup');
  press('Begin');
  await type('');
  press('Check');
  await until(() => screen.getByText('Title is required'));
  const id = draftId();
  await until(() => expectDraft(id, ''));
  await type('Soup of the day');
  unmount();
  await until(() => expectDraft(id, 'Soup of the day'));
  expect(sent('CreatePostDraft')).toBe(1);
});

test('a word that was taken back and typed again is saved, too', async () => {
  await begin('Soup');
  await type('Soup!');
  await act(() => vi.advanceTimersByTimeAsync(1000));
  await type('Soup');
  await until(() => expect(sent('UpdatePostDraft')).toBe(1));
  await type('Soup!');
  await until(() => expectDraft(draftId(), 'Soup!'));
});

test('a draft that is opened again keeps all that nobody changes, and each new word', async () => {
  const content = { title: 'Prune', form: { assignees: { value: 'users-1' } } };
  const { data } = await graphql.client.mutate({
    mutation: CREATE_POST_DRAFT,
    variables: { input: { folderId: JOBS.folderId, content } },
  });
  const id = data?.createPostDraft.id ?? 0;
  draw(<OpenedDraft postId={id} />);
  await type('Prune roses');
  await until(() => expectDraft(id, 'Prune roses'));
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(screen.getByRole('textbox')).toHaveProperty('value', 'Prune roses');
  expect((await read(id))?.content.form).toContain('"user_id":1');
});

test('editing starts from the newest words and keeps to them, reading goes on with newer ones', async () => {
  const ada = control.colleague('ada');
  const { id } = ada.publishPost({ room: 'Ideas', title: 'Soup' });
  draw(<Reader postId={id} />);
  const shows = (text: string) => until(() => screen.getByText(text));
  await shows('view Soup');
  // A post that has been opened is asked for once more, and an edit would share that answer.
  await until(() => expect(screen.queryByText('Asking')).toBeNull());
  ada.editPost(id, { title: 'Stew' });
  control.fail('GetPost', { status: 503 });
  press('Edit');
  await shows('Not opened');
  expect(screen.getByRole('status').textContent).toMatch(/^view/);
  press('Edit');
  await shows('edit Stew');
  ada.editPost(id, { title: 'Cake' });
  press('Refresh');
  await until(() => expect(JSON.stringify(graphql.client.cache.extract())).toContain('Cake'));
  await shows('edit Stew');
  press('Move');
  await shows('edit Stew, changed');
  // What was chosen goes with the edit that is given up.
  press('Read');
  await shows('view Cake');
  press('Edit');
  await shows('edit Cake');
});
