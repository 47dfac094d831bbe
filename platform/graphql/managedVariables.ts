/*
 * Turns the JSON text in an operation's variables into values before the operation is executed.
 * Each variable's declared type guides a walk through its value, down through lists and input
 * objects, and only what the schema types as `JSON` is parsed.
 */
import {
  GraphQLError,
  type GraphQLInputType,
  type GraphQLSchema,
  isInputObjectType,
  isInputType,
  isListType,
  isNonNullType,
  type OperationDefinitionNode,
  typeFromAST,
} from 'graphql';

/** The managed back end takes JSON arguments only as JSON text, the own server only as values. */
export function readManagedVariables(
  schema: GraphQLSchema,
  { variableDefinitions = [] }: OperationDefinitionNode,
  variables: Record<string, unknown>,
) {
  // A copy, so the caller's variables stay as they were sent.
  const read = { ...variables };
  for (const { variable, type: node } of variableDefinitions) {
    const name = variable.name.value;
    const type = typeFromAST(schema, node);
    // Variables that were not sent stay absent, so that their defaults still apply.
    if (name in read && isInputType(type)) read[name] = parseJSONIn(type, read[name], name);
  }
  return read;
}

function parseJSONIn(type: GraphQLInputType, value: unknown, name: string): unknown {
  if (value === null || value === undefined) return value;
  if (isNonNullType(type)) return parseJSONIn(type.ofType, value, name);
  if (isListType(type) && Array.isArray(value)) {
    return value.map((item) => parseJSONIn(type.ofType, item, name));
  }
  if (isInputObjectType(type)) {
    const fields = type.getFields();
    const entries = Object.entries(value).map(([key, item]) => {
      // Unknown keys are passed on for GraphQL's own check of the variables.
      const field = fields[key];
      return [key, field ? parseJSONIn(field.type, item, key) : item];
    });
    return Object.fromEntries(entries);
  }
  return 'name' in type && type.name === 'JSON' ? parseText(value, name) : value;
}

function parseText(value: unknown, name: string): unknown {
  try {
    // The text `{"a":1}` becomes an object. A number, or text such as `tea` that is not JSON, ends
    // at the error below.
    if (typeof value === 'string') return JSON.parse(value);
  } catch {}
  throw new GraphQLError(`The JSON argument "${name}" must be JSON text`);
}
