import { StyledBorderLessContainer } from 'app/_components/Modals/StyledBorderLessContainer';
import { SplitPaneContextProvider } from 'app/navigation/SplitPane/SplitPaneContext';
import type { ProfileProps } from './ProfileContext/ProfileContext';
import { UserSettings } from './UserSettings';

export default function UserProfileModalBody({ userId, toggleRightDrawer }: ProfileProps) {
  return (
    <StyledBorderLessContainer>
      {/* The profile's lists need a split pane, and dialogs render outside the frame's. */}
      <SplitPaneContextProvider showDetails={false}>
        <UserSettings userId={userId} toggleRightDrawer={toggleRightDrawer} />
      </SplitPaneContextProvider>
    </StyledBorderLessContainer>
  );
}
