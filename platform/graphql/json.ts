import { GraphQLScalarType, valueFromASTUntyped } from 'graphql';

/** An argument may come as a value or as its JSON text; any other text stays a text. */
function fromInput(value: unknown): unknown {
  if (typeof value !== 'string' || !/^\s*[[{]/.test(value)) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

/** Clients get structured values as JSON text. */
export const JSONText = new GraphQLScalarType({
  name: 'JSON',
  serialize: (value) => JSON.stringify(value),
  parseValue: fromInput,
  parseLiteral: (node, variables) => fromInput(valueFromASTUntyped(node, variables)),
});
