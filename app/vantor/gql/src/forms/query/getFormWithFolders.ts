import { graphql } from 'app/vantor/gql/graphql';
import { FORM_DETAILS_FIELDS } from '../fragments/formDetailsFields';

/** A form and the folders bound to it, deleted ones included. */
export const GET_FORM_WITH_FOLDERS = graphql(
  `
    query GetFormWithFolders($formId: Int!, $getFolders: Boolean) {
      getForm(formId: $formId, getFolders: $getFolders) {
        ...formDetailsFields
        folders {
          id
          name
          deleted
          room {
            id
            name
            iconUrl
          }
        }
      }
    }
  `,
  FORM_DETAILS_FIELDS,
);
