import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { recordVisit } from '../analytics/recordVisit';
import { route, signedIn } from './route';
import { Reply } from './send';

/** Fake external sites, served locally so that the demo's links work offline. */
const outside = join(import.meta.dirname, '../outside');
const page = (name: string) => readFileSync(join(outside, name), 'utf8');
const PAGES: Record<string, [type: string, content: string]> = {
  'ferry.html': ['text/html; charset=utf-8', page('ferry.html')],
  'harvest.html': ['text/html; charset=utf-8', page('harvest.html')],
  'visitors.html': ['text/html; charset=utf-8', page('visitors.html')],
  'outside.css': ['text/css; charset=utf-8', page('outside.css')],
};

/** Click tracking for the menu's links, and the pages they point to. */
export const pluginLinkRoutes = [
  route(
    'PUT /pluginlink/:id/track.json',
    signedIn(({ params }, caller) => {
      const plugin = caller.store.plugins.get(Number(params.id));
      if (!plugin) return new Reply(404, { error: 'No such link' });
      recordVisit(caller, 'plugin', plugin.id);
      return {};
    }),
  ),

  /** The help desk that the support page frames. */
  route(
    'GET /support/tickets/new',
    () => new Reply(200, page('ticket.html'), { 'Content-Type': 'text/html; charset=utf-8' }),
  ),

  route('GET /outside/:page', ({ params }) => {
    const [type = '', content] = PAGES[params.page ?? ''] ?? [];
    return content
      ? new Reply(200, content, { 'Content-Type': type })
      : new Reply(404, { error: 'No such page' });
  }),
];
