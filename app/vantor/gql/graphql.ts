import { type DocumentNode, gql, type TypedDocumentNode } from '@apollo/client';
import type { DocumentTypes } from './generated/operations';

type Before<Text, Mark extends string> = Text extends `${infer Head}${Mark}${string}` ? Head : Text;
type TrimStart<Text> = Text extends `${' ' | '\n'}${infer Rest}` ? TrimStart<Rest> : Text;
type TrimEnd<Text> = Text extends `${infer Rest} ` ? TrimEnd<Rest> : Text;

/** A document's opening words, such as `query GetPost`. */
type Heading<Source> = TrimStart<TrimEnd<Before<Before<Source, '{'>, '('>>>;

type DocumentOf<Key> = Key extends keyof DocumentTypes
  ? TypedDocumentNode<DocumentTypes[Key][0], DocumentTypes[Key][1]>
  : { error: 'Unknown document: run graphql-codegen'; heading: Key };

type NameIn<Key> = Key extends `query ${infer Name}` ? Name : never;
/** The names of all queries, such as "GetPost". */
export type QueryName = NameIn<keyof DocumentTypes>;

/**
 * Parses one operation or fragment, followed by the fragments that it spreads. Its types are looked
 * up by its name, at compile time only.
 */
export function graphql<Source extends string>(source: Source, ...fragments: DocumentNode[]) {
  const document: unknown = gql([source, ...fragments.map(() => '\n')], ...fragments);
  return document as DocumentOf<Heading<Source>>;
}
