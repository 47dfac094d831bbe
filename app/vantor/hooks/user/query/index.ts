export { useIsLoggedInAs } from './useIsLoggedInAs';
export { useMemberProfile } from './useMemberProfile';
export { useUser } from './useUser';
export { useUserAuthType } from './useUserAuthType';
export { useUsersByIds } from './useUsersByIds';
