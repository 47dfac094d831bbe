/*
 * Manages the email addresses of an account, for its owner or an administrator. Most mutations use
 * `addressed`, which checks access to the account before it looks for the address, and then change
 * the address object held by the owner. An address must be verified before it can become primary
 * or be shown in the profile. Confirming an address by its id takes a separate path, for
 * administrators.
 */
import type { Context } from '../context';
import { badInput, forbidden, found } from '../guards';
import { requireMailAllowance } from '../mail';
import { spendLinks } from '../mailedLinks';
import { administeredAccount, ownOrAdministeredAccount } from '../members/accountAccess';
import { addEmail, emailOf, mailVerificationLink, verifyEmail } from '../members/emails';
import { type Email, isTeamAdministrator } from '../store/members';
import type { Resolvers } from './types';

/**
 * In this order, a caller without access learns nothing about which addresses the account has.
 */
function addressed(context: Context, input: { userId: number; email: string }) {
  const owner = ownOrAdministeredAccount(context, input.userId);
  return { owner, email: found(emailOf(owner, input.email), 'Address') };
}

function requireVerified({ valid }: Email) {
  if (!valid) throw badInput('Verify the address first');
}

export const emails: Resolvers = {
  Mutation: {
    addNewEmail: (_, { input }, context) => {
      const owner = ownOrAdministeredAccount(context, input.userId);
      // Checked before the address is added, so a refused request leaves the account unchanged.
      requireMailAllowance(context, [input.email]);
      addEmail(context.store, owner, input.email);
      return owner;
    },

    deleteEmail: (_, { input }, context) => {
      const { owner, email } = addressed(context, input);
      // Another address has to be made primary first, so the account keeps one.
      if (email.primary) throw badInput('The primary address cannot be removed');
      owner.emails = owner.emails.filter((one) => one !== email);
      // Verification links already mailed to this address are spent along with it.
      spendLinks(context.store, { purpose: 'verifyEmail', memberId: owner.id, to: email.address });
      return owner;
    },

    makeEmailPrimary: (_, { input }, context) => {
      const { owner, email } = addressed(context, input);
      requireVerified(email);
      // One pass sets the new primary address and clears the old one, so exactly one remains.
      for (const one of owner.emails) one.primary = one === email;
      return owner;
    },

    setShowEmailInProfile: (_, { input }, context) => {
      const { owner, email } = addressed(context, input);
      requireVerified(email);
      email.showInProfile = true;
      return owner;
    },

    // Hiding needs no verification, unlike showing.
    setHideEmailInProfile: (_, { input }, context) => {
      const { owner, email } = addressed(context, input);
      email.showInProfile = false;
      return owner;
    },

    sendEmailVerifyEmail: (_, { input }, context) => {
      const { owner, email } = addressed(context, input);
      // False tells that no mail was needed. This comes before the allowance check, so a verified
      // address does not count against it.
      if (email.valid) return false;
      requireMailAllowance(context, [email.address]);
      mailVerificationLink(context.store, owner, email);
      return true;
    },

    validateUserEmailAddress: (_, { emailId }, context) => {
      const { store, member } = context;
      // Otherwise anybody could claim any address, and the invitations sent to it.
      if (!isTeamAdministrator(member)) {
        throw forbidden('Only an administrator can do this. Please follow the link in the email.');
      }
      const isWanted = ({ id }: Email) => id === emailId;
      // The request has no user id, so the holder is found by searching all members, and access to
      // that account is checked afterwards.
      const holder = store.members.find((one) => one.emails.some(isWanted));
      const owner = administeredAccount(context, found(holder, 'Address').id);
      // A false result means that the address is taken, which is reported as an error.
      if (!verifyEmail(store, owner, found(owner.emails.find(isWanted), 'Address'))) {
        throw badInput('That address is already in use');
      }
      return true;
    },
  },
};
