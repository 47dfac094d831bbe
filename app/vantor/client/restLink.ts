/*
 * Answers GraphQL operations from REST endpoints, with one HTTP request per root field. The link
 * takes over only if each root field has the directive. Its arguments then choose the endpoint and
 * path, and the endpoint's transformer turns the response into the field's value. The values are
 * joined into one result, so a single failing field fails the whole operation.
 */
import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { getAuthHeaders, getMainDomain } from 'app/_helpers/auth/utils';
import { type FieldNode, Kind, type SelectionNode, valueFromASTUntyped } from 'graphql';
import { finalize, from } from 'rxjs';
import { type RestEndpoint, restEndpoints } from './endpoints';
import { checkFor200ErrorResponse } from './errorHandling';

const DIRECTIVE = 'rest';

const valueAt = (body: unknown, path: string) =>
  path
    .split('.')
    .reduce<unknown>((value, name) => (value as Record<string, unknown> | null)?.[name], body);

const readBody =
  ({ responseDataPath }: RestEndpoint) =>
  async (response: Response) => {
    const res: unknown = await response.json();
    checkFor200ErrorResponse({ res });
    // If the path leads to null or to nothing, the whole body is the value.
    return valueAt(res, responseDataPath) ?? res;
  };

/** Resolved once, against the main domain known at page load. */
const endpoints = Object.fromEntries(
  Object.entries<RestEndpoint>(restEndpoints).map(([name, endpoint]) => [
    name,
    {
      uri: getMainDomain() + endpoint.basePath,
      responseTransformer: endpoint.responseTransformer ?? readBody(endpoint),
    },
  ]),
);

/**
 * The session's headers are read anew for each request and come last, so they win over others of
 * the same name.
 */
const customFetch = (url: string, options: RequestInit = {}) =>
  fetch(url, { ...options, headers: { ...options.headers, ...getAuthHeaders() } });

const restDirectiveOf = (field: FieldNode) =>
  field.directives?.find(({ name }) => name.value === DIRECTIVE);

const isRestField = (selection: SelectionNode): selection is FieldNode =>
  selection.kind === Kind.FIELD && restDirectiveOf(selection) !== undefined;

async function fetchField(
  field: FieldNode,
  variables: Record<string, unknown>,
  signal: AbortSignal,
) {
  // Arguments may be variables: with `path: $path`, `settings.path` is the operation's value for
  // `path`.
  const settings = Object.fromEntries(
    restDirectiveOf(field)?.arguments?.map(({ name, value }) => [
      name.value,
      valueFromASTUntyped(value, variables),
    ]) ?? [],
  );
  const endpoint = endpoints[String(settings.endpoint ?? 'base')];
  if (!endpoint) throw new Error(`There is no REST endpoint "${settings.endpoint}"`);
  const response = await customFetch(`${endpoint.uri}${settings.path}`, { signal });
  if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
  // The key is the alias if there is one, as the result of a GraphQL query requires.
  return [(field.alias ?? field.name).value, await endpoint.responseTransformer(response)];
}

/**
 * Resolves queries whose fields all have a `@rest` directive, as in
 * `rooms @rest(path: "/rooms.json")`. Everything else is forwarded to the next link.
 */
export const restLink = new ApolloLink((operation, forward) => {
  const { selections } = getMainDefinition(operation.query).selectionSet;
  if (!selections.every(isRestField)) return forward(operation);
  const request = new AbortController();
  const fields = selections.map((field) => fetchField(field, operation.variables, request.signal));
  // One signal serves all the fields, so if one fails or the caller unsubscribes, the requests
  // still open are cancelled. After a success, the abort has no effect.
  return from(Promise.all(fields).then((entries) => ({ data: Object.fromEntries(entries) }))).pipe(
    finalize(() => request.abort()),
  );
});
