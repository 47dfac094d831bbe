import { IconCoverComponent } from 'app/_components/IconCover/IconCoverComponent';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';

/** What everybody sees of a member. */
export function ProfileDetails({ user }: { user: Profile }) {
  return (
    <IconCoverComponent
      entity="profile"
      backgroundUrl={user.backgroundUrl}
      displayText={user.displayName}
    />
  );
}
