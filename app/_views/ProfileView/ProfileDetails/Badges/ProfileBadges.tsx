import { faAward } from '@fortawesome/free-solid-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useScrollToBadgesContext } from 'app/_components/Profile/ScrollToBadgesContext';
import { useRestoreFocus } from 'app/_helpers/hooks/useRestoreFocus';
import { Translate } from 'app/_translate';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useImperativeHandle } from 'react';
import { ProfileBadge } from './ProfileBadge';

/** A member's badges, including those that aren't shown on the avatar. */
export function ProfileBadges({ badges, userId }: Pick<Profile, 'badges'> & { userId: number }) {
  const held = badges.filter(({ deleted }) => !deleted);
  const block = useRestoreFocus(held.length);
  useImperativeHandle(useScrollToBadgesContext()?.ref, () => block.current as HTMLDivElement);
  return (
    <Block ref={block}>
      {held.length > 0 && (
        <Container label={<Translate id="badges" />}>
          <Rows>
            {held.map(({ id, badge, showInProfile }) => (
              <ProfileBadge key={badge.id} {...{ id, badge, showInProfile, userId }} />
            ))}
          </Rows>
        </Container>
      )}
      <AddBadgeButton userId={userId} />
    </Block>
  );
}

function AddBadgeButton({ userId }: { userId: number }) {
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const { openModal } = useModal();
  if (!isAppAdmin) return null;
  return (
    <AwardButton
      width="auto"
      rightIcon={faAward}
      text={<Translate id="add_badge" />}
      onClick={() => openModal(ModalType.addBadgeToUser, {}, { userId })}
    />
  );
}

const Block = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.5rem;
  &:empty {
    display: none;
  }
`;

const Rows = styled.ul`
  display: grid;
  gap: 0.5rem;
  margin: 0;
  padding: 0;
`;

const AwardButton = styled(Button)`
  justify-self: end;
  padding-left: 0.75rem;
`;
