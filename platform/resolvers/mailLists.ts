/*
 * Manages two separate lists: blacklist entries, which are records of their own, and suppressed
 * emails, kept as a collection of email ids. suppressedIn joins those ids with the members'
 * addresses for display.
 */
import { badInput, found } from '../guards';
import { isEmailAddress } from '../mail';
import type { Store } from '../store';
import type { Resolvers } from './types';

/**
 * Goes through the members, so an id that belongs to no member's email isn't listed.
 */
const suppressedIn = ({ members, suppressedEmails }: Store) =>
  members
    .all()
    .flatMap(({ id: userId, emails }) =>
      emails
        .filter(({ id }) => suppressedEmails.has(id))
        .map(({ id: emailId, address: email }) => ({ emailId, email, userId })),
    );

export const mailLists: Resolvers = {
  Query: {
    getBlacklist: (_, __, { store }) => store.blacklist.all(),
    getSuppressionEmailList: (_, __, { store }) => suppressedIn(store),
  },

  Mutation: {
    addToBlacklist(_, { text }, { store }) {
      const type = isEmailAddress(text) ? 'email' : 'domain';
      if (type === 'domain' && !isEmailAddress(`anybody${text}`)) {
        throw badInput('Neither an email address nor a domain');
      }
      return store.blacklist.add({ text, type, deleted: false });
    },

    // The entry is marked as deleted and returned, not taken out of the store.
    removeFromBlacklist: (_, { id }, { store }) =>
      Object.assign(found(store.blacklist.get(id), 'Entry'), { deleted: true }),

    deleteSuppressionEmailList(_, { input: { emailId } }, { store }) {
      store.suppressedEmails.delete(emailId);
      return suppressedIn(store);
    },
  },
};
