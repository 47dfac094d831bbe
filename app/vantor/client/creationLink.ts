import {
  type ApolloClient,
  ApolloLink,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { canonicalStringify, getMainDefinition } from '@apollo/client/utilities';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { Kind } from 'graphql';
import { firstValueFrom, from } from 'rxjs';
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
  /** What the creation returns, if that is neither the record nor its id. */
  respond?: (record: Created, list: List) => unknown;
}

/**
 * The context of a creation, or of another change that can't be sent again. If its answer is lost, the
 * client looks whether the record exists now, and only otherwise reports the failure.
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

interface Creation<Answer, List, Variables extends OperationVariables> {
  client: ApolloClient;
  lookup: Lookup<List, Variables>;
  /** Names the kind of record. */
  kind: string;
  /** The same whenever the same record is wanted. */
  key: string;
  send: () => Promise<Answer>;
  idOf: (answer: Answer) => number | undefined;
  /** The answer that got lost, made from what the list knows of the record. */
  answerFor: (record: Created, list: List) => Answer;
}

/** Sends a creation. If its answer is lost, or was the last time, it looks for the record first. */
export async function createOnce<Answer, List, Variables extends OperationVariables>(
  creation: Creation<Answer, List, Variables>,
): Promise<Answer> {
  const { client, kind, key, send, idOf, answerFor } = creation;
  const { query, variables, find } = creation.lookup;
  const own = created.get(kind) ?? new Set();
  created.set(kind, own);
  const hasSessionEnded = () => created.get(kind) !== own;

  const findAll = async (options: Partial<ApolloClient.QueryOptions<List>>) => {
    const { data: list } = await client.query<List>({ query, variables, ...options });
    return { list, alike: list ? find(list) : [] };
  };
  const findKnown = async () => new Set((await findAll({})).alike.map(({ id }) => id));
  async function recover(known: Set<number>) {
    // The cache, or a request in flight, may predate the creation.
    const context = { isRepeatable: true, queryDeduplication: false };
    const { list, alike } = await findAll({ fetchPolicy: 'network-only', context });
    unsettled.delete(key);
    const record = alike.find(({ id }) => !known.has(id) && !own.has(id));
    return record && list && answerFor(record, list);
  }

  const interrupted = unsettled.get(key);
  const earlier = interrupted && (await recover(interrupted));
  if (earlier !== undefined) return earlier;
  // A member who may not list the records still creates them.
  const known = interrupted ?? (await findKnown().catch(() => undefined));
  // It would be created in the name of whoever signs in next.
  if (hasSessionEnded()) throw new Error('The session has ended');
  try {
    const answer = await send();
    const id = idOf(answer);
    if (id) own.add(id);
    return answer;
  } catch (error) {
    if (!known || wasAnswered(error) || hasSessionEnded()) throw error;
    unsettled.set(key, known);
    // Without an answer here either, the next press looks first.
    const answer = await recover(known).catch(() => undefined);
    if (answer === undefined) throw error;
    return answer;
  }
}

export const creationLink = new ApolloLink((operation, forward) => {
  const lookup: Lookup<unknown, OperationVariables> | undefined = operation.getContext().lookup;
  if (!lookup) return forward(operation);
  const { name, isRecord } = rootField(operation);
  const recordAnswer = (record: Created) => (isRecord ? record : record.id);
  const { respond = recordAnswer } = lookup;
  return from(
    createOnce({
      client: operation.client,
      lookup,
      kind: name,
      key: operation.operationName + canonicalStringify(operation.variables),
      send: () => firstValueFrom(forward(operation)),
      idOf({ data }) {
        const record: Created | number | undefined = lookup.respond ? undefined : data?.[name];
        return typeof record === 'object' ? record?.id : record;
      },
      answerFor: (record, list) => ({ data: { [name]: respond(record, list) } }),
    }),
  );
});
