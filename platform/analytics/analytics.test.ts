import { expect, test } from 'vitest';
import { DAY } from '../clock';
import { inProcess } from '../inProcess';
import { monthPeriod, reportPeriod } from './period';
import { recordVisit } from './recordVisit';
import { type RoomAnalytics, usageBands } from './roomAnalytics';

const thisMonth = () => new Date().toISOString().slice(0, 7);
const DASHBOARD =
  'query ($input: AnalyticsDashboardInput!) { getAnalyticsDashboard(input: $input) }';
const MAIL =
  'query ($input: RoomAnalyticsReportEmailInput!) { getRoomAnalyticsReportEmail(input: $input) }';

test.each([
  ['a leap February', () => monthPeriod('2024-02'), 29],
  ['December', () => monthPeriod('2024-12'), 31],
  ['a week, whatever the dates', () => reportPeriod('week', '2024-01-01', '2024-01-31'), 7],
  ['a range with both ends', () => reportPeriod('date', '2024-01-01', '2024-01-31'), 31],
])('%s has the right length', (_, period, days) => {
  const { start, end } = period();
  expect((end - start) / DAY).toBe(days);
});

test.each([
  () => monthPeriod('2024-13'),
  () => reportPeriod('date'),
  () => reportPeriod('date', '2023-02-30', '2023-03-05'),
  () => reportPeriod('date', '2024-01-02', '2024-01-01'),
])('refuses %s', (period) => {
  expect(period).toThrow(/valid date|range/);
});

test.each([
  { views: [9, 6, 5, 3, 2], bands: [[9, 6], [5, 3], [2]] },
  { views: [1, 1], bands: [[1, 1], [], []] },
])('readers with $views views are each in one band', ({ views, bands }) => {
  const found = Object.values(usageBands(views.map((count) => ({ views: count }))));
  expect(found.map(({ users }) => users.map((user) => user.views))).toEqual(bands);
});

test('a room’s figures follow its posts and views, and only its owners get them', async () => {
  const { request, colleague, actor, store } = inProcess();
  const roomId = store.rooms.find(({ name }) => name === 'Ideas')?.id;
  const input = { roomId, date: thisMonth() };
  const figures = (): Promise<RoomAnalytics> => request('ada', DASHBOARD, { input });
  store.visits.length = 0;
  const before = await figures();

  colleague('ada').publishPost({ room: 'Ideas', title: 'Solar roof', text: '<p>Why not?</p>' });
  const id = store.posts.all().at(-1)?.id;
  const open = `{ getPost(postId: ${id}) { content { form } } }`;
  await request('jun', open);
  await request('jun', open);
  recordVisit({ ...actor('jun'), userAgent: 'iPhone' }, 'post', id);

  const after = await figures();
  expect(after.postsCount).toBe(before.postsCount + 1);
  expect(after.mostViewedPosts).toMatchObject([{ name: 'Solar roof', views: 2 }]);
  expect(after.pageViews.overall?.values[new Date().getUTCDate() - 1]).toBe(2);
  expect(after.pageViews.unique?.values.filter(Boolean)).toEqual([1]);
  expect(after.viewsByBrowser.overall.map(({ name }) => name)).toEqual(['Desktop', 'Smartphone']);
  expect(after.mapData).toMatchObject([{ deviations: 2 }]);
  const { appEmail } = after.userEngagementMethod;
  expect(appEmail[0]).toMatchObject({ alias: 'jun', views: 2 });
  expect(appEmail, 'the author').toContainEqual(
    expect.objectContaining({ alias: 'ada', views: 0 }),
  );

  const report = { input: { ...input, downloadEnum: 'popular_posts', email: 'a@b.example' } };
  await request('ada', MAIL, report);
  expect(store.mails.at(-1)?.csv).toContain('"Solar roof","2"');
  await expect(request('jun', DASHBOARD, { input })).rejects.toThrow();
  await expect(request('jun', MAIL, report)).rejects.toThrow();
});

test('the organisation’s figures are compiled first, and can be mailed', async () => {
  const { request, actor, store } = inProcess();
  store.visits.length = 0;
  recordVisit(actor('jun'), 'app');
  recordVisit({ ...actor('jun'), userAgent: 'Android 14; Mobile' }, 'app');
  recordVisit({ ...actor('bo'), userAgent: 'iPad' }, 'plugin', 1);
  const query = `{ getAppAnalytics(input: { type: week }) {
    status uniqueDesktopCounts { users desktopOnly } uniqueMobileCounts { users mobileOnly }
  } }`;
  expect(await request('ada', query)).toMatchObject({ status: 'running' });
  expect(await request('ada', query)).toEqual({
    status: 'available',
    uniqueDesktopCounts: { users: 1, desktopOnly: 0 },
    uniqueMobileCounts: { users: 2, mobileOnly: 1 },
  });

  await request(
    'ada',
    '{ getEngagementAnalyticsDashboardReport(input: { reportType: week, email: "a@b.example" }) }',
  );
  expect(store.mails.at(-1)?.csv).toContain(`"${store.plugins.get(1)?.label}","1"`);
});
