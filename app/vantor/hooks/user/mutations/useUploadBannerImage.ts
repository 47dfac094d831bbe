import { useImageUpload } from './useImageUpload';
import { useUpdateUserBackgroundImage } from './useUpdateUserBackgroundImage';

/** Uploads an image and makes it a member's banner. */
export function useUploadBannerImage({ userId }: { userId: number }) {
  const { updateBackgroundImage } = useUpdateUserBackgroundImage({ userId });
  return useImageUpload<{ thumbnail_url?: string }>(
    { uploadRelativePath: '/atoms.json?visible=1', fileKey: 'atom' },
    ({ thumbnail_url }) => updateBackgroundImage({ relativeUrl: thumbnail_url }),
  );
}
