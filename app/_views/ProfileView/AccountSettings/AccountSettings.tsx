import { InformationLabel } from 'app/_components/FormElements/InformationLabel';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { Translate } from 'app/_translate';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useUserAuthType } from 'app/vantor/hooks/user/query/useUserAuthType';
import { styled } from 'lib/styling';
import type { ComponentType } from 'react';
import { TopLabel } from '../TopLabel';
import { type AccountRight, accountRights } from './accountRights';
import { AccountRole } from './adminActions/AccountRole';
import { DeleteAccount } from './adminActions/DeleteAccount';
import { DisableMember } from './adminActions/DisableMember';
import { LanguageSettings } from './adminActions/LanguageSettings';
import { LogMemberOut } from './adminActions/LogMemberOut';
import { PasswordResetButton } from './adminActions/PasswordResetButton';
import { ReactivateUser } from './adminActions/ReactivateUser';
import { ResetTutorials } from './adminActions/ResetTutorials';
import { SendPasswordRest } from './adminActions/SendPasswordRest';
import { SendWelcomeEmail } from './adminActions/SendWelcomeEmail';
import { SetMemberExternal } from './adminActions/SetMemberExternal';
import { SwitchUser } from './adminActions/SwitchUser';
import { EmailsSettings } from './EmailsSettings/EmailsSettings';
import { GroupMembership } from './GroupMembership/GroupMembership';
import { Section } from './Section';

type Action = [AccountRight, ComponentType<{ user: Profile }>];

const NotLocalNotice = () => (
  <InformationLabel padded text={<Translate id="profile_not_local_msg" />} />
);

const ADMIN_ACTIONS: Action[] = [
  ['reactivate', ReactivateUser],
  ['switchUser', ({ user }) => <SwitchUser userId={user.id} />],
  ['setExternal', SetMemberExternal],
  ['disable', DisableMember],
  ['resetTutorials', ResetTutorials],
  ['logOut', LogMemberOut],
  ['sendWelcomeEmail', SendWelcomeEmail],
  ['setPassword', PasswordResetButton],
  ['sendPasswordReset', SendPasswordRest],
  ['seeNotLocalNotice', NotLocalNotice],
];

const OWN_ACTIONS: Action[] = [
  ['setPassword', PasswordResetButton],
  ['resetTutorials', ResetTutorials],
  ['deleteAccount', DeleteAccount],
];

/** The account tab of a profile. `accountRights` decides what it offers to whom. */
export default function AccountSettings({ user }: { user: Profile }) {
  const { data: viewer } = useUser();
  const { data: authType } = useUserAuthType({ userId: user.id });
  const may = accountRights(viewer, { ...user, authType });
  const isAdmin = may('administer');
  const actions = (isAdmin ? ADMIN_ACTIONS : OWN_ACTIONS).filter(([right]) => may(right));

  return (
    // The key drops typed text and picks when the same pane moves on to another member.
    <div key={user.id}>
      <TopLabel label={<Translate id="account_settings" />} />
      <Sections>
        <Section label={isAdmin && <Translate id="actions" />}>
          {actions.map(([right, Control]) => (
            <Control key={right} user={user} />
          ))}
        </Section>
        <Section>
          <LanguageSettings />
          {viewer && viewer.id !== user.id && (
            <InformationLabel padded text={<Translate id="language_setting_own" />} />
          )}
          {may('seeRole') && <AccountRole user={user} disabled={!may('changeRole')} />}
        </Section>
        {isAdmin && <GroupMembership user={user} />}
        <ShowHideWrapper id="profile-email-settings">
          <EmailsSettings user={user} />
        </ShowHideWrapper>
      </Sections>
    </div>
  );
}

const Sections = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
  padding: 0.25rem 0.5rem 0.5rem;
`;
