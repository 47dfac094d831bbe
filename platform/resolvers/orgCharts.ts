/*
 * Reads and edits the organisation chart, which is a single map from a member's id to their
 * manager's id. A member therefore has at most one manager, and direct reports are found by
 * searching the map in the other direction. Both mutations first check that the chart is editable.
 */
import type { Context } from '../context';
import { failure, forbidden, found, foundMember } from '../guards';
import { isUnder } from '../members/isUnder';
import { byDisplayName } from '../store/members';
import type { Resolvers } from './types';

function requireEditableChart({ store }: Context): void {
  // The settings can be null, and only the exact value true locks the chart. A missing or
  // different value leaves it editable.
  const charts = store.organisation.settings.org_charts_settings as { viewOnly?: unknown } | null;
  if (charts?.viewOnly === true) throw forbidden('The organisation chart is view-only');
}

export const orgCharts: Resolvers = {
  Query: {
    getUserOrgCharts: (_, { userId }, { store }) => foundMember(store, userId),
  },

  Mutation: {
    addUserToManagerInOrgCharts(_, { input: { userId, managerUserId } }, context) {
      requireEditableChart(context);
      const { store } = context;
      const report = foundMember(store, userId);
      const manager = found(store.members.get(managerUserId), 'Manager');
      // Refuses a link that would close a loop. If 4 reports to 1, then 1 can't report to 4. Must
      // run before the map is written.
      if (isUnder(store, manager.id, report.id)) {
        const message = `${report.displayName} is above ${manager.displayName} in the chart`;
        throw failure(message, 'BAD_USER_INPUT');
      }
      // Setting the key replaces a former manager, so no removal is needed first.
      store.reportsTo.set(userId, managerUserId);
      return true;
    },

    removeUserFromManagerInOrgCharts(_, { input: { userId, managerUserId } }, context) {
      requireEditableChart(context);
      const { reportsTo } = context.store;
      // Deletes the link only if it still points to the named manager. After 3 has moved from 1 to
      // 2, a late request to remove 3 from 1 changes nothing.
      if (reportsTo.get(userId) === managerUserId) reportsTo.delete(userId);
      return true;
    },
  },

  OrgChart: {
    // The list has one entry or none. Without a link the lookup gives undefined, which equals no
    // member's id.
    directManagerUsers: ({ id }, _, { store }) =>
      store.members.filter((one) => one.id === store.reportsTo.get(id)),
    directReportUsers: ({ id }, _, { store }) =>
      store.members.filter((one) => store.reportsTo.get(one.id) === id).sort(byDisplayName),
  },
};
