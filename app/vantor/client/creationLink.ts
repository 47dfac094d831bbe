import {
  type ApolloClient,
  ApolloLink,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { canonicalStringify, getMainDefinition } from '@apollo/client/utilities';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { Kind } from 'graphql';
import { catchError, defer, from, map, switchMap, tap } from 'rxjs';
import { wasAnswered } from './repeatLink';

interface Created {
  id: number;
}

interface Lookup<List, Variables extends OperationVariables> {
  /** Lists the records of this kind. */
  query: TypedDocumentNode<List, Variables>;
  variables: Variables;
  /** The records that look like the new one. */
  find: (list: List) => readonly Created[];
}

/**
 * The context of a creation that the server would carry out twice. If its answer is lost, the client
 * looks whether the record exists now, and only otherwise reports the failure.
 */
export const lookUp = <List, Variables extends OperationVariables>(
  lookup: Lookup<List, Variables>,
) => ({ lookup });

/** Servers store names without the spaces around them. */
export const isNamed =
  (wanted: string) =>
  ({ name }: { name: string }) =>
    name.trim() === wanted.trim();

/** By operation and variables: the ids that looked alike before a creation that got no answer. */
const unsettled = new Map<string, Set<number>>();
/** By root field: the ids of what this client has created. The cached lists may lack them. */
const created = new Map<string, Set<number>>();
onSessionChange(() => {
  unsettled.clear();
  created.clear();
});

function rootField({ query }: ApolloLink.Operation) {
  const [field] = getMainDefinition(query).selectionSet.selections;
  if (field?.kind !== Kind.FIELD) throw new Error('A creation needs a root field');
  return { name: field.name.value, isRecord: Boolean(field.selectionSet) };
}

export const creationLink = new ApolloLink((operation, forward) => {
  const lookup: Lookup<unknown, OperationVariables> | undefined = operation.getContext().lookup;
  if (!lookup) return forward(operation);
  const { query, variables, find } = lookup;
  const { client, operationName } = operation;
  const { name, isRecord } = rootField(operation);
  const key = operationName + canonicalStringify(operation.variables);
  const own = created.get(name) ?? new Set();
  created.set(name, own);

  const findAll = async (options: Partial<ApolloClient.QueryOptions>) => {
    const { data } = await client.query({ query, variables, ...options });
    return data ? find(data) : [];
  };
  /** The creation's response, if it was carried out: what the list knows of the record. */
  async function recover(known: Set<number>): Promise<ApolloLink.Result | undefined> {
    // The cache, or a request in flight, may predate the creation.
    const context = { isRepeatable: true, queryDeduplication: false };
    const alike = await findAll({ fetchPolicy: 'network-only', context });
    unsettled.delete(key);
    const record = alike.find(({ id }) => !known.has(id) && !own.has(id));
    return record && { data: { [name]: isRecord ? record : record.id } };
  }
  const create = (known: Set<number> | undefined) =>
    forward(operation).pipe(
      catchError((error) => {
        if (!known || wasAnswered(error)) throw error;
        unsettled.set(key, known);
        // Without an answer here either, the next press looks first.
        return from(recover(known).catch(() => undefined)).pipe(
          map((result) => {
            if (!result) throw error;
            return result;
          }),
        );
      }),
    );

  return defer(async () => {
    const interrupted = unsettled.get(key);
    if (interrupted) return { known: interrupted, result: await recover(interrupted) };
    // A member who may not list the records still creates them.
    const alike = await findAll({}).catch(() => undefined);
    return { known: alike && new Set(alike.map(({ id }) => id)), result: undefined };
  }).pipe(
    switchMap(({ known, result }) => (result ? [result] : create(known))),
    tap(({ data }) => {
      const record: Created | number | undefined = data?.[name];
      if (record) own.add(typeof record === 'number' ? record : record.id);
    }),
  );
});
