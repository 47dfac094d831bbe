import { QuestionBody } from 'app/_components/Modals/modalBodies/actions';
import { BadgeAddEditMode } from './BadgeAddEditMode';

export default function CreateNewBadgeModalBody({ closeModal }: { closeModal: () => void }) {
  return (
    <QuestionBody style={{ width: '37.5rem' }}>
      <BadgeAddEditMode onCancel={closeModal} />
    </QuestionBody>
  );
}
