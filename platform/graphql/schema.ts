import { readdirSync, readFileSync } from 'node:fs';
import { makeExecutableSchema } from '@graphql-tools/schema';
import { resolvers } from '../resolvers';
import { JSONText } from './json';

const folder = new URL('../schema/', import.meta.url);

const typeDefs = readdirSync(folder)
  .filter((name) => name.endsWith('.graphql'))
  .map((name) => readFileSync(new URL(name, folder), 'utf8'));

/** Every domain's schema file with its resolvers, put together once per process. */
export const schema = makeExecutableSchema({
  typeDefs,
  resolvers: [{ JSON: JSONText }, ...resolvers],
});
