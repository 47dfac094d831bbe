import { type GraphQLScalarType, valueFromASTUntyped } from 'graphql';

/** An argument may come as a value or as its JSON text; any other text stays a text. */
function fromInput(value: unknown): unknown {
  if (typeof value !== 'string' || !/^\s*[[{]/.test(value)) return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

/** How the scalar JSON travels: clients get structured values as JSON text. */
export const jsonText: Partial<GraphQLScalarType> = {
  serialize: (value) => JSON.stringify(value),
  parseValue: fromInput,
  parseLiteral: (node, variables) => fromInput(valueFromASTUntyped(node, variables)),
};
