/*
 * Changes a member's alias, name, custom fields, avatar and banner. Each mutation first gets the
 * member through `editableMember` and makes its checks before it assigns to the stored object, so
 * a refused request changes nothing. Name, custom field and avatar changes are reported to
 * `beforeWriting` ahead of the assignment, and a new name or avatar is passed on to the menus
 * after it.
 */
import { isDeepStrictEqual } from 'node:util';
import { badInput, editableMember, forbidden } from '../guards';
import { beforeWriting } from '../members/replacedValues';
import { nameOrPictureChanged } from '../menu/menuChanged';
import { profileChangesIn } from '../profileFields';
import type { Store } from '../store';
import { fileAt } from '../store/files';
import { isSupport, type Member, SUPPORT_ALIAS } from '../store/members';
import type { Resolvers } from './types';

/**
 * Allows letters and digits of any script. Zero characters match too, so an alias can be cleared.
 */
const ALIAS = /^[\p{L}\p{N}._-]{0,50}$/u;

function checkAlias(store: Store, owner: Member, alias: string): void {
  const wanted = alias.toLowerCase();
  // Refuses when the two answers differ: an ordinary member can't take the support alias in any
  // capitalisation, and the support account can't drop it.
  if ((wanted === SUPPORT_ALIAS) !== isSupport(owner)) {
    throw forbidden('The support alias cannot be given or taken away');
  }
  if (!ALIAS.test(alias)) {
    throw badInput('An alias has up to 50 letters, digits, dots, hyphens and underscores');
  }
  // An empty alias skips the search, so several members can go without one. Leaving out the owner
  // lets them change just the capitals of their own alias.
  if (alias && store.members.find((one) => one !== owner && one.alias.toLowerCase() === wanted)) {
    throw badInput('Another member has this alias');
  }
}

export const profileEditing: Resolvers = {
  Mutation: {
    updateUserAlias(_, { input: { userId, alias } }, context) {
      const owner = editableMember(context, userId);
      checkAlias(context.store, owner, alias);
      return Object.assign(owner, { alias });
    },

    updateUserProfile(_, { input }, context) {
      const owner = editableMember(context, input.userId);
      // An omitted name keeps the stored one, but a name of only spaces becomes empty and counts
      // as a change.
      const firstName = input.firstName?.trim() ?? owner.firstName;
      const lastName = input.lastName?.trim() ?? owner.lastName;
      const isRenamed = firstName !== owner.firstName || lastName !== owner.lastName;
      // Built anew only on a rename, so a display name that differs from the two parts survives
      // other edits. The outer trim handles an empty part: "" and "Star" give "Star".
      const displayName = isRenamed ? `${firstName} ${lastName}`.trim() : owner.displayName;
      if (!displayName) throw badInput('A member needs a name');
      const sent = profileChangesIn(context, owner, input.customFormFields);
      const customFormFields = { ...owner.customFormFields, ...sent };
      // Whoever sends a value back unchanged has not vouched for it.
      const changed = Object.keys(sent).filter(
        (name) => !isDeepStrictEqual(sent[name], owner.customFormFields[name]),
      );
      // Runs while `owner` still holds the old values and names only what differs. Sending a new
      // first name with the same last name reports `first_name` alone.
      beforeWriting(context.member, owner, [
        ...changed,
        ...(firstName === owner.firstName ? [] : ['first_name']),
        ...(lastName === owner.lastName ? [] : ['last_name']),
      ]);
      Object.assign(owner, { firstName, lastName, displayName, customFormFields });
      // Follows the assignment, so the member already has the new name when the menus are told.
      if (isRenamed) nameOrPictureChanged(context, owner.id);
      return owner;
    },

    updateUserBackgroundImage(_, { input: { userId, relativeUrl } }, context) {
      const owner = editableMember(context, userId);
      // Refuses a missing URL, one that leads to no stored file, and a file that isn't an image.
      if (!relativeUrl || !fileAt(context.store, relativeUrl)?.type.startsWith('image/')) {
        throw badInput('The banner must be an uploaded image');
      }
      return Object.assign(owner, { backgroundUrl: relativeUrl });
    },

    resetProfileAvatar(_, { userId }, context) {
      const owner = editableMember(context, userId);
      // Comes before the avatar is cleared, while the member still has the old one.
      beforeWriting(context.member, owner, ['user_avatar_src']);
      owner.avatarSrc = null;
      nameOrPictureChanged(context, userId);
      return owner;
    },

    resetProfileBanner: (_, { userId }, context) =>
      Object.assign(editableMember(context, userId), { backgroundUrl: null }),
  },
};
