import { DialogName } from 'app/_components/Modals/DialogTitleId';
import { QuestionBody } from 'app/_components/Modals/modalBodies/actions';
import { Translate } from 'app/_translate';
import { BadgeAddEditMode } from './BadgeAddEditMode';

export default function CreateNewBadgeModalBody({ closeModal }: { closeModal: () => void }) {
  return (
    <QuestionBody style={{ width: '37.5rem' }}>
      <DialogName>
        <Translate id="create_badge" />
      </DialogName>
      <BadgeAddEditMode onCancel={closeModal} />
    </QuestionBody>
  );
}
