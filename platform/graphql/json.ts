import type { GraphQLScalarType } from 'graphql';

/** The JSON scalar: clients receive its values as JSON strings. */
export const jsonText: Partial<GraphQLScalarType> = {
  serialize: (value) => JSON.stringify(value),
};
