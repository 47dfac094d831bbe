import { FailureBoundary } from 'app/_components/FailureBoundary';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { Translate } from 'app/_translate';
import { useBadgesEnabled } from 'app/vantor/hooks/settings/useBadgesEnabled';
import { useOrgChartsEnabled } from 'app/vantor/hooks/settings/useOrgChartsEnabled';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { styled } from 'lib/styling';
import { useEffect, useRef } from 'react';
import { ModeType, useEditedProfile } from '../ProfileContext/EditedProfile';
import { TopLabel } from '../TopLabel';
import { ProfileBadges } from './Badges/ProfileBadges';
import { ScrollToBadgesContextProvider } from './Badges/ScrollToBadgesContextProvider';
import { ProfileImagesButtons } from './EditImagesButtons/ProfileImagesButtons';
import { MembershipTabs } from './MembershipTabs';
import { ProfileFormContents } from './ProfileFormContents';
import { ProfileIconCoverComponent } from './ProfileIconCoverComponent';
import { ReportProfileButton, ViewAllPostsButton } from './profileButtons';
import { DownloadProfileReportButton } from './Report/DownloadProfileReportButton';
import { UserOrgCharts } from './UserOrgCharts/UserOrgCharts';

/** What everybody sees of a member, and the form that edits it. */
export function ProfileDetails({ user }: { user: Profile }) {
  const { mode } = useEditedProfile();
  const isEditing = mode === ModeType.edit;
  const hasBadges = useBadgesEnabled();
  const hasOrgCharts = useOrgChartsEnabled();
  const details = useFocusOnChange(mode);
  return (
    <Details ref={details} tabIndex={-1}>
      {isEditing && <TopLabel label={<Translate id="profile" />} />}
      <ScrollToBadgesContextProvider>
        <ProfileIconCoverComponent user={user} />
        <Column>
          {isEditing && <ProfileImagesButtons user={user} />}
          <ProfileFormContents user={user} />
          {!isEditing && (
            <Sections>
              <ViewAllPostsButton user={user} />
              <ReportProfileButton user={user} />
              <DownloadProfileReportButton user={user} />
              {hasBadges && (
                <FailureBoundary>
                  <ProfileBadges badges={user.badges} userId={user.id} />
                </FailureBoundary>
              )}
              {hasOrgCharts && (
                <FailureBoundary>
                  <UserOrgCharts userId={user.id} />
                </FailureBoundary>
              )}
              <MembershipTabs userId={user.id} />
            </Sections>
          )}
        </Column>
      </ScrollToBadgesContextProvider>
    </Details>
  );
}

/** The button that switches the mode unmounts, so focus and scroll go back to the top. */
function useFocusOnChange(mode: ModeType) {
  const element = useRef<HTMLDivElement>(null);
  const lastMode = useRef(mode);
  useEffect(() => {
    if (lastMode.current === mode || !element.current) return;
    lastMode.current = mode;
    element.current.focus({ preventScroll: true });
    scrollIntoView(element.current, { align: 'top', offset: window.innerHeight, duration: 0 });
  }, [mode]);
  return element;
}

const Details = styled.div`
  padding-bottom: 0.75rem;
  outline: none;
`;

const Column = styled.div`
  width: 25rem;
  max-width: calc(100% - 1rem);
  margin: 0.5rem auto 0;
`;

const Sections = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin-top: 0.75rem;
`;
