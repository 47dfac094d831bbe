import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons';
import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import { useAddBadgeToUser } from 'app/vantor/hooks/badges/mutations/useAddBadgeToUser';
import { useAllBadges } from 'app/vantor/hooks/badges/query/useAllBadges';
import { recordsOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useMemberProfile } from 'app/vantor/hooks/user/query/useMemberProfile';
import { styled } from 'lib/styling';
import { DialogName } from '../DialogTitleId';
import { Action, Actions, CancelAction, QuestionBody } from './actions';

interface AddBadgeToUserProps {
  userId: number;
  closeModal: () => void;
}

const NO_BADGE = { selection: [] as SearchEntity[], showInProfile: false };

/** Awards a badge to a member, with a preview of their avatar. */
export default function AddBadgeToUserModalBody({ userId, closeModal }: AddBadgeToUserProps) {
  const { data: user } = useMemberProfile(userId);
  const { addBadgeToUser, loading } = useAddBadgeToUser();
  const { enqueueSnackbar } = useSnackbar();
  const [award, setAward] = useUnsavedState(`new badge of member ${userId}`, NO_BADGE);
  const { selection, showInProfile } = award;

  const [badge] = recordsOf('badge', selection);
  const held = user?.badges.filter(({ deleted }) => !deleted) ?? [];
  const { data: badges } = useAllBadges();
  const byAttribute = badges.filter(({ associationType }) => associationType !== 'manual');
  const previewed = badge ? [{ id: 0, showInProfile, deleted: false, badge }, ...held] : held;

  const save = async () => {
    if (!badge || loading) return;
    await addBadgeToUser({ userId, badgeId: badge.id, showInProfile });
    enqueueSnackbar(<Translate id="badge_add_success" />);
    closeModal();
  };

  return (
    <Body>
      <DialogName>
        <Translate id="add_badge" />
      </DialogName>
      <Row>
        <AsyncSearchAutoComplete
          type={SearchType.badge}
          label={<Translate id="add_badge_to_member" />}
          value={selection}
          suppressionList={[...held.map((award) => award.badge), ...byAttribute].map(
            ({ id }) => `badge-${id}`,
          )}
          onStateChange={(selection) => setAward({ ...award, selection })}
        />
        {user && <UserAvatar user={{ ...user, badges: previewed }} size={80} />}
      </Row>
      <Checkbox
        inlineLabel
        label={<Translate id="show_in_profile_label" />}
        checked={showInProfile}
        onChange={() => setAward({ ...award, showInProfile: !showInProfile })}
      />
      <Actions>
        <CancelAction onClick={closeModal} />
        <Action
          rightIcon={faFloppyDisk}
          text={<Translate id="save" />}
          disabled={!badge}
          loading={loading}
          onClick={save}
        />
      </Actions>
    </Body>
  );
}

const Body = styled(QuestionBody)`
  width: 37.5rem;
`;

/** The padding leaves room for the badges around the avatar. */
const Row = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr) 5rem;
  align-items: center;
  gap: 1.5rem;
  padding: 1.5rem 1.5rem 1.5rem 0;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    grid-template-columns: minmax(0, 1fr);
    padding: 1rem 0 0.5rem;
    > :nth-of-type(2) {
      order: -1;
      justify-self: center;
    }
  }
`;
