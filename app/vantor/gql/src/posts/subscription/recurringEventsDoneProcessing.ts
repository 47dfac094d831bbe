import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  RecurringEventsDoneProcessingSubscription,
  RecurringEventsDoneProcessingSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when the server has created all events of a series. */
export const RECURRING_EVENTS_DONE_PROCESSING: TypedDocumentNode<
  RecurringEventsDoneProcessingSubscription,
  RecurringEventsDoneProcessingSubscriptionVariables
> = gql`
  subscription RecurringEventsDoneProcessing($appId: Int!, $folderId: Int) {
    recurringEventsDoneProcessing(appId: $appId, folderId: $folderId)
  }
`;
