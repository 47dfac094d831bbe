import { faUser } from '@fortawesome/free-solid-svg-icons';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { useHistory } from 'app/_helpers/history';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { isNative } from 'lib/bridge';
import { Icon } from 'lib/components/Icon';
import { Spinner } from 'lib/components/Spinner';
import { styled, T3 } from 'lib/styling';
import { Suspense } from 'react';
import { useProfileContext } from './ProfileContext/ProfileContext';
import { ProfileHeading } from './ProfileHeading';
import { locationHash, profileTabs } from './profileTabs';

/** A profile with its settings tabs, for those who may edit it. The URL's hash selects the tab. */
export function UserSettingsEditMode({ user }: { user: Profile }) {
  const { pathname, search, hash } = useHistory().location;
  const { translate } = useTranslation();
  const { isOwnProfile } = useProfileContext();
  const offered = profileTabs.filter((tab) => !tab.isForDevice || (isNative() && isOwnProfile));

  const tabs = offered.map(({ id, hash, icon, labelId, Body }) => ({
    id,
    route: pathname + search + hash,
    label: (
      <span role="img" aria-label={translate(labelId)}>
        <Icon icon={icon} size={2} title={translate(labelId)} />
      </span>
    ),
    component: (
      <FailureBoundary>
        <Suspense fallback={<Spinner isRelative size={40} />}>
          <Body user={user} />
        </Suspense>
      </FailureBoundary>
    ),
  }));
  return (
    <>
      <Header>
        <Icon icon={faUser} />
        <Name as="div">
          <ProfileHeading>{user.displayName}</ProfileHeading>
        </Name>
      </Header>
      <div>
        <ScrollAdjustableTabHeader
          tertiary
          tabs={tabs}
          defaultSelected={locationHash(offered, hash)}
        />
      </div>
    </>
  );
}

const Header = styled.div`
  display: flex;
  align-items: center;
  padding: 0.25rem 0.5rem 0.25rem 0.25rem;
`;

const Name = styled(T3)`
  min-width: 0;
  overflow-wrap: anywhere;
`;
