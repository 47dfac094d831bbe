/*
 * Builds each member's personal list of home feed links from what administrators offer in a plugin
 * and what the member has chosen. Choices are kept per member and plugin id. Locked links are
 * added when the list is read, not when it is saved, so a link locked later shows up too.
 */
import type { Context } from '../context';
import { found } from '../guards';
import { choicesOf } from '../store/choices';
import type { Member } from '../store/members';
import { isOffered, type Plugin } from '../store/plugins';
import type { Resolvers } from './types';

/** A menu link that administrators have configured in the plugin. */
interface OfferedLink {
  t: 'link' | 'room';
  /**
   * Numbers become text in appsOf, because chosen ids are compared as strings.
   */
  id: number | string;
  /** Members can't remove it. Defaults to true. */
  adminLocked?: boolean;
}

const isAppsPlugin = (plugin: Plugin, member: Member) =>
  plugin.type === 'HomeFeedApps' && isOffered(plugin, member);

/** The member's links in their own order, preceded by any locked links missing from that list. */
function appsOf({ store, member }: Context, { id, type, label, options }: Plugin) {
  const offered = Array.isArray(options) ? (options as OfferedLink[]).filter(Boolean) : [];
  // Room 5 gets the key "l5"; other links keep their id as text.
  const locked = new Map(
    offered.map((link) => [
      link.t === 'room' ? `l${link.id}` : String(link.id),
      link.adminLocked !== false,
    ]),
  );
  // Without a saved choice, all offered links appear in the administrators' order. A saved empty
  // list is respected and leaves just the locked ones.
  const chosen = choicesOf(store, member.id).appLinks.get(id) ?? [...locked.keys()];
  // If "l5" is locked and the member chose only "a", the result is "l5", "a".
  const missing = [...locked].flatMap(([linkId, isLocked]) =>
    isLocked && !chosen.includes(linkId) ? [linkId] : [],
  );
  const links = [...missing, ...chosen].map((linkId) => ({
    t: 'link',
    id: linkId,
    locked: locked.get(linkId) ?? false,
  }));
  return { id, type, label, typeSpecificProps: links };
}

export const homefeedApps: Resolvers = {
  Query: {
    getPersonalHomefeedApps: (_, __, context) =>
      context.store.plugins
        .filter((plugin) => isAppsPlugin(plugin, context.member))
        .map((plugin) => appsOf(context, plugin)),
  },
  Mutation: {
    updatePersonalHomefeedApps: (_, { input }, context) => {
      const { store, member } = context;
      const stored = store.plugins.get(input.pluginId);
      // A plugin that isn't offered to this member fails like an unknown one.
      const plugin = found(stored && isAppsPlugin(stored, member) ? stored : undefined, 'Plugin');
      // Repeated ids keep their first position.
      choicesOf(store, member.id).appLinks.set(plugin.id, [...new Set(input.linkIds)]);
      return appsOf(context, plugin);
    },
  },
};
