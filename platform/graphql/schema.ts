/*
 * Builds the one executable schema when the module is loaded. The definitions are joined and
 * parsed, resolvers are attached to their fields, and then further passes change those fields in
 * place. The order of the passes decides what runs first in a request, and a mistake in the wiring
 * throws at startup.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, type GraphQLField, type GraphQLSchema, isObjectType } from 'graphql';
import type { Context } from '../context';
import { resolvers } from '../resolvers';
import type { LiveField, Resolvers, Topic } from '../resolvers/types';
import { enforceAccess } from './access';
import { keepAuditLog } from './auditLog';
import { jsonText } from './json';
import { limitCost, limitTexts } from './limits';
import { enforceVisibility } from './visibility';

type Field = GraphQLField<unknown, Context>;

const folder = join(import.meta.dirname, '../schema');

/**
 * Parsed as one text, so a type may refer to types from other files.
 */
const definitions = readdirSync(folder)
  .filter((name) => name.endsWith('.graphql'))
  .map((name) => readFileSync(join(folder, name), 'utf8'));

/** All domains' schema files and resolvers, built once per process. */
export const schema = buildSchema(definitions.join('\n'));

Object.assign(schema.getType('JSON') ?? {}, jsonText);
for (const domain of resolvers) attach(schema, domain);
// Needs the resolvers in place, as it skips fields without one. Each of these wrappers encloses
// the ones before it: in a mutation the role check runs first, then the text limits, then the
// logged resolver. A refused call therefore never reaches the log.
keepAuditLog(schema);
limitTexts(schema);
enforceAccess(schema);
enforceVisibility(schema);
// Gives composite fields a resolver even where they had none. Before `enforceAccess`, that would
// hide a root field whose resolver is missing.
limitCost(schema);

function attach(schema: GraphQLSchema, domain: Resolvers): void {
  for (const [typeName, fields] of Object.entries(domain)) {
    for (const [fieldName, resolver] of Object.entries(fields)) {
      const field = fieldOf(schema, typeName, fieldName);
      if (field.resolve || field.subscribe)
        throw new Error(`${typeName}.${fieldName} has two resolvers`);
      if (typeof resolver === 'function') field.resolve = resolver as Field['resolve'];
      else attachLive(field, fieldName as Topic, resolver as LiveField<unknown, unknown>);
    }
  }
}

function attachLive(
  field: Field,
  topic: Topic,
  { concerns, resolve }: LiveField<unknown, unknown>,
) {
  // GraphQL calls this for each event, with the published payload as its source.
  field.resolve = resolve;
  field.subscribe = (_, args, context) =>
    context.subscribe(topic, (payload) => concerns(payload, args, context));
}

/** Throws for a resolver with no matching field, which would otherwise be a silent null. */
function fieldOf(schema: GraphQLSchema, typeName: string, fieldName: string): Field {
  const type = schema.getType(typeName);
  const field = isObjectType(type) ? type.getFields()[fieldName] : undefined;
  if (!field) throw new Error(`The schema has no field ${typeName}.${fieldName}`);
  return field;
}
