import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Input } from 'app/_components/FormElements/Input';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useCreateFormFieldTemplateFromField } from 'app/vantor/hooks/forms/mutations/useCreateFormFieldTemplateFromField';
import { Button } from 'lib/ui';
import { QuestionBody } from './actions';
import { DialogForm } from './DialogForm';

interface CreateFormFieldTemplateProps {
  formFieldId: number;
  closeModal: () => void;
}

const blank = { name: '', description: '' };

/** Saves a form's field as a template for new fields. */
export default function CreateFormFieldTemplateModalBody({
  formFieldId,
  closeModal,
}: CreateFormFieldTemplateProps) {
  const { crateFormFieldTemplateFromField } = useCreateFormFieldTemplateFromField({
    formFieldId,
  });
  const { enqueueSnackbar } = useSnackbar();
  const { fields, edit, save, isSaving } = useEditedRecord(blank, {
    name: `template of form field ${formFieldId}`,
  });

  const create = () =>
    save(async (_changes, template) => {
      const { data } = await crateFormFieldTemplateFromField(template);
      if (!data?.crateFormFieldTemplateFromField) return false;
      closeModal();
      enqueueSnackbar('Form field template successfully created');
    });
  return (
    <QuestionBody>
      <DialogForm>
        <Input
          padded
          autoFocus
          label="Template name (identifier)"
          value={fields.name}
          onChange={({ target }) => edit({ name: target.value })}
        />
        <Input
          padded
          label="Template description"
          value={fields.description}
          onChange={({ target }) => edit({ description: target.value })}
        />
        <Button
          type="submit"
          loading={isSaving}
          rightIcon={faChevronRight}
          text="Create form field template"
          onClick={create}
        />
      </DialogForm>
    </QuestionBody>
  );
}
