import type { PluginOptions } from 'app/vantor/hooks/plugins/query/PluginOptions';

export const WhoViewedScope = { all: 'all', roomId: 'roomId' } as const;

/** Whether the download is offered on the posts of this room. */
export function coversRoom(options: PluginOptions<'WhoViewedDownloader'>, roomId?: number) {
  const scope = options.showOnPost ?? WhoViewedScope.all;
  if (scope === WhoViewedScope.roomId) return Number(options.roomId ?? 0) === roomId;
  return scope === WhoViewedScope.all;
}
