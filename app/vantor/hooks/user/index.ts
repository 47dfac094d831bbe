export { useSwitchBackUser } from '../session/useSwitchBackUser';
export { useSwitchUser } from '../session/useSwitchUser';
export { useNotifyUserIsOnline } from './mutations/useNotifyUserIsOnline';
export * from './query';
