import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Input } from 'app/_components/FormElements/Input';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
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
  const { translate } = useTranslation();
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
      enqueueSnackbar(translate('field_template_created'));
    });
  return (
    <QuestionBody>
      <DialogForm>
        <Input
          padded
          autoFocus
          label={translate('field_template_name')}
          value={fields.name}
          onChange={({ target }) => edit({ name: target.value })}
        />
        <Input
          padded
          label={translate('field_template_description')}
          value={fields.description}
          onChange={({ target }) => edit({ description: target.value })}
        />
        <Button
          type="submit"
          loading={isSaving}
          rightIcon={faChevronRight}
          text={translate('field_template_create')}
          onClick={create}
        />
      </DialogForm>
    </QuestionBody>
  );
}
