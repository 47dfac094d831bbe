/*
 * Answers requests for room and app analytics as data, as CSV text or by mail. Room requests pass
 * through administeredRoom before any figures are computed, and the CSV and mailed versions share
 * roomReport, so both contain the same rows. App requests are first turned into a period, and
 * store.compiledPeriods remembers between calls which periods were asked for.
 */
import { appAnalytics, engagementReport } from '../analytics/appAnalytics';
import { reportPeriod } from '../analytics/period';
import { roomAnalytics } from '../analytics/roomAnalytics';
import { ROOM_REPORTS } from '../analytics/roomReports';
import type { Context } from '../context';
import { csvOf } from '../csv';
import type { RoomAnalyticsReportInput } from '../generated/resolvers';
import { mailReport } from '../mail';
import { administeredRoom } from '../rooms/roomAccess';
import type { Resolvers } from './types';

function roomReport(context: Context, { roomId, date, downloadEnum }: RoomAnalyticsReportInput) {
  const room = administeredRoom(context, roomId);
  const rows = ROOM_REPORTS[downloadEnum](roomAnalytics(context, room, date));
  return { subject: `${room.name}, ${date}: ${downloadEnum}`, rows };
}

export const analytics: Resolvers = {
  Query: {
    getAnalyticsDashboard: (_, { input }, context) =>
      roomAnalytics(context, administeredRoom(context, input.roomId), input.date),

    getRoomAnalyticsReport: (_, { input }, context) => csvOf(roomReport(context, input).rows),

    getRoomAnalyticsReportEmail: (_, { input }, context) => {
      const { subject, rows } = roomReport(context, input);
      return mailReport(context, input.email, subject, rows);
    },

    getAppAnalytics: (_, { input }, context) => {
      const period = reportPeriod(input.type, input.fromDate, input.toDate);
      // The first request for a period just records its key and answers "running". The next one
      // with the same bounds finds the key and gets the figures, which are computed at that
      // moment. Requests of different types share a key when their start and end agree.
      const key = `${period.start}-${period.end}`;
      const { compiledPeriods } = context.store;
      if (compiledPeriods.has(key))
        return { status: 'available', ...appAnalytics(context, period) };
      compiledPeriods.add(key);
      return { status: 'running' };
    },

    getEngagementAnalyticsDashboardReport: (_, { input }, context) => {
      const period = reportPeriod(input.reportType, input.fromDate, input.toDate);
      const rows = engagementReport(appAnalytics(context, period));
      return mailReport(context, input.email, 'Engagement analytics', rows);
    },
  },
};
