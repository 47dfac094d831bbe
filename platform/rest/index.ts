import type { IncomingMessage, ServerResponse } from 'node:http';
import { contextOf, keysOf } from '../context';
import type { Engine } from '../engine';
import { readBody } from './body';
import type { Route } from './route';
import { Reply, sendReply } from './send';
import { sessionRoutes } from './session';
import { settingsRoutes } from './settings';

const routes: Route[] = [...settingsRoutes, ...sessionRoutes];

/** Answers a REST call; false when the address belongs to no route. */
export async function answerREST(
  engine: Engine,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<boolean> {
  const { method = 'GET' } = request;
  const route = routes.find((one) => one.method === method && one.pattern.test(url.pathname));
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
    engine,
    store: engine.store,
    caller: contextOf(engine, keysOf(request.headers)),
    params: { ...route.pattern.exec(url.pathname)?.groups },
    query: url.searchParams,
  });
  sendReply(response, answer instanceof Reply ? answer : new Reply(200, answer));
  return true;
}
