import { readdirSync, readFileSync } from 'node:fs';
import {
  buildSchema,
  type DocumentNode,
  extendSchema,
  Kind,
  NoUnusedFragmentsRule,
  specifiedRules,
  validate,
} from 'graphql';
import { expect, test } from 'vitest';
import { typeDefs } from '../client/typeDefs';

const SCHEMA = 'platform/schema';

/** Codegen resolves fragments by name, so only this test catches a document that lacks one. */
test('every document is self-contained, with its operation before its fragments', () => {
  const definitions = readdirSync(SCHEMA).map((name) => readFileSync(`${SCHEMA}/${name}`, 'utf8'));
  const schema = extendSchema(buildSchema(definitions.join('\n')), typeDefs);
  const modules = import.meta.glob<Record<string, DocumentNode | number>>('./src/*/*/*.ts', {
    eager: true,
  });
  const documents = Object.values(modules).flatMap((module) => Object.entries(module));
  expect(documents.length).toBeGreaterThan(0);

  const faults = documents.flatMap(([name, document]) => {
    // A query may export its page size.
    if (typeof document === 'number') return [];
    const [first, ...others] = document.definitions;
    const isFragment = first?.kind === Kind.FRAGMENT_DEFINITION;
    const rules = specifiedRules.filter((rule) => !isFragment || rule !== NoUnusedFragmentsRule);
    const late = others.some(({ kind }) => kind === Kind.OPERATION_DEFINITION);
    return [
      ...validate(schema, document, rules).map(({ message }) => `${name}: ${message}`),
      ...(late ? [`${name}: the operation comes after a fragment`] : []),
    ];
  });
  expect(faults).toEqual([]);
});
