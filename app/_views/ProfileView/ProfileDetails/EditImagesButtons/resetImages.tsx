import { faImage, faUserCircle } from '@fortawesome/free-solid-svg-icons';
import { ResetImageButton } from 'app/_components/IconCover/ResetImageButton';
import { useResetProfileAvatar } from 'app/vantor/hooks/user/mutations/useResetProfileAvatar';
import { useResetProfileBanner } from 'app/vantor/hooks/user/mutations/useResetProfileBanner';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';

export function ResetProfileImage({ user }: { user: Profile }) {
  const { resetProfileAvatar, loading } = useResetProfileAvatar({ userId: user.id });
  return (
    <ResetImageButton
      icon={faUserCircle}
      labelId="reset_profile_avatar"
      titleId="confirm_avatar_reset"
      progressId="resetting_profile_avatar"
      disabled={!user.avatarSrc}
      loading={loading}
      onConfirm={resetProfileAvatar}
    />
  );
}

export function ResetProfileBanner({ user }: { user: Profile }) {
  const { resetProfileBanner, loading } = useResetProfileBanner({ userId: user.id });
  return (
    <ResetImageButton
      icon={faImage}
      labelId="reset_profile_banner"
      titleId="confirm_banner_reset"
      progressId="resetting_profile_banner"
      disabled={!user.backgroundUrl}
      loading={loading}
      onConfirm={resetProfileBanner}
    />
  );
}
