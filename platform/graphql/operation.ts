import {
  type DocumentNode,
  type ExecutionResult,
  execute,
  GraphQLError,
  getOperationAST,
  parse,
  subscribe,
  validate,
} from 'graphql';
import { contextOf, keysOf } from '../context';
import type { Engine } from '../engine';
import { schema } from './schema';

export interface Operation {
  query: string;
  operationName?: string | null;
  variables?: Record<string, unknown> | null;
}

export type Result = ExecutionResult | AsyncIterable<ExecutionResult>;

/** Runs a query, mutation or subscription for whoever holds the keys among the headers. */
export async function runOperation(
  engine: Engine,
  { query, operationName, variables }: Operation,
  headers: Record<string, unknown>,
): Promise<Result> {
  const context = contextOf(engine, keysOf(headers));
  if (!context) return refusal('Please sign in', 'UNAUTHENTICATED');

  const { document, errors } = read(query);
  if (!document) return { errors };

  const args = {
    schema,
    document,
    operationName,
    variableValues: variables,
    contextValue: context,
  };
  const isSubscription = getOperationAST(document, operationName)?.operation === 'subscription';
  const result = await (isSubscription ? subscribe(args) : execute(args));
  if (!(Symbol.asyncIterator in result)) reportFaults(result, operationName);
  return result;
}

export function refusal(message: string, code: string, path?: (string | number)[]) {
  return { data: null, errors: [new GraphQLError(message, { extensions: { code }, path })] };
}

interface Reading {
  document?: DocumentNode;
  errors?: readonly GraphQLError[];
}

/** Clients send the same few hundred texts again and again. */
const readings = new Map<string, Reading>();

function read(query: string): Reading {
  const known = readings.get(query);
  if (known) return known;
  const reading = parseAndValidate(query);
  readings.set(query, reading);
  return reading;
}

function parseAndValidate(query: string): Reading {
  try {
    const document = parse(query);
    const errors = validate(schema, document);
    return errors.length ? { errors } : { document };
  } catch (error) {
    if (error instanceof GraphQLError) return { errors: [error] };
    throw error;
  }
}

/** A refusal is an answer; anything else thrown by a resolver is a fault of ours and is shown. */
function reportFaults({ errors }: ExecutionResult, operationName?: string | null): void {
  for (const { originalError } of errors ?? []) {
    if (originalError && !(originalError instanceof GraphQLError)) {
      console.error(`${operationName ?? 'GraphQL'} failed:`, originalError);
    }
  }
}
