export { useAllPostsReadHomefeedSubscriptions } from './useAllPostsReadHomefeedSubscriptions';
export { useAllPostsReadRoomSubscriptions } from './useAllPostsReadRoomSubscriptions';
export { usePostPublishedInHomefeedSubscription } from './usePostPublishedInHomefeedSubscription';
export { usePostPublishedInRoomSubscription } from './usePostPublishedInRoomSubscription';
export { usePostPublishedSubscription } from './usePostPublishedSubscription';
export { useRecurringEventsDoneProcessing } from './useRecurringEventsDoneProcessing';
export { useScormCompletedSubscription } from './useScormCompletedSubscription';
