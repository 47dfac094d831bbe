import type { Context } from '../context';
import { mailReport } from '../mail';
import { pageOf } from '../paging';
import { membersByName } from '../search/byName';
import type { Store } from '../store';
import { choicesOf } from '../store/choices';
import { joinedEmails, type Member } from '../store/members';
import type { Resolvers } from './types';

/** As in "2025-03-14 09:26", in UTC. */
const formatted = (seconds?: number) =>
  seconds ? new Date(seconds * 1000).toISOString().slice(0, 16).replace('T', ' ') : null;

function detailsOf(store: Store, member: Member) {
  const { id, displayName, emails } = member;
  const { notified } = choicesOf(store, id);
  const activity = store.sessions.activity.get(id);
  const hasMobile = [...store.devices.values()].some(({ memberId }) => memberId === id);
  return {
    id,
    name: displayName,
    email: joinedEmails(member),
    firstLoginTimestamp: formatted(activity?.first),
    lastActivityTimestamp: formatted(Math.max(activity?.last ?? 0, store.onlineSince.get(id) ?? 0)),
    canGetEmail: notified.email && emails.some(({ valid }) => valid),
    canGetPush: notified.push && hasMobile,
    hasMobile,
    pushOff: !notified.push,
  };
}

const tableOf = ({ store, member }: Context, search?: string | null) =>
  membersByName(store.members.all(), member, search).map((one) => detailsOf(store, one));

/** In the order of the fields of `detailsOf`. */
const HEADINGS = [
  'Id',
  'Name',
  'Email',
  'First login',
  'Last activity',
  'Can get email',
  'Can get push',
  'Has mobile',
  'Push off',
];

export const memberDetails: Resolvers = {
  Query: {
    getAppMemberDetails: (_, { input }, context) => {
      const table = tableOf(context, input.searchValue);
      const { rows, cursor } = pageOf(table, { cursor: input.cursor, pageSize: input.take });
      return { memberDetails: rows, cursor, totalMembers: table.length };
    },

    getAppMemberDetailsCSV: (_, { email }, context) => {
      const rows = tableOf(context).map((row) => Object.values(row).map((cell) => cell ?? ''));
      return mailReport(context, email, 'Member details', [HEADINGS, ...rows]);
    },
  },
};
