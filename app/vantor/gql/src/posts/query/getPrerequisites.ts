import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPrerequisitesQuery,
  GetPrerequisitesQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_LIST_FIELDS } from '../fragments/postListFields';

/** A page of the posts that a post requires to be done first. */
export const GET_PREREQUISITES: TypedDocumentNode<
  GetPrerequisitesQuery,
  GetPrerequisitesQueryVariables
> = gql`
  query GetPrerequisites($input: PrerequisitesInput!) {
    getPrerequisites(input: $input) {
      postList {
        ...postListFields
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
  ${POST_LIST_FIELDS}
`;
