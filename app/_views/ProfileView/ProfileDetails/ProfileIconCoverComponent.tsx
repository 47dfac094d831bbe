import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { IconCoverComponent } from 'app/_components/IconCover/IconCoverComponent';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { Translate } from 'app/_translate';
import { useHandleReindex } from 'app/_views/useHandleReindex';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { decodeHTML } from 'lib/decodeHTML';
import { styled } from 'lib/styling';
import type { MouseEvent } from 'react';
import { ModeType, useEditedProfile } from '../ProfileContext/EditedProfile';
import { useProfileContext } from '../ProfileContext/ProfileContext';
import { ProfileHeading } from '../ProfileHeading';
import { ProfileSubscribeButton, SendMessageButton } from './profileButtons';

function nameAndJob({ displayName, customFormFields }: Profile) {
  const job = decodeHTML(String(customFormFields?.job_title?.value ?? ''));
  return job ? `${displayName}\u00a0 \u00a0(${job})` : displayName;
}

export function ProfileIconCoverComponent({ user }: { user: Profile }) {
  const { allowEdit, isOwnProfile } = useProfileContext();
  const { mode, setMode } = useEditedProfile();
  const { handleReindex, reindexTitle } = useHandleReindex();
  const isViewing = mode === ModeType.view;

  const reindex = (event: MouseEvent) => {
    const title = reindexTitle('user', user.displayName);
    handleReindex({ event, type: 'user', title, id: user.id });
  };
  // With the settings tabs, the heading is above them.
  const Name = allowEdit ? Selectable : ProfileHeading;
  return (
    <IconCoverComponent
      entity="profile"
      backgroundUrl={user.backgroundUrl}
      displayText={<Name>{nameAndJob(user)}</Name>}
      iconComponent={
        <Avatar onContextMenu={reindex}>
          <UserAvatar user={user} size={80} />
        </Avatar>
      }
      actionButtonsComponent={
        isViewing &&
        !user.disabled &&
        !isOwnProfile && (
          <>
            <ShowHideWrapper id="profile-send-private-message">
              <SendMessageButton user={user} />
            </ShowHideWrapper>
            <ProfileSubscribeButton user={user} />
          </>
        )
      }
      showEditButton={allowEdit && isViewing}
      onEditClick={() => setMode(ModeType.edit)}
      disabled={user.disabled}
      disabledText={<Translate id="user_currently_disabled" />}
    />
  );
}

const Selectable = styled.span`
  user-select: text;
`;

const Avatar = styled.div`
  display: flex;
`;
