/*
 * Validates the exported GraphQL documents against the platform's schema, extended with the
 * client's own type definitions. The schema files and the document modules are loaded once, and
 * both tests walk the same list. Each test gathers its messages, prefixed with the export's name,
 * and expects an empty list, so one run reports the faults of all documents together.
 */
import { readdirSync, readFileSync } from 'node:fs';
import {
  buildSchema,
  type DocumentNode,
  extendSchema,
  Kind,
  NoUnusedFragmentsRule,
  parse,
  print,
  specifiedRules,
  validate,
} from 'graphql';
import { LIMITS, limitShape } from 'platform/graphql/limits';
import { expect, test } from 'vitest';
import { typeDefs } from '../client/typeDefs';

const SCHEMA = 'platform/schema';

const definitions = readdirSync(SCHEMA).map((name) => readFileSync(`${SCHEMA}/${name}`, 'utf8'));
const schema = extendSchema(buildSchema(definitions.join('\n')), typeDefs);
/**
 * The pattern matches modules exactly two folders below `src`, such as
 * `src/chat/query/getChatMessages.ts`; a document at another depth is not tested by itself.
 */
const modules = import.meta.glob<Record<string, DocumentNode | number>>('./src/*/*/*.ts', {
  eager: true,
});
const documents = Object.values(modules).flatMap((module) =>
  // A query may export its page size.
  Object.entries(module).flatMap(([name, document]) =>
    typeof document === 'number' ? [] : { name, document },
  ),
);

/** Codegen resolves fragments by name, so only this test catches a document that lacks one. */
test('every document is self-contained, with its operation before its fragments', () => {
  // With no documents found, the list of faults would be empty and the test would pass without
  // checking anything.
  expect(documents.length).toBeGreaterThan(0);

  const faults = documents.flatMap(({ name, document }) => {
    const [first, ...others] = document.definitions;
    const isFragment = first?.kind === Kind.FRAGMENT_DEFINITION;
    // A document that starts with a fragment has no operation to use it, so this rule would report
    // every shared fragment.
    const rules = specifiedRules.filter((rule) => !isFragment || rule !== NoUnusedFragmentsRule);
    const late = others.some(({ kind }) => kind === Kind.OPERATION_DEFINITION);
    return [
      ...validate(schema, document, rules).map(({ message }) => `${name}: ${message}`),
      ...(late ? [`${name}: the operation comes after a fragment`] : []),
    ];
  });
  expect(faults).toEqual([]);
});

test('no document takes more than half of what the platform allows', () => {
  const half = { ...LIMITS, depth: LIMITS.depth / 2, rootFields: LIMITS.rootFields / 2 };
  const refused = documents.flatMap(({ name, document }) => {
    const text = print(document);
    // Limits the token count while parsing; depth and root fields are checked on the parsed
    // document below. The printed text includes the appended fragments, so they count as well.
    expect(() => parse(text, { maxTokens: LIMITS.tokens / 2 }), name).not.toThrow();
    return validate(schema, document, [limitShape(half)]).map(
      ({ message }) => `${name}: ${message}`,
    );
  });
  expect(refused).toEqual([]);
});
