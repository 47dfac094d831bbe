export { useHeaderLeftLogo } from './kinds/useHeaderLeftLogo';
export { useKeywordSearchPlugin } from './kinds/useKeywordSearchPlugin';
export { useCreatePlugin } from './mutations/useCreatePlugin';
export { useSetPluginActive } from './mutations/useSetPluginActive';
export { useSetPluginInactive } from './mutations/useSetPluginInactive';
export { useUpdatePlugin } from './mutations/useUpdatePlugin';
export * from './query';
export { usePluginUpdates } from './subscriptions/usePluginUpdates';
