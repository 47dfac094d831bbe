import { faEye } from '@fortawesome/free-solid-svg-icons';
import { useOpenUserProfileModal } from 'app/_components/Modals/useOpenUserProfileModal';
import { useTranslate } from 'app/_translate';
import { Button } from 'lib/ui';

interface ExpandRowButtonProps {
  userId: number;
  /** The cell's, so that the arrow keys reach the button. */
  tabIndex: 0 | -1;
}

/** Opens the profile of the member in this row. */
export function ExpandRowButton({ userId, tabIndex }: ExpandRowButtonProps) {
  const label = useTranslate({ id: 'profile' });
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <Button
      tertiary
      width="auto"
      rightIcon={faEye}
      title={label}
      aria-label={label}
      tabIndex={tabIndex}
      onClick={() => openUserProfileModal({ userId })}
    />
  );
}
