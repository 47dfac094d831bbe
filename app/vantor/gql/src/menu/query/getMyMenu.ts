import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetMyMenuQuery, GetMyMenuQueryVariables } from 'app/vantor/gql/generated/operations';

/** The member's menu, as one JSON value. */
export const GET_MY_MENU: TypedDocumentNode<GetMyMenuQuery, GetMyMenuQueryVariables> = gql`
  query GetMyMenu {
    getMyMenu
  }
`;
