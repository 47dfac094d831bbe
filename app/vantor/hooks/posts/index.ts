export * from './mutations';
export * from './PostListRefetchContext';
export * from './query';
export * from './subscriptions';
