import type { GraphQLResolveInfo } from 'graphql';
import type { Context } from '../context';

/** Each resolver declares its own source and args types; `never` accepts all of them. */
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
 * A subscription field for the events published under the field's name.
 * The predicate selects the events that a subscriber receives.
 */
export function live<Payload, Args>(
  concerns: (payload: Payload, args: Args, context: Context) => boolean,
): LiveField {
  return {
    subscribe: (_: unknown, args: Args, context: Context, { fieldName }: GraphQLResolveInfo) =>
      context.subscribe<Payload>(fieldName, (payload) => concerns(payload, args, context)),
  };
}
