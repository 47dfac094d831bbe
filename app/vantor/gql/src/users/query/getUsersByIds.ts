import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetUsersInfoByIdsQuery,
  GetUsersInfoByIdsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Members as search entities, by a comma-separated id string such as "12,45,7". */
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
