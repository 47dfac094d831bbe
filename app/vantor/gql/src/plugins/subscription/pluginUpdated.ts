import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  PluginUpdatedSubscription,
  PluginUpdatedSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';
import { PLUGIN_DETAILS_FIELDS } from '../fragments/pluginDetailsFragment';

/** Emits when a plugin changes. */
export const PLUGIN_UPDATED: TypedDocumentNode<
  PluginUpdatedSubscription,
  PluginUpdatedSubscriptionVariables
> = gql`
  subscription PluginUpdated($appId: Int!) {
    pluginUpdated(appId: $appId) {
      ...pluginDetailsFields
    }
  }
  ${PLUGIN_DETAILS_FIELDS}
`;
