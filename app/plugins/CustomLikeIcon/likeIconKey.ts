import type { PluginOptions } from 'app/vantor/hooks/plugins/query/PluginOptions';
import { parseId } from 'app/vantor/hooks/shared/parseId';

export const DEFAULT_LIKE_ICON = 'faHeart';

type Options = PluginOptions<'CustomLikeIcon'> | null | undefined;

/** The first plugin for this room wins, then the last one for all rooms. */
export function likeIconKey(plugins: Options[], roomId: number): string {
  const chosen =
    plugins.find((one) => one?.visibility === 'room' && parseId(one.roomId ?? 0) === roomId) ??
    plugins.filter((one) => one?.visibility === 'all').at(-1);
  return typeof chosen?.faIcon === 'string' ? chosen.faIcon : DEFAULT_LIKE_ICON;
}
