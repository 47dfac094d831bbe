import { expect, test } from 'vitest';
import { getDefaultViews, type ViewChoice } from './defaultViews';

const values = (choices: ViewChoice[]) => choices.map(({ value }) => value);

test.each([
  // Form types, further post lists, further dashboards, defaults
  [[], [], [], ['room', 'details']],
  [['discussion'], [], [], ['room', 'details']],
  [['event', 'event'], ['upcomingEvents'], ['events'], ['upcomingEvents', 'events']],
  [['help_desk'], ['allOpen'], ['helpDesk'], ['allOpen', 'helpDesk']],
  [['helpdesk'], [], [], ['allOpen', 'helpDesk']],
  [['training'], [], ['training'], ['room', 'training']],
  [['targeted'], ['targeted'], [], ['targeted', 'details']],
  [['task', 'policy'], ['openTasksMine'], ['tasks', 'policy'], ['room', 'details']],
])('the views of a room with the forms %j', (types, postLists, dashboards, defaults) => {
  const views = getDefaultViews(types.map((type) => ({ type })));
  expect(values(views.postLists)).toEqual(['room', ...postLists]);
  expect(values(views.dashboards)).toEqual(['details', 'analytics', ...dashboards]);
  expect([views.defaultPostList, views.defaultDashboard]).toEqual(defaults);
});
