/*
 * Renders a button that tells the reader about unmet prerequisites and opens a modal with the
 * whole list, completed posts included.
 */
import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import type { Prerequisite } from 'app/_components/Modals/modalBodies/PrerequisitesModalBody';
import { Translate } from 'app/_translate';
import { Button } from 'lib/ui';
import type { FieldProps } from '../FieldProps';

/** A notice shown while any prerequisite post is incomplete. */
export function PrerequisitesViewMode({ savedValue }: FieldProps) {
  const { openModal } = useModal();
  const prerequisites: Prerequisite[] = Array.isArray(savedValue) ? savedValue : [];
  // Only an explicit false counts as incomplete. An entry without the flag doesn't bring up the
  // notice, and neither does an empty list or a value that is no array.
  if (!prerequisites.some(({ completed }) => completed === false)) return null;
  const explain = () =>
    openModal(
      ModalType.prerequisites,
      { title: <Translate id="prerequisites" />, width: '21.875rem' },
      { prerequisites },
    );
  return (
    <Button
      tertiary
      withBorder
      rightIcon={faInfoCircle}
      text={<Translate id="prerequisites_not_fulfilled" />}
      onClick={explain}
    />
  );
}
