import { StyledBorderLessContainer } from 'app/_components/Modals/StyledBorderLessContainer';
import { history } from 'app/_helpers/history';
import { SplitPaneContextProvider } from 'app/navigation/SplitPane/SplitPaneContext';
import { useEffect } from 'react';
import type { ProfileProps } from './ProfileContext/ProfileContext';
import { UserSettings } from './UserSettings';

export default function UserProfileModalBody({ userId, toggleRightDrawer }: ProfileProps) {
  useRestoreHash();
  return (
    <StyledBorderLessContainer>
      {/* The profile's lists need a split pane, and dialogs render outside the frame's. */}
      <SplitPaneContextProvider showDetails={false}>
        <UserSettings userId={userId} toggleRightDrawer={toggleRightDrawer} />
      </SplitPaneContextProvider>
    </StyledBorderLessContainer>
  );
}

/**
 * The dialog's tabs change the page's hash. Left behind, it would select that tab on a profile
 * under the dialog, and in the next dialog: another member's account settings, unasked.
 */
function useRestoreHash() {
  useEffect(() => {
    const { pathname, search, hash, state } = history.location;
    return () => {
      const now = history.location;
      if (now.pathname === pathname && now.search === search && now.hash !== hash)
        void history.replace(pathname + search + hash, state);
    };
  }, []);
}
