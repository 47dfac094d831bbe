import { useLazyMemberProfile } from 'app/vantor/hooks/user/query/useLazyMemberProfile';
import { useImageUpload } from './useImageUpload';

/** Replaces a member's picture, then refetches the profile to get its URL into the cache. */
export function useUploadProfileImage({ userId }: { userId: string | number }) {
  const { getMemberProfile } = useLazyMemberProfile({ fetchPolicy: 'network-only' });
  return useImageUpload(
    { uploadRelativePath: `/members/${userId}.json`, fileKey: 'user_avatar_src' },
    () => getMemberProfile({ userId }),
  );
}
