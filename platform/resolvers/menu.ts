/*
 * Serves the caller's menu and stores their favourites and open categories, then announces what
 * changed. Each change is written before its event is published, so a client that reloads on the
 * event gets the new state. Personal changes are addressed to the member, and rearranging the menu
 * to EVERYBODY. A subscription with one's own user id receives the personal events, and one with
 * another id receives those for EVERYBODY.
 */
import type { Context } from '../context';
import { found } from '../guards';
import { type Arrangement, arrangeMenu } from '../menu/arrangeMenu';
import { EVERYBODY, menuChanged } from '../menu/menuChanged';
import { menuOf } from '../menu/menuOf';
import { choicesOf } from '../store/choices';
import { live, type Resolvers } from './types';

/** Updates the member's favourite ids, which are stored in the order they were added. */
function setFavorites(context: Context, change: (ids: string[]) => string[]): string[] {
  const choices = choicesOf(context.store, context.member.id);
  choices.favorites = change(choices.favorites);
  menuChanged(context, [context.member.id]);
  return choices.favorites;
}

export const menu: Resolvers = {
  Query: {
    getMyMenu: (_, __, { store, member }) => menuOf(store, member),
  },

  Mutation: {
    addLinkToFavorites: (_, { id }, context) => {
      // The link must be in the caller's own menu. Removing has no such check, so a favourite can
      // still be dropped after its link has left the menu.
      found(menuOf(context.store, context.member).menuItems[id], 'Link');
      // A set keeps the first position of a duplicate: adding 'a' to ['a', 'b'] leaves the order
      // as it was.
      return setFavorites(context, (ids) => [...new Set([...ids, id])]);
    },
    removeLinkFromFavorites: (_, { id }, context) =>
      setFavorites(context, (ids) => ids.filter((one) => one !== id)),

    toggleCategoryOpenState: (_, { id, isOpen }, context) => {
      const { store, member } = context;
      // Checked before the write, so that the member's open states don't collect ids of unknown
      // categories.
      found(store.menu.groups.get(id), 'Category');
      choicesOf(store, member.id).openCategories.set(id, isOpen);
      menuChanged(context, [member.id]);
      return { id, isOpen };
    },

    updateMenuFromEdit: (_, { input }, context) => {
      arrangeMenu(context, input as Arrangement);
      menuChanged(context, [EVERYBODY]);
      return menuOf(context.store, context.member);
    },
  },

  Subscription: {
    menuUpdates: live(
      (event, { userId }, { member }) =>
        event.userId === (userId === member.id ? member.id : EVERYBODY),
    ),
  },
};
