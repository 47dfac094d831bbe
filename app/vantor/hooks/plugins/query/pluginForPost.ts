import { parseId } from 'app/vantor/hooks/shared/parseId';

/** Which posts a plugin applies to; all posts by default. */
export const PluginPostScope = {
  allPosts: 'allPosts',
  roomId: 'roomId',
  formId: 'formId',
} as const;

interface ScopedPlugin {
  typeSpecificProps?: unknown;
}

interface Scope {
  type?: string;
  roomId?: number | string;
  formId?: number | string;
}

export interface ScopedPost {
  roomId?: number | null;
  room?: { id: number } | null;
  form?: { id: number } | null;
}

function fits({ typeSpecificProps }: ScopedPlugin, { roomId, room, form }: ScopedPost) {
  const scope = (typeSpecificProps ?? {}) as Scope;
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
