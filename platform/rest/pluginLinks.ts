import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { route, signedIn } from './route';
import { Reply } from './send';

/** Pages of the organisation's other sites, kept here so that links work without a network. */
const outside = join(import.meta.dirname, '../outside');
const page = (name: string) => readFileSync(join(outside, name), 'utf8');
const PAGES: Record<string, [type: string, content: string]> = {
  'ferry.html': ['text/html; charset=utf-8', page('ferry.html')],
  'harvest.html': ['text/html; charset=utf-8', page('harvest.html')],
  'visitors.html': ['text/html; charset=utf-8', page('visitors.html')],
  'outside.css': ['text/css; charset=utf-8', page('outside.css')],
};

/** What links of the menu lead to, and the count of those who follow them. */
export const pluginLinkRoutes = [
  route(
    'PUT /pluginlink/:id/track.json',
    signedIn(({ params }, { store }) => {
      const plugin = store.plugins.get(Number(params.id));
      if (!plugin) return new Reply(404, { error: 'No such link' });
      plugin.views += 1;
      return {};
    }),
  ),

  // A site that signs members in by itself. An empty answer refuses: payslips are for employees.
  route('GET /outside/payslips.json', ({ caller }) => {
    if (!caller || caller.member.external) return {};
    return {
      url: 'https://payslips.tarn-thistle.example/session',
      post_params: { user: caller.member.username, ticket: randomUUID() },
    };
  }),

  route('GET /outside/:page', ({ params }) => {
    const [type = '', content] = PAGES[params.page ?? ''] ?? [];
    return content
      ? new Reply(200, content, { 'Content-Type': type })
      : new Reply(404, { error: 'No such page' });
  }),
];
