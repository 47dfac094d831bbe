import type { GraphQLResolveInfo } from 'graphql';
import type { Context } from '../context';

/** Each resolver names the record and arguments it works on; `never` lets every such function in. */
type FieldResolver = (
  source: never,
  args: never,
  context: Context,
  info: GraphQLResolveInfo,
) => unknown;

interface LiveField {
  subscribe: FieldResolver;
}

/** Resolvers of one domain: type name, then field name. */
export type Resolvers = Record<string, Record<string, FieldResolver | LiveField>>;

/**
 * A subscription field fed by the events published under its own name.
 * The test says which events concern the subscriber.
 */
export function live<Payload, Args>(
  concerns: (payload: Payload, args: Args, context: Context) => boolean,
): LiveField {
  return {
    subscribe: (_: unknown, args: Args, context: Context, { fieldName }: GraphQLResolveInfo) =>
      context.subscribe<Payload>(fieldName, (payload) => concerns(payload, args, context)),
  };
}
