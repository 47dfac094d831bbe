import {
  type DocumentNode,
  type ExecutionResult,
  execute,
  GraphQLError,
  getOperationAST,
  parse,
  specifiedRules,
  subscribe,
  validate,
} from 'graphql';
import { contextOf, keysOf } from '../context';
import type { Engine } from '../engine';
import { inLanguage } from '../phrases/refusals';
import { localeOf } from '../store/organisation';
import { LIMITS, limitShape } from './limits';
import { readManagedVariables } from './managedVariables';
import { schema } from './schema';

export interface Operation {
  query: string;
  operationName?: string | null;
  variables?: Record<string, unknown> | null;
  /** Sent to the managed back end, which takes JSON arguments as JSON text. */
  isManaged?: boolean;
}

export type Result = ExecutionResult | AsyncIterable<ExecutionResult>;

/** Runs a query, mutation or subscription as the member whose session keys are in the headers. */
export async function runOperation(
  engine: Engine,
  { query, operationName, variables, isManaged }: Operation,
  headers: Record<string, unknown>,
): Promise<Result> {
  const context = contextOf(engine, keysOf(headers));
  if (!context) return errorResult('Please sign in', 'UNAUTHENTICATED');

  const { document, errors } = parseCached(query);
  if (!document) return { errors };

  const operation = getOperationAST(document, operationName);
  const args = {
    schema,
    document,
    operationName,
    variableValues: variables,
    contextValue: context,
  };
  if (operation && variables && isManaged) {
    try {
      args.variableValues = readManagedVariables(schema, operation, variables);
    } catch (error) {
      return { errors: [error as GraphQLError] };
    }
  }
  const result = await (operation?.operation === 'subscription' ? subscribe(args) : execute(args));
  if (!(Symbol.asyncIterator in result)) {
    reportUnexpectedErrors(result, operationName);
    const language = localeOf(context.store, context.member.language);
    for (const error of result.errors ?? []) error.message = inLanguage(error.message, language);
  }
  return result;
}

export function errorResult(message: string, code?: string, path?: (string | number)[]) {
  return { data: null, errors: [new GraphQLError(message, { extensions: { code }, path })] };
}

interface ParsedQuery {
  document?: DocumentNode;
  errors?: readonly GraphQLError[];
}

/** Parsed and validated queries, cached because clients send the same few hundred repeatedly. */
const queryCache = new Map<string, ParsedQuery>();
/** Others could fill the memory with queries that nobody sends again. */
const CACHED = { queries: 1000, characters: 10_000 };

function parseCached(query: string): ParsedQuery {
  const cached = queryCache.get(query);
  if (cached) return cached;
  const parsed = parseAndValidate(query);
  if (queryCache.size >= CACHED.queries) queryCache.clear();
  if (query.length <= CACHED.characters) queryCache.set(query, parsed);
  return parsed;
}

function parseAndValidate(query: string): ParsedQuery {
  try {
    const document = parse(query, { maxTokens: LIMITS.tokens });
    const errors = validate(schema, document, [limitShape(LIMITS), ...specifiedRules]);
    return errors.length ? { errors } : { document };
  } catch (error) {
    if (error instanceof GraphQLError) return { errors: [error] };
    throw error;
  }
}

/** GraphQLErrors are expected rejections. Anything else a resolver throws is a bug: log and label it. */
function reportUnexpectedErrors({ errors }: ExecutionResult, operationName?: string | null): void {
  for (const { originalError, extensions } of errors ?? []) {
    if (originalError && !(originalError instanceof GraphQLError)) {
      extensions.code = 'INTERNAL_SERVER_ERROR';
      console.error(`${operationName ?? 'GraphQL'} failed:`, originalError);
    }
  }
}
