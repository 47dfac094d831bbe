/*
 * Opens the dialog in which a base form is chosen and passes its forms on to it. FormList hands in
 * the forms that match the search, so the search text narrows the base forms on offer too.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslate } from 'app/_translate';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { Button } from 'lib/ui';

/** Offers the base forms among `forms` as the start of a new one. */
export function CreateNewFormButton({ forms }: { forms: Form[] }) {
  const { openModal } = useModal();
  return (
    <Button
      center
      width="2.5rem"
      rightIcon={faPlus}
      title={useTranslate({ id: 'create_new_form' })}
      onClick={() => openModal(ModalType.selectFormType, { noPadding: true }, { forms })}
    />
  );
}
