import type { PhraseId } from 'app/_translate';

export interface ViewChoice {
  labelId: PhraseId;
  value: string;
}

type ByFormType<Value> = Partial<Record<string, Value>>;

const upcomingEvents: ViewChoice = { labelId: 'upcoming_events_select', value: 'upcomingEvents' };
const postLists: ByFormType<ViewChoice> = {
  targeted: { labelId: 'targeted_select', value: 'targeted' },
  event: upcomingEvents,
  event_vo: upcomingEvents,
  task: { labelId: 'open_tasks_mine_select', value: 'openTasksMine' },
  help_desk: { labelId: 'all_open_select', value: 'allOpen' },
};

const events: ViewChoice = { labelId: 'events_select', value: 'events' };
const dashboards: ByFormType<ViewChoice> = {
  policy: { labelId: 'policy_select', value: 'policy' },
  event: events,
  event_vo: events,
  task: { labelId: 'tasks_select', value: 'tasks' },
  help_desk: { labelId: 'help_desk_select', value: 'helpDesk' },
  training: { labelId: 'training_dashboard', value: 'training' },
};

const everyRoom = {
  postLists: [{ labelId: 'room_select', value: 'room' }],
  dashboards: [
    { labelId: 'details_select', value: 'details' },
    { labelId: 'analytics_select', value: 'analytics' },
  ],
  mobileViews: [
    { labelId: 'post_list', value: 'postList' },
    { labelId: 'dashboard_page', value: 'dashboardPage' },
  ],
} satisfies Record<string, ViewChoice[]>;

/**
 * The views that a room with these forms can open with. A room with a single type of form defaults
 * to that type's views.
 */
export function getDefaultViews(forms: readonly { type?: string | null }[]) {
  const types = [...new Set(forms.map(({ type }) => type ?? ''))];
  const [first = ''] = types.length === 1 ? types : [];
  const onlyType = first === 'helpdesk' ? 'help_desk' : first;
  return {
    postLists: [...everyRoom.postLists, ...types.flatMap((type) => postLists[type] ?? [])],
    dashboards: [...everyRoom.dashboards, ...types.flatMap((type) => dashboards[type] ?? [])],
    mobileViews: everyRoom.mobileViews,
    defaultPostList: postLists[onlyType]?.value ?? 'room',
    defaultDashboard: dashboards[onlyType]?.value ?? 'details',
    defaultMobileView: 'postList',
  };
}
