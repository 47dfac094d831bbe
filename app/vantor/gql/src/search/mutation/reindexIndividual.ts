import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ReindexIndividualMutation,
  ReindexIndividualMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Puts one record into the server's search index anew. */
export const REINDEX_INDIVIDUAL: TypedDocumentNode<
  ReindexIndividualMutation,
  ReindexIndividualMutationVariables
> = gql`
  mutation ReindexIndividual($input: ReindexIndividualInput!) {
    reindexIndividual(input: $input)
  }
`;
