import type { Context } from '../context';
import { found, requireSuperAdministrator } from '../guards';
import { type Arrangement, arrangeMenu } from '../menu/arrangeMenu';
import { EVERYBODY, menuChanged } from '../menu/menuChanged';
import { menuOf } from '../menu/menuOf';
import { choicesOf } from '../store/choices';
import { live, type Resolvers } from './types';

interface ItemArgs {
  id: string;
}

/** Updates the member's favourite ids, which are stored in the order they were added. */
function setFavorites(context: Context, change: (ids: string[]) => string[]): string[] {
  const choices = choicesOf(context.store, context.member.id);
  choices.favorites = change(choices.favorites);
  menuChanged(context, [context.member.id]);
  return choices.favorites;
}

export const menu: Resolvers = {
  Query: {
    getMyMenu: (_: unknown, __: object, { store, member }: Context) => menuOf(store, member),
  },

  Mutation: {
    addLinkToFavorites: (_: unknown, { id }: ItemArgs, context: Context) => {
      found(menuOf(context.store, context.member).menuItems[id], 'Link');
      return setFavorites(context, (ids) => [...new Set([...ids, id])]);
    },
    removeLinkFromFavorites: (_: unknown, { id }: ItemArgs, context: Context) =>
      setFavorites(context, (ids) => ids.filter((one) => one !== id)),

    toggleCategoryOpenState: (
      _: unknown,
      { id, isOpen }: ItemArgs & { isOpen: boolean },
      context: Context,
    ) => {
      const { store, member } = context;
      found(store.menu.groups.get(id), 'Category');
      choicesOf(store, member.id).openCategories.set(id, isOpen);
      menuChanged(context, [member.id]);
      return { id, isOpen };
    },

    updateMenuFromEdit: (_: unknown, { input }: { input: Arrangement }, context: Context) => {
      requireSuperAdministrator(context);
      arrangeMenu(context, input);
      menuChanged(context, [EVERYBODY]);
      return menuOf(context.store, context.member);
    },
  },

  Subscription: {
    menuUpdates: live<{ userId: number }, { userId?: number | null }>(
      (event, { userId }, { member }) =>
        event.userId === (userId === member.id ? member.id : EVERYBODY),
    ),
  },
};
