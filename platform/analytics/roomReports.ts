/*
 * Turns a room's computed figures into table rows, with one function for each report type. Each
 * function picks its part of the figures and puts a heading row before the data, mostly through
 * the helpers for days, devices and members. Nothing is calculated or read from the store here.
 * The Record type ties the table to the schema's report types, so a missing one doesn't compile.
 */
import type { RoomAnalyticsReportType } from '../generated/resolvers';
import { plainText } from '../plainText';
import type { RoomAnalytics, UserEntry } from './roomAnalytics';

type Rows = unknown[][];

/**
 * Categories and values are matched by index. A month without views has no series, which leaves
 * the heading row alone.
 */
const days = (heading: string, series?: { categories: string[]; values: number[] }): Rows => [
  ['Day', heading],
  ...(series?.categories.map((day, index) => [day, series.values[index]]) ?? []),
];

const devices = (heading: string, points: { name: string; y: number }[]): Rows => [
  ['Device', heading],
  ...points.map(({ name, y }) => [name, y]),
];

const members = (users: UserEntry[]): Rows => [
  ['Id', 'Name', 'Views'],
  ...users.map(({ id, displayName, views }) => [id, displayName, views]),
];

/** The CSV rows of each section of a room's figures. */
export const ROOM_REPORTS: Record<RoomAnalyticsReportType, (figures: RoomAnalytics) => Rows> = {
  loop_overview: ({ postsCount, commentsCount, attachmentsCount }) => [
    ['Posts', 'Comments', 'Attachments'],
    [postsCount, commentsCount, attachmentsCount],
  ],
  loop_page_views: ({ pageViews }) => days('Views', pageViews.overall),
  unique_user_loop_views: ({ pageViews }) => days('Members', pageViews.unique),
  mobile_desktop_page_view_breakdown: ({ viewsByBrowser }) =>
    devices('Views', viewsByBrowser.overall),
  unique_user_mobile_desktop_breakdown: ({ viewsByBrowser }) =>
    devices('Members', viewsByBrowser.unique),
  // The name is undefined if the post wasn't found, and becomes an empty cell.
  popular_posts: ({ mostViewedPosts }) => [
    ['Id', 'Title', 'Views'],
    ...mostViewedPosts.map(({ id, name, views }) => [id, plainText(name ?? ''), views]),
  ],
  // Here `deviations` is the number of views from the same coordinates.
  visitor_map_information: ({ mapData }) => [
    ['Latitude', 'Longitude', 'Views'],
    ...mapData.map(({ latitude, longitude, deviations }) => [latitude, longitude, deviations]),
  ],
  top_usage_users: ({ userPageViews }) => members(userPageViews.top.users),
  middle_usage_users: ({ userPageViews }) => members(userPageViews.middle.users),
  low_usage_users: ({ userPageViews }) => members(userPageViews.low.users),
  // Includes members who only wrote something, with 0 views.
  users_engaged_through_app_email: ({ userEngagementMethod }) =>
    members(userEngagementMethod.appEmail),
  users_engaged_through_email_only: ({ userEngagementMethod }) =>
    members(userEngagementMethod.email),
  users_not_engaged: ({ userEngagementMethod }) => members(userEngagementMethod.notEngaged),
};
