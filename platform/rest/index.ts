import type { IncomingMessage, ServerResponse } from 'node:http';
import { contextOf, keysOf } from '../context';
import type { Engine } from '../engine';
import { archiveRoutes } from './archives';
import { readBody } from './body';
import { calendarRoutes } from './calendars';
import { deviceRoutes } from './devices';
import { fileRoutes } from './files';
import { filmRoutes } from './films';
import { htmlFrameRoutes } from './htmlFrames';
import { passwordRoutes } from './passwords';
import { pluginLinkRoutes } from './pluginLinks';
import { matches, type Route } from './route';
import { Reply, sendReply } from './send';
import { sessionRoutes } from './sessions';
import { settingsRoutes } from './settings';
import { signInRoutes } from './signIn';
import { singleSignOnRoutes } from './singleSignOn';
import { themeRoutes } from './theme';
import { uploadRoutes } from './uploads';

/** Every REST call that is answered; a new domain adds its routes here. */
const routes: Route[] = [
  ...settingsRoutes,
  ...signInRoutes,
  ...singleSignOnRoutes,
  ...sessionRoutes,
  ...passwordRoutes,
  ...deviceRoutes,
  ...uploadRoutes,
  ...themeRoutes,
  ...pluginLinkRoutes,
  ...archiveRoutes,
  ...calendarRoutes,
  ...filmRoutes,
  ...htmlFrameRoutes,
  ...fileRoutes,
];

/** Answers a REST call; false when the address belongs to no route. */
export async function answerREST(
  engine: Engine,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<boolean> {
  const { method = 'GET' } = request;
  const route = routes.find((one) => matches(one, method, url));
  if (!route) return false;

  const body = await readBody(request);
  const failure = await engine.switches.pass({
    operation: `${method} ${url.pathname}`,
    transport: 'rest',
    variables: { ...Object.fromEntries(url.searchParams), ...body.values },
    headers: request.headers,
  });
  if (failure?.network) {
    request.socket.destroy();
    return true;
  }
  if (failure) {
    const { status = 500, message = 'Failed on request' } = failure;
    sendReply(response, new Reply(status, { error: message }));
    return true;
  }
  const answer = await route.handle({
    ...body,
    store: engine.store,
    caller: contextOf(engine, keysOf(request.headers)),
    params: { ...route.pattern.exec(url.pathname)?.groups },
    query: url.searchParams,
    headers: request.headers,
  });
  sendReply(response, answer instanceof Reply ? answer : new Reply(200, answer));
  return true;
}
