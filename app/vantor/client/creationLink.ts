import {
  type ApolloClient,
  ApolloLink,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { canonicalStringify, getMainDefinition } from '@apollo/client/utilities';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { FirstVersionSaved } from 'app/_helpers/unsavedWork/FirstVersionSaved';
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
  /** What the creation returns, or a promise of it, if that is neither the record nor its id. */
  respond?: (record: Created, list: List) => unknown;
  /** For a form that stays open for more, such as an input that adds to a list. */
  staysOpen?: boolean;
  /** A colleague may do the same first, after which the server refuses it. What they made counts too. */
  isShared?: boolean;
}

/**
 * The context of a creation, or of another change that can't be sent again. If its answer is lost, the
 * client looks whether the record exists now, and only otherwise reports the failure. With
 * `isRepeatable`, it does so only once the change has been sent again and refused.
 *
 * An open form wants one record, however often it is corrected. So the next press first looks for what
 * the last one sent. If that exists, nothing is sent, and the press fails with `FirstVersionSaved`. With
 * `staysOpen` it does so once, and the press after that sends what is in the form by then.
 */
export const lookUp = <List, Variables extends OperationVariables>(
  lookup: Lookup<List, Variables>,
) => ({ lookup });

type Text = string | null | undefined;

/** Servers store texts without the spaces around them. */
export const isSameText = (one: Text, other: Text) => (one ?? '').trim() === (other ?? '').trim();

export const isNamed =
  (wanted: string) =>
  ({ name }: { name: string }) =>
    isSameText(name, wanted);

/** A creation that got no answer. */
interface Attempt {
  content: string;
  failure: unknown;
  /** Looks for its record, and makes the lost answer from it. */
  recover: () => Promise<{ id: number; answer: unknown } | undefined>;
}

/** By form: its last attempt, until it is known what became of it. */
const unsettled = new Map<unknown, Attempt>();
/** By root field: the ids of what this client has created. No other form has made these. */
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
  /** What is sent, as text. */
  content: string;
  /** Anything that is the same as long as the form is open. `useAction` adds it to the context. */
  form?: unknown;
  send: () => Promise<Answer>;
  idOf: (answer: Answer) => number | undefined;
  /** The answer that got lost, made from what the list knows of the record. */
  answerFor: (record: Created, list: List) => Answer | Promise<Answer>;
}

/** Sends a creation. If its answer is lost, or was the last time, it looks for the record first. */
export async function createOnce<Answer, List, Variables extends OperationVariables>(
  creation: Creation<Answer, List, Variables>,
): Promise<Answer> {
  const { client, kind, content, form = content, send, idOf, answerFor } = creation;
  const { query, variables, find, staysOpen = false, isShared = false } = creation.lookup;
  const own = created.get(kind) ?? new Set();
  created.set(kind, own);
  const hasSessionEnded = () => created.get(kind) !== own;

  /** Asks the server: cached lists, and requests in flight, may be older than the last change. */
  async function findAll() {
    const context = { isRepeatable: true, queryDeduplication: false };
    const request = { query, variables };
    const { data } = await client.query<List>({ ...request, fetchPolicy: 'network-only', context });
    // The query's own result includes optimistic updates.
    const list = client.readQuery<List>(request) ?? data;
    return { list, alike: list ? find(list) : [] };
  }
  async function recover(known: Set<number>) {
    const { list, alike } = await findAll();
    const record = alike.find(({ id }) => !known.has(id) && !own.has(id));
    return record && list && { id: record.id, answer: await answerFor(record, list) };
  }

  const last = unsettled.get(form);
  const earlier = await last?.recover();
  const isCorrected = last?.content !== content;
  // Otherwise the form goes on asking for the same record.
  if (!earlier || !isCorrected || staysOpen) unsettled.delete(form);
  if (earlier && isCorrected) throw new FirstVersionSaved(earlier.id, staysOpen, last?.failure);
  if (earlier) return earlier.answer as Answer;
  const before = await findAll().catch((error: unknown) => {
    // A member who may not list the records still creates them.
    if (CombinedGraphQLErrors.is(error) || wasAnswered(error)) return undefined;
    throw error;
  });
  const [theirs] = (isShared && before?.alike) || [];
  if (theirs && before?.list) return answerFor(theirs, before.list);
  const known = before && new Set(before.alike.map(({ id }) => id));
  // It would be created in the name of whoever signs in next.
  if (hasSessionEnded()) throw new Error('The session has ended');
  try {
    const answer = await send();
    const id = idOf(answer);
    if (id) own.add(id);
    return answer;
  } catch (error) {
    if (!known || wasAnswered(error) || hasSessionEnded()) throw error;
    const attempt = { content, failure: error, recover: () => recover(known) };
    unsettled.set(form, attempt);
    // Without an answer here either, the next press looks first.
    const made = await attempt.recover().catch(() => null);
    if (made !== null) unsettled.delete(form);
    if (!made) throw error;
    return made.answer;
  }
}

export const creationLink = new ApolloLink((operation, forward) => {
  const context = operation.getContext();
  const lookup: Lookup<unknown, OperationVariables> | undefined = context.lookup;
  if (!lookup) {
    // By now, the form edits what is stored.
    unsettled.delete(context.form);
    return forward(operation);
  }
  const { name, isRecord } = rootField(operation);
  const recordAnswer = (record: Created) => (isRecord ? record : record.id);
  const { respond = recordAnswer } = lookup;
  return from(
    createOnce({
      client: operation.client,
      lookup,
      kind: name,
      content: operation.operationName + canonicalStringify(operation.variables),
      form: context.form,
      async send() {
        const result = await firstValueFrom(forward(operation));
        // It may be refused only because the first attempt has worked.
        const isOpen = result.errors && (lookup.isShared || operation.getContext().isRepeated);
        if (isOpen) throw new CombinedGraphQLErrors(result);
        return result;
      },
      idOf({ data }) {
        const record: Created | number | undefined = lookup.respond ? undefined : data?.[name];
        return typeof record === 'object' ? record?.id : record;
      },
      answerFor: async (record, list) => ({ data: { [name]: await respond(record, list) } }),
    }),
  );
});
