import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetAllPluginsQuery,
  GetAllPluginsQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { PLUGIN_DETAILS_FIELDS } from '../fragments/pluginDetailsFragment';

/** All of the organisation's plugins, for administrators. */
export const GET_ALL_PLUGINS: TypedDocumentNode<GetAllPluginsQuery, GetAllPluginsQueryVariables> =
  gql`
  query GetAllPlugins {
    getAllPlugins {
      ...pluginDetailsFields
    }
  }
  ${PLUGIN_DETAILS_FIELDS}
`;
