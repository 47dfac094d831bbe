/*
 * Takes a REST request from finding its route to sending its reply. handleREST reads the body,
 * gives the engine's interceptor the chance to fail the call, and only then identifies the caller
 * and runs the handler through resultOf. A handler returns either a Reply or plain data, which
 * becomes the body of a 200. Its refusals are translated by inTheirWords just before sending. A
 * result of true means that the request has been dealt with, even if its connection was merely
 * cut.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { GraphQLError } from 'graphql';
import { contextOf, keysOf } from '../context';
import type { Engine } from '../engine';
import { inLanguage } from '../phrases/refusals';
import { archiveRoutes } from './archives';
import { attachmentRoutes } from './attachments';
import { BodyTooLarge, readBody } from './body';
import { calendarRoutes } from './calendars';
import { chatRoutes } from './chat';
import { courseRoutes } from './courses';
import { dataSetRoutes } from './dataSets';
import { deviceRoutes } from './devices';
import { fileRoutes } from './files';
import { htmlFrameRoutes } from './htmlFrames';
import { miniAppRoutes } from './miniApps';
import { newcomerRoutes } from './newcomers';
import { passwordRoutes } from './passwords';
import { pluginLinkRoutes } from './pluginLinks';
import { roomImageRoutes } from './roomImages';
import { type Call, matches, type Route } from './route';
import { Reply, sendReply } from './send';
import { sessionRoutes } from './sessions';
import { settingsRoutes } from './settings';
import { signInRoutes } from './signIn';
import { singleSignOnRoutes } from './singleSignOn';
import { storeBadgeRoutes } from './storeBadges';
import { themeRoutes } from './theme';
import { uploadRoutes } from './uploads';
import { verifyEmailRoutes } from './verifyEmail';
import { videoRoutes } from './videos';

/** All REST routes. A new domain adds its routes here. */
const routes: Route[] = [
  ...settingsRoutes,
  ...signInRoutes,
  ...singleSignOnRoutes,
  ...sessionRoutes,
  ...passwordRoutes,
  ...newcomerRoutes,
  ...storeBadgeRoutes,
  ...deviceRoutes,
  ...verifyEmailRoutes,
  ...uploadRoutes,
  ...roomImageRoutes,
  ...dataSetRoutes,
  ...miniAppRoutes,
  ...attachmentRoutes,
  ...chatRoutes,
  ...themeRoutes,
  ...pluginLinkRoutes,
  ...archiveRoutes,
  ...calendarRoutes,
  ...courseRoutes,
  ...videoRoutes,
  ...htmlFrameRoutes,
  ...fileRoutes,
];

/** Like all refusals, in the member's language. */
function inTheirWords(reply: Reply, language: string | null | undefined) {
  // Object() turns null and undefined into an empty object, so a reply without a body can be
  // destructured too.
  const { error } = Object(reply.body);
  if (reply.status < 400 || typeof error !== 'string' || !language) return reply;
  // Other fields of the body are kept; only the wording of the error changes.
  const body = { ...Object(reply.body), error: inLanguage(error, language) };
  return new Reply(reply.status, body, reply.headers);
}

/** What a rule refuses becomes a reply. Any other error is one of the platform's own. */
async function resultOf({ handle }: Route, call: Call): Promise<unknown> {
  try {
    return await handle(call);
  } catch (error) {
    if (error instanceof GraphQLError) return new Reply(422, { error: error.message });
    // This rejects the promise of handleREST, so no reply is sent from here.
    throw error;
  }
}

/** Handles a REST request. Returns false if no route matches. */
export async function handleREST(
  engine: Engine,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<boolean> {
  const { method = 'GET' } = request;
  // The first match wins, so where two patterns fit the same URL, their order in the list decides.
  const route = routes.find((one) => matches(one, method, url));
  if (!route) return false;

  const body = await readBody(request, route.handle.isForMembers === true).catch((error) =>
    error instanceof BodyTooLarge
      ? new Reply(413, { error: 'The upload is too large' })
      : new Reply(400, { error: 'Malformed request body' }),
  );
  if (body instanceof Reply) {
    sendReply(response, body);
    return true;
  }
  // Runs before the handler, so a call that fails here has changed nothing through it. Where the
  // query and the body share a name, the interceptor sees the body's value.
  const failure = await engine.interceptor.intercept({
    operation: `${method} ${url.pathname}`,
    transport: 'rest',
    variables: { ...Object.fromEntries(url.searchParams), ...body.values },
    headers: request.headers,
  });
  // A network failure is imitated by closing the socket without any reply, so the client sees a
  // broken connection instead of a status.
  if (failure?.network) {
    request.socket.destroy();
    return true;
  }
  if (failure) {
    const { status = 500, message = 'Failed on request' } = failure;
    sendReply(response, new Reply(status, { error: message }));
    return true;
  }
  const caller = contextOf(engine, keysOf(request.headers));
  const result = await resultOf(route, {
    ...body,
    store: engine.store,
    publish: (topic, payload) => engine.events.publish(topic, payload),
    caller,
    params: { ...route.pattern.exec(url.pathname)?.groups },
    query: url.searchParams,
    headers: request.headers,
  });
  const reply = result instanceof Reply ? result : new Reply(200, result);
  sendReply(response, inTheirWords(reply, caller?.member.language));
  return true;
}
