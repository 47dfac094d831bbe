/*
 * Lists the emails and user ids it was given, asks whether the badge should show in profiles, and
 * uploads the lot as one request. Parsing the file happens before this dialog opens; it receives
 * finished arrays and does not change them. A truthy result goes to `showAwards`, while without
 * one the dialog stays as it is. Two close functions are in play: the `closeModal` prop serves the
 * cancel button, and the one from `useModal` goes to the result.
 */
import { faUpload } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUploadMembersCSV } from 'app/vantor/hooks/badges/mutations/useUploadMembersCSV';
import { styled, T4, T6 } from 'lib/styling';
import { useState } from 'react';
import { useDialogTitleId } from '../DialogTitleId';
import { useModal } from '../ModalContext';
import { Action, Actions, CancelAction, QuestionBody } from './actions';
import { ScrollBox } from './BadgeMemberModalBody/ResponseParagraph';
import { useShowAwards } from './BadgeMemberModalBody/useShowAwards';

interface UploadMembersProps {
  badgeId: number;
  /**
   * Each address is also the React key of its line, so the list should hold no duplicates.
   */
  emails: string[];
  userIds: number[];
  closeModal: () => void;
}

/** Awards a badge to the members that a file lists. */
export default function UploadMembersModalBody({
  badgeId,
  emails,
  userIds,
  closeModal,
}: UploadMembersProps) {
  const { translate } = useTranslation();
  const { uploadMembers, loading } = useUploadMembersCSV({ badgeId });
  // Off unless ticked; the value at the moment of the click is what gets sent.
  const [showInProfile, setShowInProfile] = useState(false);
  const showAwards = useShowAwards();
  // Renamed because the prop of the same name closes in another way, and the two can't be swapped.
  const { closeModal: closeTop } = useModal();
  const upload = async () => {
    // The upload button stays enabled during a request, so a second click has to be dropped here
    // to avoid awarding twice.
    if (loading) return;
    const result = await uploadMembers({ showInProfile, emails, userIds });
    // By then this dialog is the top one. Its own `closeModal` would only hide it below the result.
    if (result) showAwards(result, closeTop);
  };
  return (
    <QuestionBody style={{ width: '37.5rem' }}>
      {loading && <SavingToast message={translate('uploading')} />}
      <T4 as="h2" id={useDialogTitleId()} style={{ margin: 0 }}>
        {translate('upload_badge_users_label')}
      </T4>
      <Row>
        <T6>{translate('emails')}:</T6>
        <ScrollBox>
          {emails.map((email) => (
            <div key={email}>{email}</div>
          ))}
        </ScrollBox>
      </Row>
      <Row>
        <T6>{translate('user_ids')}:</T6>
        <ScrollBox>{userIds.join(', ')}</ScrollBox>
      </Row>
      <Checkbox
        inlineLabel
        label={translate('show_in_profile_label')}
        checked={showInProfile}
        onChange={() => setShowInProfile(!showInProfile)}
      />
      <Actions>
        <CancelAction onClick={closeModal} />
        <Action secondary text={translate('upload')} rightIcon={faUpload} onClick={upload} />
      </Actions>
    </QuestionBody>
  );
}

/**
 * Labels share a fixed first column, so both lists line up. `minmax(0, 1fr)` lets the second
 * column get narrower than its longest address.
 */
const Row = styled.div`
  display: grid;
  grid-template-columns: 8rem minmax(0, 1fr);
  margin: 0.75rem 0;
`;
