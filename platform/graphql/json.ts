import { type GraphQLScalarType, valueFromASTUntyped } from 'graphql';

/** Arguments may be a value or a JSON string. Other strings are left as they are. */
function fromInput(value: unknown): unknown {
  if (typeof value !== 'string' || !/^\s*[[{]/.test(value)) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

/** The JSON scalar: clients receive structured values as JSON strings. */
export const jsonText: Partial<GraphQLScalarType> = {
  serialize: (value) => JSON.stringify(value),
  parseValue: fromInput,
  parseLiteral: (node, variables) => fromInput(valueFromASTUntyped(node, variables)),
};
