/*
 * Manages newsletters that send digests of room posts, along with their jobs, previews and test
 * mails. Access rests on one rule: the caller must administer all rooms of a newsletter, and
 * without rooms an administrator is needed. Creating and updating validate the whole input before
 * touching the store. After a newsletter is created, updated, enabled or disabled, it is passed to
 * the scheduler, which must happen once the new values are stored.
 */
import type { Context } from '../context';
import type { CreateNewsletterInput, MutationResolvers } from '../generated/resolvers';
import { badInput, forbidden, found, requireAdministrator } from '../guards';
import { isEmailAddress, mailTo } from '../mail';
import { digestFor, digestForm, digestPosts, postsToSend } from '../newsletters/digest';
import { nextSending } from '../newsletters/nextSending';
import { schedule } from '../newsletters/sendNewsletters';
import { administeredRoom, visibleRoom } from '../rooms/roomAccess';
import type { Store } from '../store';
import { addressesShownTo, type Member } from '../store/members';
import type { Newsletter, NewsletterSettings } from '../store/newsletters';
import { administersRoom, isChat, type Room } from '../store/rooms';
import type { Resolvers } from './types';

/** Both members of a direct message own it, so it gives nobody the right to send mails. */
const mayMailTo = (room: Room, member: Member) => !isChat(room) && administersRoom(room, member);

/**
 * For an empty list the result is true, because every() has nothing to refuse. Callers that may
 * pass no rooms need their own rule for that case, as requireRooms has.
 */
const administersAll = ({ store, member }: Context, roomIds: number[]) =>
  store.rooms.pick(roomIds).every((room) => mayMailTo(room, member));

/** A newsletter belongs to those who administer all of its rooms. */
function requireRooms(context: Context, roomIds: number[]): void {
  // Without this line an empty list would pass both checks below, and anybody could change a
  // newsletter without rooms.
  if (!roomIds.length) requireAdministrator(context);
  // Called for its error alone. A room that the caller can't see is refused here, before the
  // answer about managing rooms could say anything about it.
  for (const id of roomIds) visibleRoom(context, id);
  if (!administersAll(context, roomIds)) {
    throw forbidden('Only those who manage all of its rooms may change a newsletter');
  }
}

function editableNewsletter(context: Context, newsletterId: number): Newsletter {
  const { newsletters, rooms } = context.store;
  const newsletter = found(newsletters.get(newsletterId), 'Newsletter');
  // Rooms that the store no longer returns don't count for access. If rooms 1 and 2 were chosen
  // and only 1 is left, managing room 1 is enough. If none is left, the list is empty and an
  // administrator is required.
  const existing = rooms.pick(newsletter.roomIds).map(({ id }) => id);
  requireRooms(context, existing);
  return newsletter;
}

/**
 * Checks the input and returns just the fields to store. A missing template becomes null, so an
 * update that omits it clears the stored one.
 */
function newsletterFrom(context: Context, input: CreateNewsletterInput) {
  const { roomIds, subjectText, htmlBodyDesignTemplate = null } = input;
  requireRooms(context, roomIds);
  // An administrator gets past requireRooms with an empty list, so this has to be refused
  // separately.
  if (!roomIds.length) throw badInput('A newsletter needs a room');
  if (!subjectText.trim()) throw badInput('A newsletter needs a subject');
  const settings = input.settings as NewsletterSettings;
  // The result is dropped. The call is made so that settings on which it throws are rejected
  // before they are stored.
  nextSending(settings, 0);
  return { roomIds, subjectText, htmlBodyDesignTemplate, settings };
}

/** Whoever has verified the address. */
const ownerOf = ({ members }: Store, to: string) =>
  members.find(
    ({ disabled, emails }) =>
      !disabled &&
      emails.some(({ address, valid }) => valid && address.toLowerCase() === to.toLowerCase()),
  );

/**
 * Builds both the enabling and the disabling mutation. A disabled newsletter stays in the store
 * with the status 'deleted', which is why it can be enabled again.
 */
const setStatus =
  (status: Newsletter['status']): MutationResolvers['enableNewsletter'] =>
  (_, { newsletterId }, context) => {
    const newsletter = Object.assign(editableNewsletter(context, newsletterId), { status });
    schedule(context.store, newsletter);
    return newsletter;
  };

export const newsletters: Resolvers = {
  Query: {
    getAllNewsletters: (_, __, { store }) => store.newsletters.all(),
    getRoomNewsletters: (_, { roomId }, context) => {
      const { id } = administeredRoom(context, roomId);
      // A newsletter for rooms 1 and 2 stays hidden from someone who administers only room 1, even
      // when they ask for room 1.
      return context.store.newsletters.filter(
        ({ roomIds }) => roomIds.includes(id) && administersAll(context, roomIds),
      );
    },
    getNewsletterJobs: (_, { newsletterId }, context) => {
      const { id } = editableNewsletter(context, newsletterId);
      // A job has its own list of rooms, which can differ from the newsletter's current one, so
      // access is checked per job as well. The latest scheduled time comes first.
      return context.store.newsletterJobs
        .filter((job) => job.newsletterId === id && administersAll(context, job.roomIds))
        .sort((a, b) => b.scheduledAt - a.scheduledAt);
    },
    getNewsletterPosts: (_, { input }, context) => {
      const { store, member } = context;
      const newsletter = editableNewsletter(context, input.newsletterId);
      return digestPosts(store, postsToSend(store, newsletter), member);
    },
  },

  Newsletter: {
    roomAssociated: ({ roomIds }, _, { store }) => store.rooms.pick(roomIds),
  },

  NewsletterJob: {
    emails: ({ emails }, _, { store, member }) => addressesShownTo(store, member, emails),
  },

  NewsletterPost: {
    // Passes the same post on, so that the form and attachment resolvers below can work from it.
    content: (post) => post,
    user: ({ authorId }, _, { store }) => found(store.members.get(authorId), 'Member'),
  },

  NewsletterPostContent: {
    form: (post, _, { store, member }) => digestForm(store, post, member),
    attachments: ({ attachmentIds }, _, { store }) => store.attachments.pick(attachmentIds),
  },

  Mutation: {
    createNewsletter: (_, { input }, context) => {
      const { store } = context;
      const newsletter = newsletterFrom(context, input);
      const created = store.newsletters.add({ ...newsletter, status: 'active', sentUpTo: 0 });
      schedule(store, created);
      return created;
    },
    updateNewsletter: (_, { input }, context) => {
      const newsletter = editableNewsletter(context, input.newsletterId);
      // Rights are checked twice: above for the current rooms, here for the new ones. The input is
      // validated before the assignment starts, so a refused update leaves the newsletter as it
      // was.
      Object.assign(newsletter, newsletterFrom(context, input));
      schedule(context.store, newsletter);
      return newsletter;
    },
    enableNewsletter: setStatus('active'),
    disableNewsletter: setStatus('deleted'),
    sendTestEmail: (_, { input }, context) => {
      const { store, member } = context;
      const { newsletterId, toEmail, subjectText: subject } = input;
      // Without a newsletter id this is a test of a draft, for which administering any one room
      // that isn't a chat is enough.
      const newsletter = newsletterId ? editableNewsletter(context, newsletterId) : undefined;
      if (!newsletter && !store.rooms.find((room) => mayMailTo(room, member)))
        throw forbidden('Room owners only');
      const to = toEmail.trim();
      if (!isEmailAddress(to)) return false;
      // A saved newsletter is rendered from its pending posts for the verified owner of the
      // address, if there is one. A draft is sent with the HTML from the input and without files.
      const { html, files } = newsletter
        ? digestFor(store, newsletter, postsToSend(store, newsletter), ownerOf(store, to))
        : { html: input.htmlBody ?? '', files: [] };
      return mailTo(context, to, { subject, values: {}, html, files });
    },
  },
};
