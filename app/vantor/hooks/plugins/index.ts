export { useCreatePlugin } from './mutations/useCreatePlugin';
export { useSetPluginActive } from './mutations/useSetPluginActive';
export { useSetPluginInactive } from './mutations/useSetPluginInactive';
export { useUpdatePlugin } from './mutations/useUpdatePlugin';
export * from './query';
