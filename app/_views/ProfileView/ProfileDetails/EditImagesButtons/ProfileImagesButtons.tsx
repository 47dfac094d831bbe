import { EditImagesButtons } from 'app/_components/IconCover/EditImagesButtons';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { ResetProfileBanner, ResetProfileImage } from './resetImages';
import { SelectBannerImage, SelectProfileImage } from './selectImages';

/** Replaces or removes a profile's picture and banner. Changes take effect without a save. */
export const ProfileImagesButtons = ({ user }: { user: Profile }) => (
  <ShowHideWrapper id="profile-edit-images-buttons">
    <EditImagesButtons
      uploadIconComponent={<SelectProfileImage userId={user.id} />}
      uploadCoverComponent={<SelectBannerImage userId={user.id} />}
      resetIconComponent={<ResetProfileImage user={user} />}
      resetCoverComponent={<ResetProfileBanner user={user} />}
    />
  </ShowHideWrapper>
);
