import { faKey, faUsers } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Container } from 'app/_components/FormElements/Container';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { adminLevelLabelMap } from 'app/types';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { Icon } from 'lib/components/Icon';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useCopyUserPermissionsContext } from './CopyUserPermissionsContext';
import { CopyUserPermissionsRoomMermberships } from './CopyUserPermissionsRoomMermberships';
import { copiedRole, toggled } from './copiedPermissions';

/** The source's role, groups and rooms. All are copied unless they are unticked. */
export function FromUserPermissions() {
  const { translate } = useTranslation();
  const { profile } = useCopyUserPermissionsContext();
  if (!profile.data) {
    if (profile.error) return <LoadFailure error={profile.error} onRetry={profile.refetch} />;
    return <Spinner isRelative size={44} text={translate('permissions_loading')} />;
  }
  return (
    <Container label={<Translate id="copy_permissions_header" />}>
      <Column>
        <CopyUserPermissionsAccountRole profile={profile.data} />
        <CopyUserPermissionsUserGroups groups={profile.data.groups} />
        <Container label={<Translate id="room_membership" />}>
          <CopyUserPermissionsRoomMermberships />
        </Container>
      </Column>
    </Container>
  );
}

function CopyUserPermissionsAccountRole({ profile }: { profile: Profile }) {
  const { choices, choose } = useCopyUserPermissionsContext();
  const { adminLevel } = profile;
  const isSuperAdmin = adminLevel === 'super';
  return (
    <Container label={<Translate id={isSuperAdmin ? 'account_role_copied' : 'account_role'} />}>
      <Entry>
        <EntryIcon icon={faKey} isGrey={isSuperAdmin} />
        <Checkbox
          inlineLabel
          label={<Translate id={adminLevelLabelMap[adminLevel]} />}
          checked={copiedRole(profile, choices) === adminLevel}
          disabled={isSuperAdmin}
          onChange={() => choose(({ leavesOutRole }) => ({ leavesOutRole: !leavesOutRole }))}
        />
      </Entry>
    </Container>
  );
}

function CopyUserPermissionsUserGroups({ groups }: Pick<Profile, 'groups'>) {
  const { choices, choose } = useCopyUserPermissionsContext();
  return (
    <Container label={<Translate id="user_groups" />}>
      {groups.map(({ id, name, isSystemGroup }) => (
        <Entry key={id}>
          <EntryIcon icon={faUsers} isGrey={isSystemGroup} />
          <Checkbox
            inlineLabel
            label={name}
            checked={!choices.leftOutGroupIds.includes(id)}
            disabled={isSystemGroup}
            onChange={() =>
              choose(({ leftOutGroupIds }) => ({ leftOutGroupIds: toggled(leftOutGroupIds, id) }))
            }
          />
        </Entry>
      ))}
    </Container>
  );
}

const Column = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
`;

const Entry = styled.div`
  display: flex;
  align-items: center;
  & + & {
    margin-top: 0.25rem;
  }
`;

const EntryIcon = styled(Icon, { shouldForwardProp: (name) => name !== 'isGrey' })<{
  isGrey: boolean;
}>`
  color: ${({ theme, isGrey }) => theme.color.neutral[isGrey ? 400 : 600]};
`;
