import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  MenuUpdatesSubscription,
  MenuUpdatesSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Tells that a member's menu has changed; member 0 stands for everybody. */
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
