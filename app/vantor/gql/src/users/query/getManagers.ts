import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetManagersQuery,
  GetManagersQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** The accounts that the signed-in member may switch to. */
export const GET_MANAGERS: TypedDocumentNode<GetManagersQuery, GetManagersQueryVariables> = gql`
  query GetManagers {
    getManagers {
      id
      avatarSrc
      displayName
      adminLevel
    }
  }
`;
