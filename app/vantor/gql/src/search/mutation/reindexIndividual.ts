import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ReindexIndividualMutation,
  ReindexIndividualMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Reindexes one record in the server's search index. */
export const REINDEX_INDIVIDUAL: TypedDocumentNode<
  ReindexIndividualMutation,
  ReindexIndividualMutationVariables
> = gql`
  mutation ReindexIndividual($input: ReindexIndividualInput!) {
    reindexIndividual(input: $input)
  }
`;
