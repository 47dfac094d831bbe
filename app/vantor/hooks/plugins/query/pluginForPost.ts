import { parseId } from 'app/vantor/hooks/shared/parseId';

/** Which posts a plugin applies to; all posts by default. */
export const PluginPostScope = {
  allPosts: 'allPosts',
  roomId: 'roomId',
  formId: 'formId',
} as const;
export type PluginPostScope = keyof typeof PluginPostScope;

interface ScopedPlugin {
  typeSpecificProps?: unknown;
}

/** The ids are stored as the administrator typed them. Only the one that `type` names counts. */
export interface PostScopeOptions {
  type?: string;
  roomId?: number | string;
  formId?: number | string;
}

export interface ScopedPost {
  roomId?: number | null;
  room?: { id: number } | null;
  form?: { id: number } | null;
}

const scopeOf = ({ typeSpecificProps }: ScopedPlugin) =>
  (typeSpecificProps ?? {}) as PostScopeOptions;

function fits(plugin: ScopedPlugin, { roomId, room, form }: ScopedPost) {
  const scope = scopeOf(plugin);
  switch (scope.type || PluginPostScope.allPosts) {
    case PluginPostScope.allPosts:
      return true;
    case PluginPostScope.roomId:
      return parseId(scope.roomId ?? '') === (roomId ?? room?.id);
    case PluginPostScope.formId:
      return parseId(scope.formId ?? '') === form?.id;
    default:
      return false;
  }
}

/** The first plugin whose scope matches the post. */
export const pluginForPost = <Plugin extends ScopedPlugin>(
  plugins: readonly Plugin[],
  post: ScopedPost,
) => plugins.find((plugin) => fits(plugin, post)) ?? null;

/** Whether the plugin chosen for a post applies. An id like "12abc" is chosen, but refused here. */
export function appliesToPost(chosen: ScopedPlugin | null, { room, form }: ScopedPost) {
  if (!chosen) return false;
  const { type, roomId = 0, formId = 0 } = scopeOf(chosen);
  if (type === PluginPostScope.roomId) return Number(roomId) === room?.id;
  if (type === PluginPostScope.formId) return Number(formId) === form?.id;
  return true;
}
