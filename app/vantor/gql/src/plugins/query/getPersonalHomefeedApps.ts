import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPersonalHomefeedAppsQuery,
  GetPersonalHomefeedAppsQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { PERSONAL_HOMEFEED_APPS_FIELDS } from '../fragments/personalHomefeedDetailsFragment';

/** The links above the home feed, as the member has arranged them. */
export const GET_PERSONAL_HOMEFEED_APPS: TypedDocumentNode<
  GetPersonalHomefeedAppsQuery,
  GetPersonalHomefeedAppsQueryVariables
> = gql`
  query GetPersonalHomefeedApps {
    getPersonalHomefeedApps {
      ...personalHomefeedAppsFields
    }
  }
  ${PERSONAL_HOMEFEED_APPS_FIELDS}
`;
