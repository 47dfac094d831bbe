import { graphql } from 'app/vantor/gql/graphql';

export const GET_USER_LIST = graphql(`
  query GetUserList($input: GetListInput!) {
    getUserList(input: $input) {
      userList {
        id
        displayName
        avatarSrc
        email
        external
        isRoomAdmin
        groups {
          id
          name
        }
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`);
