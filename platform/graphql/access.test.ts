/*
 * Checks the access roles against the real schema, so a new restricted field is tested without
 * adding a case. For each root field with a role other than member, the first test builds a
 * minimal document from the schema's types and sends it as callers with too little access and as
 * one with enough. The second test shows that enforceAccess throws for definitions that break its
 * rules.
 */
import {
  buildSchema,
  type GraphQLInputType,
  getNamedType,
  getNullableType,
  isEnumType,
  isInputObjectType,
  isLeafType,
  isListType,
  isNonNullType,
} from 'graphql';
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { enforceAccess, type Role, rootFields } from './access';
import { schema } from './schema';

/** Jun is a regular member. Marisol administers a team, Tomasz the app, Ada everything. */
const CALLERS: Record<Exclude<Role, 'member'>, { below: string[]; allowed: string }> = {
  teamAdmin: { below: ['jun'], allowed: 'marisol' },
  admin: { below: ['jun', 'marisol'], allowed: 'tomasz' },
  superAdmin: { below: ['jun', 'tomasz'], allowed: 'ada' },
  support: { below: ['jun', 'ada'], allowed: 'appsupport' },
};

const SCALARS: Record<string, string> = { Int: '1', Float: '1', Boolean: 'true', JSON: '{}' };

/** The smallest literal that passes validation. */
function sample(type: GraphQLInputType): string {
  // Non-null is stripped first, since the checks below look at the type inside it. Nullable
  // members of an input object are left out, so sample and required call each other only for what
  // must be there.
  const inner = getNullableType(type);
  if (isListType(inner)) return '[]';
  if (isEnumType(inner)) return inner.getValues()[0]?.name ?? '';
  if (isInputObjectType(inner)) return `{ ${required(Object.values(inner.getFields()))} }`;
  return SCALARS[inner.name] ?? '"text"';
}

const required = (inputs: readonly { name: string; type: GraphQLInputType }[]) =>
  inputs
    .filter(({ type }) => isNonNullType(type))
    .map(({ name, type }) => `${name}: ${sample(type)}`)
    .join(', ');

test('every restricted field rejects callers below its role and admits those who have it', async () => {
  const { request, subscribe } = inProcess();
  for (const { operation, field, role } of rootFields(schema)) {
    if (role === 'member') continue;
    const args = required(field.args);
    const selection = isLeafType(getNamedType(field.type)) ? '' : '{ __typename }';
    // Empty parentheses are a syntax error in GraphQL, so they are written only when there are
    // arguments.
    const document = `${operation} { ${field.name}${args && `(${args})`} ${selection} }`;
    // Resolves to the extensions of the error, or to undefined when the call succeeds.
    const errorFor = (username: string) =>
      (operation === 'subscription' ? subscribe : request)(username, document).then(
        () => undefined,
        (error) => error.extensions,
      );

    const { below, allowed } = CALLERS[role];
    for (const username of below) {
      expect(await errorFor(username), document).toEqual({ code: 'FORBIDDEN', role });
    }
    // The resolver may still reject the sample arguments, but not for the caller's role.
    expect((await errorFor(allowed))?.role, document).toBeUndefined();
  }
});

test.each([
  ['type Query { polls: Int }', 'polls needs exactly one of'],
  ['type Query { polls: Int @member @admin }', 'polls needs exactly one of'],
  ['type Mutation { vote: Int @member }', 'vote has no resolver'],
  ['type Subscription { voted: Int @admin }', 'voted has no resolver'],
])('the platform refuses to start with %s', (definition, message) => {
  // Without assumeValid, buildSchema itself would reject the directives, which these definitions
  // don't declare.
  expect(() => enforceAccess(buildSchema(definition, { assumeValid: true }))).toThrow(message);
});
