/*
 * Answers one HTTP request with the JSON result of one GraphQL operation. The body is read first,
 * then the interceptor may put a failure in place of the answer, and only without one does the
 * operation run. Sessions are left to `runOperation`, apart from the refusal of a body that is too
 * large.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { contextOf, keysOf } from '../context';
import type { Engine } from '../engine';
import { badInput } from '../guards';
import { inLanguage } from '../phrases/refusals';
import { BodyTooLarge, readJSON } from '../rest/body';
import { sendJSON } from '../rest/send';
import { localeOf } from '../store/organisation';
import { MANAGED_PATH } from './managedProtocol';
import { errorResult, type Operation, runOperation } from './operation';

/** GraphQL over HTTP: one operation per POST. */
export async function handleGraphQL(
  engine: Engine,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  let operation: Partial<Operation> | undefined;
  try {
    operation = (await readJSON(request)) as typeof operation;
  } catch (error) {
    // Other read errors are left to the caller.
    if (!(error instanceof BodyTooLarge)) throw error;
    const { message, extensions } = badInput('This text is too long');
    // No operation has run that would translate the message, so the member's language is looked up
    // here, or null without a member.
    const { language = null } = contextOf(engine, keysOf(request.headers))?.member ?? {};
    const text = inLanguage(message, localeOf(engine.store, language));
    const refusal = errorResult(text, String(extensions.code), []);
    return sendJSON(response, refusal);
  }
  if (typeof operation?.query !== 'string') {
    return sendJSON(response, errorResult('A query is missing', 'BAD_REQUEST'), 400);
  }
  const { operationName, variables, query } = operation;
  const failure = await engine.interceptor.intercept({
    operation: operationName ?? '',
    transport: 'http',
    variables,
    headers: request.headers,
  });
  // The client sees a broken connection, not a response with an error in it.
  if (failure?.network) return void request.socket.destroy();
  if (failure) {
    const { message = 'Failed on request', code, path, status } = failure;
    return sendJSON(response, errorResult(message, code, path), status);
  }
  // Compares only the start, because the URL may carry a query string.
  const isManaged = request.url?.startsWith(MANAGED_PATH);
  const result = await runOperation(
    engine,
    { query, operationName, variables, isManaged },
    request.headers,
  );
  if (Symbol.asyncIterator in result) {
    return sendJSON(response, errorResult('Subscriptions need the socket', 'BAD_REQUEST'), 400);
  }
  sendJSON(response, result);
}
