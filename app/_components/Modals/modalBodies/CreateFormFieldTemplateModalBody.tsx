import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useCreateFormFieldTemplateFromField } from 'app/vantor/hooks/forms/mutations/useCreateFormFieldTemplateFromField';
import { Button } from 'lib/ui';
import { useState } from 'react';
import { QuestionBody } from './actions';
import { DialogForm } from './DialogForm';

interface CreateFormFieldTemplateProps {
  formFieldId: number;
  closeModal: () => void;
}

/** Saves a form's field as a template for new fields. */
export default function CreateFormFieldTemplateModalBody({
  formFieldId,
  closeModal,
}: CreateFormFieldTemplateProps) {
  const { crateFormFieldTemplateFromField, loading } = useCreateFormFieldTemplateFromField({
    formFieldId,
  });
  const { enqueueSnackbar } = useSnackbar();
  const [name, setName] = useState('');
  const [description, setDescription] = useState('');

  const create = async () => {
    if (loading) return;
    const { data } = await crateFormFieldTemplateFromField({ name, description });
    if (!data?.crateFormFieldTemplateFromField) return;
    closeModal();
    enqueueSnackbar('Form field template successfully created');
  };
  return (
    <QuestionBody>
      <DialogForm>
        <Input
          padded
          autoFocus
          label="Template name (identifier)"
          value={name}
          onChange={({ target }) => setName(target.value)}
        />
        <Input
          padded
          label="Template description"
          value={description}
          onChange={({ target }) => setDescription(target.value)}
        />
        <Button
          type="submit"
          loading={loading}
          rightIcon={faChevronRight}
          text="Create form field template"
          onClick={create}
        />
      </DialogForm>
    </QuestionBody>
  );
}
