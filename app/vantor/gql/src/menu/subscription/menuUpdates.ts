import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  MenuUpdatesSubscription,
  MenuUpdatesSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when a member's menu changes. User id 0 means everybody. */
export const MENU_UPDATES: TypedDocumentNode<
  MenuUpdatesSubscription,
  MenuUpdatesSubscriptionVariables
> = gql`
  subscription MenuUpdates($appId: Int!, $userId: Int) {
    menuUpdates(appId: $appId, userId: $userId) {
      appId
      userId
    }
  }
`;
