import { graphql } from 'app/vantor/gql/graphql';

/** Makes an uploaded image a member's banner. */
export const UPDATE_USER_BACKGROUND_IMAGE = graphql(`
  mutation UpdateUserBackgroundImage($input: UpdateUserBackgroundImageInput!) {
    updateUserBackgroundImage(input: $input) {
      id
      backgroundUrl
    }
  }
`);
