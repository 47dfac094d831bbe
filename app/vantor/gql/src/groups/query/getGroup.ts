import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetGroupQuery, GetGroupQueryVariables } from 'app/vantor/gql/generated/operations';

export const GET_GROUP: TypedDocumentNode<GetGroupQuery, GetGroupQueryVariables> = gql`
  query GetGroup($id: Int!) {
    getGroup(id: $id) {
      id
      name
    }
  }
`;
