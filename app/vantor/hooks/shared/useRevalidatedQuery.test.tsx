/*
 * Mounts the query hooks as a signed-in member and checks what they show against the requests that
 * they send. The first test opens all lists twice, the second abandons a render halfway, and the
 * third lets requests fail or be refused. The keys of `useLists` serve both to read a hook's
 * result and to look up its calls in `control`, so each must equal the name of the query that its
 * hook sends.
 */
import { act, waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { startTransition, use, useState } from 'react';
import { expect, test } from 'vitest';
import { useGetAuditLog } from '../auditLog/query/useGetAuditLog';
import { useAllBadges } from '../badges/query/useAllBadges';
import { useBadgeDetails } from '../badges/query/useBadgeDetails';
import { useBlacklist } from '../blacklist/query/useBlacklist';
import { useCollections } from '../collections/query/useCollections';
import { useMyTrainingProgress } from '../dashboards/query/useMyTrainingProgress';
import { useForms } from '../forms/query/useForms';
import { useGroup } from '../groups/query/useGroup';
import { useGroupMembers } from '../groups/query/useGroupMembers';
import { useGroupPlugins } from '../groups/query/useGroupPlugins';
import { useGroupRooms } from '../groups/query/useGroupRooms';
import { useGroups } from '../groups/query/useGroups';
import { useGroupsByRoomId } from '../groups/query/useGroupsByRoomId';
import { useMiniAppAccounts } from '../miniApps/query/useMiniAppAccounts';
import { useMiniAppById } from '../miniApps/query/useMiniAppById';
import { useMiniApps } from '../miniApps/query/useMiniApps';
import { useAllNewsletters } from '../newsletters/query/useAllNewsletters';
import { useNewsletterJobs } from '../newsletters/query/useNewsletterJobs';
import { useNewsletterPosts } from '../newsletters/query/useNewsletterPosts';
import { useRoomNewsletters } from '../newsletters/query/useRoomNewsletters';
import { useAllPlugins } from '../plugins/query/useAllPlugins';
import { useAllRooms } from '../rooms/query/useAllRooms';
import { useUnshownFailures } from '../session/useUnshownFailures';
import { useAvailableLanguages } from '../settings/query/useAvailableLanguages';
import { useDefaultLanguage } from '../settings/query/useDefaultLanguage';
import { useExternalSyncSettings } from '../settings/query/useExternalSyncSettings';
import { useGetSuppressionEmailList } from '../suppression/query/useGetSuppressionEmailList';
import { useSyncConfigs } from '../sync/query/useSyncConfigs';
import { useAppMemberDetails } from '../user/query/useAppMemberDetails';
import { useMemberProfile } from '../user/query/useMemberProfile';
import { useUserOrgCharts } from '../user/query/useUserOrgCharts';
import { isAccessRefused } from './isServerRejection';

/** What profiles and administrators' screens and dialogs read, by the name of the query. */
const useLists = () => ({
  GetAllBadges: useAllBadges(),
  GetAllNewsletters: useAllNewsletters(),
  GetAllPlugins: useAllPlugins(),
  GetAllRooms: useAllRooms(),
  GetAppMemberDetails: useAppMemberDetails({}),
  GetAuditLogEntries: useGetAuditLog({}),
  GetAvailableLanguages: useAvailableLanguages(),
  GetBadgeDetails: useBadgeDetails({ badgeId: 1 }),
  GetBlacklist: useBlacklist(),
  GetCollections: useCollections(),
  GetDefaultLanguage: useDefaultLanguage(),
  GetExternalSyncSettings: useExternalSyncSettings(),
  GetForms: useForms(),
  GetGroup: useGroup({ id: 1 }),
  GetGroupMembers: useGroupMembers({ groupId: 1 }),
  GetGroupPlugins: useGroupPlugins({ groupId: 1 }),
  GetGroupRooms: useGroupRooms({ groupId: 1 }),
  GetGroups: useGroups({}),
  GetGroupsByRoomId: useGroupsByRoomId({ roomId: 1 }),
  GetMemberProfile: useMemberProfile(4),
  GetMiniAppAccounts: useMiniAppAccounts(),
  GetMiniApps: useMiniApps({ accountId: 1 }),
  GetNewsletterJobs: useNewsletterJobs({ newsletterId: 1 }),
  GetNewsletterPosts: useNewsletterPosts({ newsletterId: 1 }),
  GetRoomNewsletters: useRoomNewsletters({ roomId: 1 }),
  GetSuppressionEmailList: useGetSuppressionEmailList(),
  GetSyncConfigs: useSyncConfigs(),
  GetUserOrgCharts: useUserOrgCharts({ userId: 4 }),
});
/**
 * `Object.keys` is typed as returning plain strings. The narrower type lets a name index the hook
 * results below.
 */
const names = Object.keys as (lists: ReturnType<typeof useLists>) => (keyof typeof lists)[];

test('a list that opens again shows at once, and is requested once more', async () => {
  const { renderHook, control } = await signInAs('ada');
  const { result, unmount } = renderHook(useLists);
  const lists = names(result.current);
  // Takes the `result` object and reads `current` on each call, so that `waitFor` sees the newest
  // render at every attempt.
  const waiting = ({ current }: typeof result) =>
    lists.filter((name) => {
      // Entries with `hasMore` count as waiting only until they have data, since their `loading`
      // is also true while cached rows are renewed. Without this case, the check right after
      // reopening would fail for them.
      const list = current[name];
      // A pager also says that it is reading shown rows again.
      return 'hasMore' in list ? !list.data : list.loading;
    });
  // Nothing is cached yet, so every list has to wait. This also proves that the later empty result
  // is not simply what `waiting` always gives.
  expect(waiting(result)).toEqual(lists);
  await waitFor(() => expect(waiting(result)).toEqual([]));
  unmount();

  const { result: reopened } = renderHook(useLists);
  // Checked without `waitFor`: the cached rows must be there in the very first render, before an
  // answer can arrive.
  expect(waiting(reopened)).toEqual([]);
  const requests = () => lists.map((name) => [name, control.calls(name).length]);
  // Two calls for each name: one from the first opening and one from the second. A list that only
  // read its cache on reopening would stay at 1.
  await waitFor(() => expect(requests()).toEqual(lists.map((name) => [name, 2])));

  const { result: app } = renderHook(() => useMiniAppById({ accountId: 1, miniAppId: 1 }));
  // This query is sent on demand instead of on mounting. The second call has the same variables
  // and must still reach the server, hence two requests.
  await act(() => app.current.getMiniAppDetails());
  await act(() => app.current.getMiniAppDetails());
  expect(control.calls('GetMiniAppById')).toHaveLength(2);
});

test('only what has come on the screen is requested', async () => {
  const { renderHook, control } = await signInAs('ada');
  // Created outside the hook, so that repeated render attempts wait for the same promise.
  const never = new Promise(() => {});
  const { result } = renderHook(() => {
    const [id, setId] = useState(1);
    const { data } = useGroup({ id });
    // React gives this screen up for the next one.
    if (id === 2) use(never);
    // In a transition, React keeps the current screen while the next one suspends. The render with
    // id 2 therefore runs `useGroup` but is never committed.
    return { open: (next: number) => startTransition(() => setId(next)), data };
  });
  // Each step has its own `act`, so that the render with id 2 is really attempted. In a single
  // batch, the state could go straight from 1 to 3. `open` still comes from the committed screen
  // with id 1 at the second step.
  for (const id of [2, 3]) await act(async () => result.current.open(id));
  await waitFor(() => expect(result.current.data).toMatchObject({ id: 3 }));
  const requested = control.calls('GetGroup').map(({ variables }) => variables);
  // Id 2 is absent because a query may only be sent once its render is committed, not during
  // rendering.
  expect(requested).toEqual([{ id: 1 }, { id: 3 }]);
});

test('a list stays after a failed request, which is reported, but not after a refusal', async () => {
  const { renderHook, control } = await signInAs('ada');
  // Puts the list and the names of failed queries that no screen shows side by side, so that one
  // result tells both what is displayed and what is reported.
  const open = () =>
    renderHook(() => ({ ...useAllNewsletters(), reported: useUnshownFailures().queryNames }));
  const { result: opened, unmount } = open();
  await waitFor(() => expect(opened.current.data).not.toEqual([]));
  // Unmounting leaves the rows in the cache, so the next opening has something to keep when its
  // request fails.
  unmount();

  control.fail('GetAllNewsletters');
  const { result } = open();
  await waitFor(() => expect(result.current.reported).toEqual(['GetAllNewsletters']));
  // With rows to show, `error` stays undefined, or a screen would replace the list with the error.
  // The failure is then only visible in `reported`.
  expect(result.current).toMatchObject({ data: opened.current.data, error: undefined });

  // In a GraphQL error, `path` points to the field that failed, so it has to match the root field
  // of the query under test.
  const refusal = { message: 'No', code: 'FORBIDDEN', path: ['getAllNewsletters'] };
  control.fail('GetAllNewsletters', refusal);
  // The rejection is swallowed because only the state of the hook matters here. Uncaught, it would
  // end the test.
  await act(() => result.current.refetch().catch(() => {}));
  await waitFor(() => expect(isAccessRefused(result.current.error)).toBe(true));
  // This hook gives an empty list in place of missing data, so the refused rows become `[]` and
  // not undefined.
  expect(result.current.data).toEqual([]);

  const { result: figures } = renderHook(() => ({
    ...useMyTrainingProgress(),
    reported: useUnshownFailures().queryNames,
  }));
  await waitFor(() => expect(figures.current.data).toBeDefined());
  // Here the failure hits a refetch of a mounted query, not a reopening. The figures must stay all
  // the same.
  control.fail('GetMyTrainingProgress');
  await act(() => figures.current.refetch().catch(() => {}));
  await waitFor(() => expect(figures.current.reported).toEqual(['GetMyTrainingProgress']));
  expect(figures.current).toMatchObject({ data: expect.anything(), error: undefined });

  const { result: members } = renderHook(() => useGroupMembers({ groupId: 1 }));
  await waitFor(() => expect(members.current.data).toBeDefined());
  // Keeps the message and code of the refusal but moves the path to this query's root field.
  control.fail('GetGroupMembers', { ...refusal, path: ['getGroupMembers'] });
  await act(() => members.current.refetch().catch(() => {}));
  // After a refusal, the members end up undefined, where the newsletters above fall back to an
  // empty list.
  await waitFor(() => expect(members.current.data).toBeUndefined());
});
