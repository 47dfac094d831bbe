/*
 * Configures the type generator. It reads the platform's schema, the client's own type definitions
 * and the documents under `gql/src`, and writes five files: resolver types, operation types,
 * schema fields, phrase ids and enum constants. After a change to any of these sources, the
 * generated types are out of date until the generator runs again.
 */
import type { CodegenConfig } from '@graphql-codegen/cli';
import { en as ownPhrases } from './lib/phrases/en';
import { en as serverPhrases } from './platform/phrases/en';
import { mappers } from './platform/resolvers/mappers';

/**
 * Three of the outputs spread this, so they agree on names and scalars. `keep` leaves names as the
 * schema writes them, and a JSON value is `unknown`, so code must narrow or cast it before use.
 */
const shared = { scalars: { JSON: 'unknown' }, namingConvention: 'keep', useTypeImports: true };

/** Generates types for all GraphQL documents, and the schema's enums as constants. */
const config: CodegenConfig = {
  schema: ['platform/schema/*.graphql', 'app/vantor/client/typeDefs.ts'],
  documents: ['app/vantor/gql/src/**/*.ts'],
  errorsOnly: true,
  generates: {
    'platform/generated/resolvers.ts': {
      plugins: ['typescript', 'typescript-resolvers'],
      config: {
        ...shared,
        mappers,
        mapperTypeSuffix: 'Record',
        contextType: '../context#Context',
        enumsAsTypes: true,
        skipTypename: true,
        makeResolverTypeCallable: true,
        resolverTypeWrapperSignature: 'T',
        maybeValue: 'T | null | undefined',
      },
    },
    'app/vantor/gql/generated/operations.ts': {
      plugins: ['typescript', 'typescript-operations', './scripts/codegen/documentTypes.cjs'],
      config: { ...shared, onlyOperationTypes: true, enumsAsTypes: true, skipTypename: false },
    },
    'app/vantor/gql/generated/schemaFields.ts': { plugins: ['./scripts/codegen/schemaFields.cjs'] },
    'app/types/generated/phraseIds.ts': {
      plugins: ['./scripts/codegen/phraseIds.cjs'],
      config: { ids: Object.keys({ ...serverPhrases, ...ownPhrases }) },
    },
    'app/types/generated/schemaEnums.ts': {
      plugins: ['typescript'],
      config: { ...shared, onlyEnums: true, enumsAsConst: true },
    },
  },
};

export default config;
