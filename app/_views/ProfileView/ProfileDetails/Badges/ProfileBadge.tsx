import { faStar as faStarOutline } from '@fortawesome/free-regular-svg-icons';
import { faStar, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { Translate, useTranslate } from 'app/_translate';
import { useHideBadgeFromProfile } from 'app/vantor/hooks/badges/mutations/useHideBadgeFromProfile';
import { useRemoveBadgeFromUser } from 'app/vantor/hooks/badges/mutations/useRemoveBadgeFromUser';
import { useShowBadgeInProfile } from 'app/vantor/hooks/badges/mutations/useShowBadgeInProfile';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { Icon } from 'lib/components/Icon';
import { styled, T5, T7 } from 'lib/styling';
import { useProfileContext } from '../../ProfileContext/ProfileContext';
import { IconButton } from '../profileButtons';

type Props = Pick<Profile['badges'][number], 'id' | 'badge' | 'showInProfile'> & { userId: number };

export function ProfileBadge(props: Props) {
  const { name, iconUrl, svgIcon, associationType } = props.badge;
  const { isOwnProfile } = useProfileContext();
  const { isAppAdmin } = useGetMyUserAdminLevel();
  return (
    <Row>
      <IconImageSvgPreview size={80} src={iconUrl} svgIcon={svgIcon} />
      <Texts>
        <T5 as="div">{name}</T5>
        {associationType === 'user_attribute' && (
          <T7 as="div">
            <Translate id="user_attribute_matched" />
          </T7>
        )}
      </Texts>
      {(isOwnProfile || isAppAdmin) && <ShowHideInProfileButton {...props} />}
      {isAppAdmin && associationType === 'manual' && <RemoveBadgeButton {...props} />}
    </Row>
  );
}

function ShowHideInProfileButton({ badge: { id: badgeId, name }, showInProfile, userId }: Props) {
  const { showBadgeInProfile } = useShowBadgeInProfile({ badgeId, userId });
  const { hideBadgeFromProfile } = useHideBadgeFromProfile({ badgeId, userId });
  const label = useTranslate({
    id: showInProfile ? 'hide_badge_from_profile' : 'show_badge_in_profile',
    extraProps: { name },
  });
  return (
    <IconButton
      tertiary
      width="2.5rem"
      title={label}
      onClick={() =>
        isSecondClick() || (showInProfile ? hideBadgeFromProfile() : showBadgeInProfile())
      }
    >
      <Icon icon={showInProfile ? faStar : faStarOutline} />
    </IconButton>
  );
}

function RemoveBadgeButton({ id, badge: { id: badgeId, name }, userId }: Props) {
  const { removeBadgeFromUser, loading } = useRemoveBadgeFromUser({ id, badgeId, userId });
  const label = useTranslate({ id: 'take_back_badge', extraProps: { name } });
  return (
    <IconButton
      tertiary
      width="2.5rem"
      title={label}
      onClick={() => loading || removeBadgeFromUser()}
    >
      <Icon icon={faTrashCan} />
    </IconButton>
  );
}

const Row = styled.li`
  display: flex;
  align-items: center;
`;

const Texts = styled.div`
  flex: 1;
  min-width: 0;
  padding: 0 0.75rem;
  overflow-wrap: anywhere;
`;
