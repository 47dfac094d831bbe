import { StyledBorderLessContainer } from 'app/_components/Modals/StyledBorderLessContainer';
import type { ProfileProps } from './ProfileContext/ProfileContext';
import { UserSettings } from './UserSettings';

export default function UserProfileModalBody({ userId, toggleRightDrawer }: ProfileProps) {
  return (
    <StyledBorderLessContainer>
      <UserSettings userId={userId} toggleRightDrawer={toggleRightDrawer} />
    </StyledBorderLessContainer>
  );
}
