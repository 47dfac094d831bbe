import type { TypedDocumentNode } from '@apollo/client';
import {
  GET_MY_TEAM_TASKS,
  GET_MY_TEAM_USERS,
  GET_MY_TEAM_XLS,
  GET_ROOM_TASK_DASHBOARD,
  GET_TASKS_ASSIGNED_TO_ME,
  GET_TASKS_ASSIGNED_TO_USER,
  GET_TASKS_CREATED_BY_ME,
} from 'app/vantor/gql/src/dashboards/query/tasks';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { type Paged, useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useForgetPages } from 'app/vantor/hooks/shared/useForgetPages';
import { useReportRequest } from 'app/vantor/hooks/shared/useReportRequest';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import type { Task, TeamMember } from './Task';

interface ListRequest {
  /** A URL query that the server interprets. */
  filterString: string;
  skip?: boolean;
}

type Input = { filterString?: string | null; userId?: number | null; roomId?: number | null };

function usePagedList<Root extends string, List extends string, Data extends Paged<Root, List>>(
  document: TypedDocumentNode<Data, { input: Input }>,
  place: { root: Root; list: List },
  { skip = false, ...input }: ListRequest & Input,
) {
  const query = useQuery(document, {
    variables: { input },
    skip,
    // The counts sit on post and member records, which other lists overwrite.
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    // A task's dialog may be closed while its new status is still being saved.
    context: { afterMutations: true },
  });
  useForgetPages(place.root, { input }, skip);
  return { loading: query.loading, error: query.error, ...useCursorPager(query, place) };
}

const withTasks = <Pager extends { data?: { posts: readonly unknown[] } }>(pager: Pager) => ({
  ...pager,
  data: (pager.data?.posts ?? []) as Task[],
});

const posts = <Root extends string>(root: Root) => ({ root, list: 'posts' as const });

export const useTasksAssignedToMe = (request: ListRequest) =>
  withTasks(usePagedList(GET_TASKS_ASSIGNED_TO_ME, posts('getTasksAssignedToMe'), request));

export const useTasksAssignedToUser = (request: ListRequest & { userId: number }) =>
  withTasks(usePagedList(GET_TASKS_ASSIGNED_TO_USER, posts('getTasksAssignedToUser'), request));

export const useTasksCreatedByMe = (request: ListRequest) =>
  withTasks(usePagedList(GET_TASKS_CREATED_BY_ME, posts('getTasksCreatedByMe'), request));

export const useMyTeamTasks = (request: ListRequest) =>
  withTasks(usePagedList(GET_MY_TEAM_TASKS, posts('getMyTeamTasks'), request));

/** The member's team, each with their task counts. */
export function useMyTeamUsers(request: ListRequest) {
  const pager = usePagedList(GET_MY_TEAM_USERS, { root: 'getMyTeamUsers', list: 'users' }, request);
  return { ...pager, data: (pager.data?.users ?? []) as TeamMember[] };
}

/** A room's tasks. `progress` is missing until the filter's first page has arrived. */
export function useRoomTaskDashboard({
  roomId,
  filterString,
}: ListRequest & { roomId: string | number }) {
  const input = { roomId: parseId(roomId), filterString };
  const pager = usePagedList(GET_ROOM_TASK_DASHBOARD, posts('getRoomTaskDashboard'), input);
  return { ...withTasks(pager), progress: pager.data?.progress };
}

/** Has the team's tasks mailed as a spreadsheet. */
export const useMyTeamXLS = () => ({ getMyTeamXLS: useReportRequest(GET_MY_TEAM_XLS) });
