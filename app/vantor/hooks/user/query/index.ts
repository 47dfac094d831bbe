export { useIsLoggedInAs } from './useIsLoggedInAs';
export { useMemberProfile } from './useMemberProfile';
export { useOnlineUsers } from './useOnlineUsers';
export { useUser } from './useUser';
export { useUserAuthType } from './useUserAuthType';
export { useUsersByIds } from './useUsersByIds';
