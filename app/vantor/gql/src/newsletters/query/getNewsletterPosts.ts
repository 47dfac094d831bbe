import { graphql } from 'app/vantor/gql/graphql';

export const GET_NEWSLETTER_POSTS = graphql(`
  query GetNewsletterPosts($input: GetNewsletterPostsInput!) {
    getNewsletterPosts(input: $input) {
      id
      content {
        id
        title
        form
        attachments {
          id
          name
          url
          inline
          note
          type
          extension
          size
        }
      }
      user {
        id
        displayName
        avatarSrc
      }
    }
  }
`);
