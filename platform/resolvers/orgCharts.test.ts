/*
 * Checks who may change the organisation chart and that it stays free of loops, by sending
 * mutations to an in-process platform. Each case creates its own platform, so changed links don't
 * carry over.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

/**
 * The two mutations differ only in their field name, so add(4, 1) is the text that puts member 4
 * under manager 1.
 */
const link = (field: string) => (userId: number, managerUserId: number) =>
  `mutation { ${field}(input: { userId: ${userId}, managerUserId: ${managerUserId} }) }`;
const add = link('addUserToManagerInOrgCharts');
const remove = link('removeUserFromManagerInOrgCharts');

// The loop cases run with editing allowed, so that the refusal comes from the loop check. In the
// longer one, 4 is already below 1, and putting 1 under 4 would close the circle.
test.each([
  ['a member adds', 'jun', add(4, 1), false, 'Administrators only'],
  ['a member removes', 'jun', remove(3, 1), false, 'Administrators only'],
  ['the charts are view-only', 'ada', remove(3, 1), true, 'view-only'],
  ['a member would be their own manager', 'marisol', add(4, 4), false, 'is above'],
  ['a link would close a longer loop', 'marisol', add(1, 4), false, 'is above'],
])('refused when %s', async (_, username, mutation, viewOnly, message) => {
  const { request, store } = inProcess();
  Object.assign(store.organisation.settings, { org_charts_settings: { enabled: true, viewOnly } });
  await expect(request(username, mutation)).rejects.toThrow(message);
});

test('a new manager replaces the old one, and removing the old link keeps the new', async () => {
  const { request } = inProcess();
  await request('marisol', add(3, 2));
  // Names the manager that has just been replaced, so this has to succeed without touching the new
  // link from 3 to 2.
  await request('marisol', remove(3, 1));
  const chart = await request(
    'jun',
    '{ getUserOrgCharts(userId: 3) { directManagerUsers { id } } }',
  );
  expect(chart.directManagerUsers).toEqual([{ id: 2 }]);
});
