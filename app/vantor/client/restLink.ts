import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { getAuthHeaders, getMainDomain } from 'app/_helpers/auth/utils';
import { type FieldNode, Kind, type SelectionNode, valueFromASTUntyped } from 'graphql';
import { from } from 'rxjs';
import { type RestEndpoint, restEndpoints } from './endpoints';
import { checkFor200ErrorResponse } from './errorHandling';

const MARK = 'rest';

const valueAt = (body: unknown, path: string) =>
  path
    .split('.')
    .reduce<unknown>((value, name) => (value as Record<string, unknown> | null)?.[name], body);

const readBody =
  ({ responseDataPath }: RestEndpoint) =>
  async (response: Response) => {
    const res: unknown = await response.json();
    checkFor200ErrorResponse({ res });
    return valueAt(res, responseDataPath) ?? res;
  };

/** Belong to the server that was known when the page was loaded. */
export const endpoints = Object.fromEntries(
  Object.entries<RestEndpoint>(restEndpoints).map(([name, endpoint]) => [
    name,
    {
      uri: getMainDomain() + endpoint.basePath,
      responseTransformer: endpoint.responseTransformer ?? readBody(endpoint),
    },
  ]),
);

export const customFetch = (address: string, options: RequestInit = {}) =>
  fetch(address, { ...options, headers: { ...options.headers, ...getAuthHeaders() } });

const markOf = (field: FieldNode) => field.directives?.find(({ name }) => name.value === MARK);

const isMarked = (selection: SelectionNode): selection is FieldNode =>
  selection.kind === Kind.FIELD && markOf(selection) !== undefined;

async function fetchField(field: FieldNode, variables: Record<string, unknown>) {
  const settings = Object.fromEntries(
    markOf(field)?.arguments?.map(({ name, value }) => [
      name.value,
      valueFromASTUntyped(value, variables),
    ]) ?? [],
  );
  const endpoint = endpoints[String(settings.endpoint ?? 'base')];
  if (!endpoint) throw new Error(`There is no REST endpoint "${settings.endpoint}"`);
  const response = await customFetch(`${endpoint.uri}${settings.path}`);
  return [(field.alias ?? field.name).value, await endpoint.responseTransformer(response)];
}

/**
 * Answers queries whose fields say where the REST interface has them, as in
 * `rooms @rest(path: "/rooms.json")`. Everything else goes on along the chain.
 */
export const restLink = new ApolloLink((operation, forward) => {
  const { selections } = getMainDefinition(operation.query).selectionSet;
  if (!selections.every(isMarked)) return forward(operation);
  const fields = selections.map((field) => fetchField(field, operation.variables));
  return from(Promise.all(fields).then((entries) => ({ data: Object.fromEntries(entries) })));
});
