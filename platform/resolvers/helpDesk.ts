/*
 * Computes a room's help desk dashboard on request and stores which extra fields it shows. The
 * tickets are gathered once, limited to those the viewer may see, then split into open and closed;
 * every count is taken from one of these three lists. Rows are counted with matchesTicketQuery,
 * and rows for open tickets also carry a link with the same condition. Seeing the room is enough
 * to read the dashboard, but choosing fields goes through administeredRoom.
 */
import type { Context } from '../context';
import { failure } from '../guards';
import { commentsOn } from '../posts/comments';
import { CLOSED, typeOf } from '../posts/status';
import { fieldParam, isClosed, matchesTicketQuery, ticketAssignees } from '../posts/tickets';
import { administeredRoom, visibleRoom } from '../rooms/roomAccess';
import { foldersOf } from '../rooms/roomDetails';
import type { Store } from '../store';
import { fieldChoices } from '../store/forms';
import { isCurrent, maySeePost, type Post } from '../store/posts';
import type { Room } from '../store/rooms';
import type { Resolvers } from './types';

/**
 * Several folders can bring fields of the same name, so the result may hold duplicates. A folder
 * without a known form adds nothing.
 */
const dropdownsOf = (store: Store, room: Room) =>
  foldersOf(store, room)
    .flatMap(({ formId }) => store.forms.get(formId)?.fields ?? [])
    .filter(({ type }) => type === 'dropdown');

/** The mean time from opening a ticket to `endOf`, over the tickets that have one. */
function averageSeconds(tickets: Post[], endOf: (ticket: Post) => number | undefined) {
  // Tickets without an end are left out, not counted as zero. An end before the opening counts as
  // 0: spans of 300 and -50 average 150.
  const spans = tickets.flatMap((ticket) => {
    const end = endOf(ticket);
    return end === undefined ? [] : [Math.max(0, end - ticket.createdTimestamp)];
  });
  // Dividing by at least 1 makes the average of no tickets 0 instead of NaN.
  return Math.round(spans.reduce((sum, span) => sum + span, 0) / (spans.length || 1));
}

/** When someone other than its author first commented. */
function firstResponseTo(store: Store, ticket: Post) {
  const times = commentsOn(store, ticket)
    .filter(({ authorId }) => authorId !== ticket.authorId)
    .map(({ createdTimestamp }) => createdTimestamp);
  // Math.min of nothing is Infinity, so a ticket without a response must give undefined to be left
  // out of the average.
  return times.length ? Math.min(...times) : undefined;
}

/** Fields and categories count open tickets; each such row links to the list of them. */
function helpDeskDashboard(context: Context, room: Room, daysBack: number) {
  const { store, member } = context;
  const tickets = store.posts.filter(
    (post) =>
      post.roomId === room.id &&
      // Archiving a closed ticket doesn't take it out of the history.
      (isCurrent(post) || (post.archived && isClosed(post))) &&
      typeOf(store, post) === 'help_desk' &&
      maySeePost(store, post, member) &&
      matchesTicketQuery(context, post, { days_back: String(daysBack) }),
  );
  // row recognises this very array by identity, so pass it on as it is: a copy would lose the
  // links.
  const open = tickets.filter((ticket) => !isClosed(ticket));
  const closed = tickets.filter(isClosed);

  // Counts the posts that match one condition and, for open tickets, puts that condition in the
  // link. Category 7 in room 13 gives
  // /rooms/13?type=help_desk&page=helpdesk&folder=allOpenTickets&category=7. Count and link share
  // the query so that the number equals the length of the list.
  const row = (posts: Post[], key: string, id: string | number, name: string) => {
    const query = { [key]: String(id) };
    const count = posts.filter((post) => matchesTicketQuery(context, post, query)).length;
    const list = { type: 'help_desk', page: 'helpdesk', folder: 'allOpenTickets', ...query };
    const href = `/rooms/${room.id}?${new URLSearchParams(list)}`;
    return { id, name, count, ...(posts === open && { href }) };
  };
  // Only the first dropdown of that name supplies the choices. Empty values are skipped, and so is
  // the closed status, which no open ticket can have. An unknown name gives an empty list.
  const fieldMap = (name: string) =>
    dropdownsOf(store, room)
      .filter((field) => field.name === name)
      .slice(0, 1)
      .flatMap(fieldChoices)
      .filter(({ value }) => value && !(name === 'ticket_status' && value === CLOSED))
      .map(({ value, label }) => row(open, fieldParam(name), value, label));
  // A ticket with two assignees counts in both rows, so the counts can add up to more than the
  // tickets. The largest count comes first, and equal counts go by name.
  const byAssignee = (posts: Post[]) =>
    [...new Set(posts.flatMap((post) => ticketAssignees(context, post)))]
      .map(({ id, displayName }) => row(posts, 'assignee', id, displayName))
      .sort((a, b) => b.count - a.count || a.name.localeCompare(b.name));

  return {
    summary: Object.entries({
      openTickets: open.length,
      closedTickets: closed.length,
      averageFirstResponse: averageSeconds(tickets, (ticket) => firstResponseTo(store, ticket)),
      averageCloseTime: averageSeconds(closed, ({ closedTimestamp }) => closedTimestamp),
    }).map(([id, count]) => ({ id, count })),
    status: fieldMap('ticket_status'),
    urgency: fieldMap('urgency'),
    category: foldersOf(store, room)
      .filter(({ formId }) => store.forms.get(formId)?.type === 'help_desk')
      .map(({ id, name }) => row(open, 'category', id, name)),
    assignees: {
      assigned: byAssignee(tickets),
      open: byAssignee(open),
      closed: byAssignee(closed),
    },
    customMaps: room.helpDeskFields?.map((fieldName) => ({
      fieldName,
      fieldMap: fieldMap(fieldName),
    })),
  };
}

export const helpDesk: Resolvers = {
  Query: {
    getHelpDeskDashboard: (_, { input: { roomId, daysBack } }, context) =>
      helpDeskDashboard(context, visibleRoom(context, roomId), daysBack),
  },

  Mutation: {
    setCustomHelpDeskDashboardFields: (_, { input }, context) => {
      const room = administeredRoom(context, input.roomId);
      // Checked against the same fields that fieldMap reads, so a saved name had a dropdown behind
      // it when it was chosen.
      const known = dropdownsOf(context.store, room).map(({ name }) => name);
      const names = [...new Set(input.customHelpDeskDashboardFields)];
      // All names are checked before anything is saved; one unknown name leaves the room's earlier
      // choice in place.
      const unknown = names.find((name) => !known.includes(name));
      if (unknown !== undefined)
        throw failure(`There is no dropdown field ${unknown}`, 'BAD_USER_INPUT');
      room.helpDeskFields = names;
      return true;
    },
  },
};
