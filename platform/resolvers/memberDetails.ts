/*
 * Builds a table of members with their activity and how they can be reached, shown page by page or
 * mailed as a CSV file. tableOf selects the members and detailsOf makes each row, so both outputs
 * show the same values. HEADINGS sets the file's columns and their order.
 */
import type { Context } from '../context';
import { mailReport } from '../mail';
import { pageOf } from '../paging';
import { membersByName } from '../search/byName';
import { choicesOf } from '../store/choices';
import { joinedEmails, type Member, notifiableEmail } from '../store/members';
import type { Resolvers } from './types';

/** As in "2025-03-14 09:26", in UTC. */
const formatted = (seconds?: number) =>
  seconds ? new Date(seconds * 1000).toISOString().slice(0, 16).replace('T', ' ') : null;

const yesOrNo = (value: boolean) => (value ? 'Yes' : 'No');

/** What one of the two columns shows for a member who can be reached in these ways. */
const reachBy = (channel: 'Email' | 'Push', reach: Record<'Email' | 'Push', boolean>) => {
  // With both channels available each column says "Both"; with email alone the columns say "Email"
  // and "No".
  if (!reach[channel]) return 'No';
  return reach.Email && reach.Push ? 'Both' : channel;
};

function detailsOf({ store, member: viewer }: Context, withMobile: Set<number>, member: Member) {
  const { id, displayName } = member;
  const { notified } = choicesOf(store, id);
  // May be missing. The last activity is the later of the recorded one and the current online
  // start; if neither exists the result is 0, which formatted turns into null.
  const activity = store.sessions.activity.get(id);
  const hasMobile = withMobile.has(id);
  // Being reachable takes both the member's consent and a means: a usable email address, or a
  // registered device for push. So canGetPush can be "No" while pushOff is "No" too, when there is
  // no device.
  const reach = {
    Email: notified.email && notifiableEmail(store, member) !== undefined,
    Push: notified.push && hasMobile,
  };
  return {
    id,
    name: displayName,
    email: joinedEmails(viewer, member),
    firstLoginTimestamp: formatted(activity?.first),
    lastActivityTimestamp: formatted(Math.max(activity?.last ?? 0, store.onlineSince.get(id) ?? 0)),
    canGetEmail: reachBy('Email', reach),
    canGetPush: reachBy('Push', reach),
    hasMobile: yesOrNo(hasMobile),
    pushOff: yesOrNo(!notified.push),
  };
}

function tableOf(context: Context, search?: string | null) {
  const { store, member } = context;
  // Collected once for the whole table, so that the devices aren't searched again for every
  // member.
  const withMobile = new Set([...store.devices.values()].map(({ memberId }) => memberId));
  return membersByName(store.members.all(), member, search).map((one) =>
    detailsOf(context, withMobile, one),
  );
}

/**
 * Derived from the rows, so a field added to detailsOf won't compile until HEADINGS names it.
 */
type Details = ReturnType<typeof detailsOf>;

/** The CSV file's columns. */
const HEADINGS: Record<keyof Details, string> = {
  id: 'Id',
  name: 'Name',
  email: 'Email',
  firstLoginTimestamp: 'First login',
  lastActivityTimestamp: 'Last activity',
  canGetEmail: 'Can get email',
  canGetPush: 'Can get push',
  hasMobile: 'Has mobile',
  pushOff: 'Push off',
};

/**
 * Has the same order as Object.values(HEADINGS), which keeps cells under their headings.
 */
const COLUMNS = Object.keys(HEADINGS) as (keyof Details)[];

export const memberDetails: Resolvers = {
  Query: {
    getAppMemberDetails: (_, { input }, context) => {
      // The whole table is built before paging, so totalMembers counts all matches, not just this
      // page.
      const table = tableOf(context, input.searchValue);
      const { rows, cursor } = pageOf(table, { cursor: input.cursor, pageSize: input.take });
      return { memberDetails: rows, cursor, totalMembers: table.length };
    },

    getAppMemberDetailsCSV: (_, { email }, context) => {
      // The file covers members without a search filter, and missing times become empty cells.
      const rows = tableOf(context).map((row) => COLUMNS.map((column) => row[column] ?? ''));
      return mailReport(context, email, 'Member details', [Object.values(HEADINGS), ...rows]);
    },
  },
};
