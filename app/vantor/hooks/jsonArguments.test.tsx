import { act, waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { type GraphQLInputType, getNamedType, isInputObjectType } from 'graphql';
import { idOf } from 'platform/demo/rooms';
import { schema } from 'platform/graphql/schema';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { useCreateBadge } from './badges/mutations/useCreateBadge';
import { useUpdateBadge } from './badges/mutations/useUpdateBadge';
import { useAdminTrainingCoursesPaginated } from './dashboards/query/useAdminTrainingCoursesPaginated';
import { useAdminTrainingLearnersPaginated } from './dashboards/query/useAdminTrainingLearnersPaginated';
import { useMyTrainingPaginated } from './dashboards/query/useMyTrainingPaginated';
import { useRoomTrainingPaginated } from './dashboards/query/useRoomTrainingPaginated';
import { useAddDataSetValue } from './forms/mutations/useAddDataSetValue';
import { useUpdateForm } from './forms/mutations/useUpdateForm';
import { useUpdateMenuFromEdit } from './menu/mutations/useUpdateMenuFromEdit';
import { useCreateNewsletter } from './newsletters/mutations/useCreateNewsletter';
import { useUpdateNewsletter } from './newsletters/mutations/useUpdateNewsletter';
import { useCreatePlugin } from './plugins/mutations/useCreatePlugin';
import { useUpdatePlugin } from './plugins/mutations/useUpdatePlugin';
import {
  useCreatePostCommentDraft,
  usePublishPostComment,
  useSavePostCommentDraft,
} from './posts/mutations/commentMutations';
import { useAdminSetViewerInput } from './posts/mutations/useAdminSetViewerInput';
import { useCreatePostDraft } from './posts/mutations/useCreatePostDraft';
import { useCreatePrivatePostDraft } from './posts/mutations/useCreatePrivatePostDraft';
import { usePublishPost } from './posts/mutations/usePublishPost';
import { usePublishPostFormField } from './posts/mutations/usePublishPostFormField';
import { usePublishPrivatePost } from './posts/mutations/usePublishPrivatePost';
import { useSetViewerInput } from './posts/mutations/useSetViewerInput';
import { useUpdatePostDraft } from './posts/mutations/useUpdatePostDraft';
import { useUpdatePrivatePostDraft } from './posts/mutations/useUpdatePrivatePostDraft';
import { GlobalCommentsDataContextProvider } from './posts/query/postComments/GlobalCommentsDataContext';
import { usePost } from './posts/query/usePost';
import { usePostViewerInputStats } from './posts/query/usePostViewerInputStats';
import { useAddRoomMembers } from './rooms/mutations/useAddRoomMembers';
import { useCreateRoom } from './rooms/mutations/useCreateRoom';
import { useEditRoom } from './rooms/mutations/useEditRoom';
import { useLazySearch } from './search/query/useLazySearch';
import { useCreateAuthServer } from './settings/mutations/useCreateAuthServer';
import { useCreateExternalSync } from './settings/mutations/useCreateExternalSync';
import { useSetShowHideSetting } from './settings/mutations/useSetShowHideSetting';
import { useTestSyncConnection } from './settings/mutations/useTestSyncConnection';
import { useUpdateAuthServerSettings } from './settings/mutations/useUpdateAuthServerSettings';
import { useUpdateExternalSyncSettings } from './settings/mutations/useUpdateExternalSyncSettings';
import { useUpdateUserProfile } from './user/mutations/useUpdateUserProfile';

const ROOM = 2;
const TASKS = { folderId: 4, questionId: 404 };

/** Calls each operation that has a JSON argument through its hook. Queries run when they mount. */
function useOperations(postId: number) {
  const { createBadge } = useCreateBadge();
  const { updateBadge } = useUpdateBadge({ badgeId: 1 });
  const { addDataSetValue } = useAddDataSetValue({ dataSetId: 1 });
  const { updateForm } = useUpdateForm({ formId: 3 });
  const { updateMenu } = useUpdateMenuFromEdit();
  const { createNewsletter } = useCreateNewsletter();
  const { updateNewsletter } = useUpdateNewsletter({ newsletterId: 1 });
  const { createPlugin } = useCreatePlugin();
  const { updatePlugin } = useUpdatePlugin({ pluginId: 1 });
  const { createPostCommentDraft } = useCreatePostCommentDraft();
  const { savePostCommentDraft } = useSavePostCommentDraft();
  const { publishPostComment } = usePublishPostComment();
  const { createPostDraft } = useCreatePostDraft();
  const { updatePostDraft } = useUpdatePostDraft();
  const { publishPost } = usePublishPost();
  const { publishPostFormField } = usePublishPostFormField({ postId });
  const { createPrivatePostDraft } = useCreatePrivatePostDraft();
  const { updatePrivatePostDraft } = useUpdatePrivatePostDraft();
  const { publishPrivatePost } = usePublishPrivatePost();
  const { setViewerInput } = useSetViewerInput({ postId, formFieldId: TASKS.questionId });
  const { adminSetViewerInput } = useAdminSetViewerInput({ postId, userId: 1 });
  const { createRoom } = useCreateRoom();
  const { editRoom } = useEditRoom();
  const { addRoomMembers } = useAddRoomMembers({ roomId: ROOM });
  const { search } = useLazySearch({ type: 'room', typeSpecificFilters: { eventRooms: true } });
  const { createAuthServer } = useCreateAuthServer();
  const { updateAuthServerSettings } = useUpdateAuthServerSettings({ authServerId: 2 });
  const { createExternalSync } = useCreateExternalSync();
  const { updateExternalSyncSettings } = useUpdateExternalSyncSettings({ syncSettingId: 1 });
  const { testSyncConnection } = useTestSyncConnection();
  const { setShowHideSetting } = useSetShowHideSetting();
  const { updateUserProfile } = useUpdateUserProfile({ userId: 1 });

  usePost({ postId });
  const courses = { query: '', completeness: 'all' } as const;
  const learners = { ...courses, fieldFilters: { first_name: 'jun' } };
  useAdminTrainingCoursesPaginated(courses);
  useAdminTrainingLearnersPaginated(learners);
  useMyTrainingPaginated(courses);
  useRoomTrainingPaginated({ ...learners, roomId: ROOM });
  usePostViewerInputStats({ postId, responseFilter: 'In progress' });
  const runsOnMount = () => {};

  const text = { name: 'text', value: '<p>"Hi"</p>' };
  const content = { title: 'Hi', form: { text } };
  const newDraft = async () => {
    const { data } = await createPostDraft({ folderId: TASKS.folderId, content });
    return { postId: data?.createPostDraft.id ?? 0, content };
  };
  const newLetter = async () => {
    const { data } = await createPrivatePostDraft({ recipientUserIds: [1], content });
    return { postId: data?.createPrivatePostDraft.id ?? 0, content };
  };
  const comment = { body: '<p>"Hi"</p>' };
  const newComment = async () => {
    const draft = await createPostCommentDraft({ postId, content: comment });
    return { commentId: draft?.id ?? 0, content: comment, notifyPolicy: 'silent' as const };
  };
  const badge = { name: 'Tea taster', associationType: 'manual', meta: { level: 2 } } as const;
  const room = {
    name: 'Tea',
    visibility: 'public',
    options: { wiki: true },
    folders: [{ name: 'Leaves', form: { id: 3 } }],
  };
  const people = [{ id: 'user-4', label: 'Jun', typeSpecificProps: { id: 4 } }];
  const plugin = { type: 'MenuLink', options: { links: [] }, acl: { security: 'all' } } as const;
  const connection = { settings: { host: 'directory', port: 636 }, type: 'ldap' };
  const newsletter = {
    settings: { time: '09:00 AM', timeZone: 'UTC', dayOfWeek: 'MO', frequency: 'weekly' },
    htmlBodyDesignTemplate: { body: { rows: [] } },
    subjectText: 'News',
    roomIds: [ROOM],
  };

  return {
    addDataSetValue: () =>
      addDataSetValue({ value: 'oolong', name: 'Oolong', options: [{ key: 'a', value: 'b' }] }),
    addRoomMembers: () => addRoomMembers({ owners: people, members: people }),
    adminSetViewerInput: () => adminSetViewerInput({ newValue: 'In progress' }),
    createAuthServer: () => createAuthServer({ ...connection, name: 'Tea' }),
    createBadge: () => createBadge(badge),
    createExternalSync: () => createExternalSync({ ...connection, authServerId: 2 }),
    createNewsletter: () => createNewsletter(newsletter),
    createPlugin: () => createPlugin(plugin),
    createPostCommentDraft: newComment,
    createPostDraft: newDraft,
    createPrivatePostDraft: newLetter,
    createRoom: () => createRoom({ ...room, owners: people, members: people }),
    editRoom: () => editRoom({ ...room, roomId: ROOM }),
    getAdminTrainingCoursesPaginated: runsOnMount,
    getAdminTrainingLearnersPaginated: runsOnMount,
    getMyTrainingPaginated: runsOnMount,
    getPostViewerInputStats: runsOnMount,
    getRoomTrainingPaginated: runsOnMount,
    publishPost: async () => {
      await publishPost(await newDraft());
      await publishPostFormField({ formFieldName: 'text', formFieldValue: text.value });
    },
    publishPostComment: async () => publishPostComment(await newComment()),
    publishPrivatePost: async () => publishPrivatePost(await newLetter()),
    savePostCommentDraft: async () => savePostCommentDraft(await newComment()),
    searchWithPagination: () => search('e'),
    setShowHideSetting: () =>
      setShowHideSetting({ name: 'tea', value: { showInclude: [], showExclude: [] } }),
    setViewerInput: () => setViewerInput('Completed'),
    testSyncConnection: () => testSyncConnection({ ...connection, userToTest: 'jun' }),
    updateAuthServerSettings: () => updateAuthServerSettings({ ...connection, name: 'Tea' }),
    updateBadge: () => updateBadge(badge),
    updateExternalSyncSettings: () => updateExternalSyncSettings(connection),
    updateForm: () =>
      updateForm({
        options: { titleLabel: 'Tea' },
        fields: [
          { type: 'radio', name: 'tea', label: { input: 'Tea' }, values: ['a'], options: {} },
        ],
      }),
    updateMenuFromEdit: () => updateMenu({ order: ['calendar'], parents: {}, extend: {} }),
    updateNewsletter: () => updateNewsletter(newsletter),
    updatePlugin: () => updatePlugin(plugin),
    updatePostDraft: async () => updatePostDraft(await newDraft()),
    updatePrivatePostDraft: async () => updatePrivatePostDraft(await newLetter()),
    updateUserProfile: () => updateUserProfile({ customFormFields: { job_title: 'Taster' } }),
  };
}

function takesJSON(type: GraphQLInputType): boolean {
  const named = getNamedType(type);
  if (!isInputObjectType(named)) return named.name === 'JSON';
  return Object.values(named.getFields()).some((field) => takesJSON(field.type));
}

const fieldsWithJSON = [schema.getQueryType(), schema.getMutationType()]
  .flatMap((root) => Object.values(root?.getFields() ?? {}))
  .filter(({ args }) => args.some(({ type }) => takesJSON(type)));

/** Runs every operation, and returns the arguments that the server's resolvers received. */
async function argumentsReceived(useAppSync: boolean) {
  const { control, renderHook } = await signInAs('appsupport', {
    settings: (url) => ({
      graphql_settings: { useAppSync, appSyncUri: `${url}/graphql/managed`, appSyncApiKey: 'key' },
    }),
  });
  // Only those assigned have an answer.
  const assigned = ['appsupport', 'ada'].map((name) => `users-${idOf(name)}`).join();
  const form = { assigned_to: { value: assigned } };
  const task = control
    .colleague('ada')
    .publishPost({ folderId: TASKS.folderId, title: 'Weed', form });
  const resolvers = fieldsWithJSON.map((field) => ({
    name: field.name,
    resolve: vi.spyOn(field as Required<typeof field>, 'resolve'),
  }));
  const { result } = renderHook(() => useOperations(task.id), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <GlobalCommentsDataContextProvider postId={task.id}>
        {children}
      </GlobalCommentsDataContextProvider>
    ),
  });
  expect(Object.keys(result.current)).toEqual(fieldsWithJSON.map(({ name }) => name).sort());
  for (const run of Object.values(result.current)) await act(async () => void (await run()));
  await waitFor(() =>
    expect(
      resolvers.filter(({ resolve }) => !resolve.mock.calls.length).map(({ name }) => name),
    ).toEqual([]),
  );
  // A query that a mutation overtakes is sent again.
  const received = resolvers.map(({ name, resolve }) => [
    name,
    [...new Set(resolve.mock.calls.map(([, args]) => JSON.stringify(args)))],
  ]);
  vi.restoreAllMocks();
  // Some stored settings hold the platform's own address.
  return JSON.stringify(Object.fromEntries(received), null, 2).replace(
    /(?<=127.0.0.1:)\d+/g,
    'port',
  );
}

// Some seventy requests, one after the other.
test('both back ends receive the same JSON arguments from every operation', {
  timeout: 120_000,
}, async () => {
  const own = await argumentsReceived(false);
  const managed = await argumentsReceived(true);
  expect(managed).toBe(own);
});
