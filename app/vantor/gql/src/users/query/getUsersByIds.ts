import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetUsersInfoByIdsQuery,
  GetUsersInfoByIdsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Several members as search entities, asked for by one text of ids such as "12,45,7". */
export const GET_USERS_BY_IDS: TypedDocumentNode<
  GetUsersInfoByIdsQuery,
  GetUsersInfoByIdsQueryVariables
> = gql`
  query GetUsersInfoByIds($userIds: String!) {
    getUsersInfoByIds(userIds: $userIds) {
      id
      type
      label
      typeSpecificProps
    }
  }
`;
