import { graphql } from 'app/vantor/gql/graphql';
import { COMMENT_DETAILS_FIELDS } from '../fragments/commentDetailsFields';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** A post and its comments in another language. */
export const GET_POST_LANGUAGE_TRANSLATION = graphql(
  `
    query GetPostLanguageTranslation($input: PostTranslationInput!) {
      getPostLanguageTranslation(input: $input) {
        post {
          ...postDetailsFields
        }
        comments {
          ...commentDetailsFields
        }
      }
    }
  `,
  POST_DETAILS_FIELDS,
  COMMENT_DETAILS_FIELDS,
);
