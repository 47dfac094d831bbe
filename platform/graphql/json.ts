import { type GraphQLScalarType, valueFromASTUntyped } from 'graphql';
import { failure } from '../guards';

/** Clients nest a few dozen levels at most. Thousands could be stored, but never sent again. */
const MAX_DEPTH = 100;

function notTooDeep(value: unknown): unknown {
  let level = [value];
  for (let depth = 0; level.length > 0; depth++) {
    if (depth > MAX_DEPTH) throw failure('The value is nested too deeply', 'BAD_USER_INPUT');
    level = level.flatMap((item) => (item instanceof Object ? Object.values(item) : []));
  }
  return value;
}

/** The JSON scalar: clients receive its values as JSON strings. */
export const jsonText: Partial<GraphQLScalarType> = {
  serialize: (value) => JSON.stringify(value),
  parseValue: notTooDeep,
  parseLiteral: (node, variables) => notTooDeep(valueFromASTUntyped(node, variables)),
};
