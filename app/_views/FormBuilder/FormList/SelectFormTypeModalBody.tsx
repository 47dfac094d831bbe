/*
 * Lists the base forms found among the given ones and opens the create dialog for the chosen one.
 * This dialog stays open below it and passes its `closeModal` along as `closeTemplateModal`, so
 * that both can close once a copy is made. Closing the create dialog without a copy leads back to
 * this choice.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { Translate, useTranslate } from 'app/_translate';
import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { baseFormsIn } from './baseForms';
import { FormDialog, FormDialogTitle } from './FormDialog';
import { getFormIcon } from './formTypeIconMap';

interface SelectFormTypeProps {
  /** The forms to look for base forms in. */
  forms: Form[];
  closeModal: () => void;
}

/** Offers the base forms, from which new forms are copied. */
export default function SelectFormTypeModalBody({ forms, closeModal }: SelectFormTypeProps) {
  // Two forms named Task of type task give one row, for the earlier one. A form named Task of
  // another type gives none.
  const baseForms = baseFormsIn(forms);
  return (
    <FormDialog width="25rem">
      <FormDialogTitle id={useDialogTitleId()}>
        <Translate id="create_new_form" />
      </FormDialogTitle>
      <T6>
        <Translate id="create_form_choose_type_blurb" />
      </T6>
      {baseForms.map((form) => (
        <FormTypeItem key={form.id} form={form} closeTemplateModal={closeModal} />
      ))}
      {baseForms.length === 0 && <NoItemsInList />}
    </FormDialog>
  );
}

interface FormTypeItemProps {
  form: Form;
  closeTemplateModal: () => void;
}

function FormTypeItem({ form, closeTemplateModal }: FormTypeItemProps) {
  const { openModal } = useModal();
  // The form's name fills the phrase's `type`. The label is also the button's title, since the
  // button itself shows just an icon.
  const label = useTranslate({ id: 'create_form_with_type', extraProps: { type: form.name } });
  // The id is enough, as the create dialog loads the form itself.
  const open = () =>
    openModal(ModalType.createForm, { noPadding: true }, { formId: form.id, closeTemplateModal });
  return (
    <Container>
      <Row>
        <Icon icon={getFormIcon(form.type)} />
        <Label>{label}</Label>
        <Button center width="2.5rem" rightIcon={faPlus} title={label} onClick={open} />
      </Row>
    </Container>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.25rem;
`;

/**
 * Fills the row, so the buttons line up on the right however long the labels are.
 */
const Label = styled(T6)`
  flex: 1;
  min-width: 0;
  overflow-wrap: anywhere;
`;
