import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UpdatePersonalHomefeedAppsMutation,
  UpdatePersonalHomefeedAppsMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { PERSONAL_HOMEFEED_APPS_FIELDS } from '../fragments/personalHomefeedDetailsFragment';

/** Saves which links the member has above the home feed, and their order. */
export const UPDATE_PERSONAL_HOMEFEED_APPS: TypedDocumentNode<
  UpdatePersonalHomefeedAppsMutation,
  UpdatePersonalHomefeedAppsMutationVariables
> = gql`
  mutation UpdatePersonalHomefeedApps($input: UpdatePersonHomefeedAppsInput!) {
    updatePersonalHomefeedApps(input: $input) {
      ...personalHomefeedAppsFields
    }
  }
  ${PERSONAL_HOMEFEED_APPS_FIELDS}
`;
