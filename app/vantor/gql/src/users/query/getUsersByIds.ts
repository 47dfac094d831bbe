import { graphql } from 'app/vantor/gql/graphql';

/** Members as search entities, by a comma-separated id string such as "12,45,7". */
export const GET_USERS_BY_IDS = graphql(`
  query GetUsersInfoByIds($userIds: String!) {
    getUsersInfoByIds(userIds: $userIds) {
      id
      type
      label
      typeSpecificProps
    }
  }
`);
