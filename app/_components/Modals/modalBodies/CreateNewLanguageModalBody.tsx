import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Input } from 'app/_components/FormElements/Input';
import { FirstVersionSaved } from 'app/_helpers/unsavedWork/FirstVersionSaved';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useCreateNewLanguage } from 'app/vantor/hooks/settings/mutations/useCreateNewLanguage';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import { type SyntheticEvent, useState } from 'react';
import { Action, Actions, CancelAction } from './actions';

interface CreateNewLanguageModalBodyProps {
  /** Called once the language exists. */
  onSave: () => void;
  closeModal: () => void;
}

const fields = [
  { name: 'name', label: <Translate id="language_name" /> },
  { name: 'code', label: <Translate id="language_code" /> },
  { name: 'region', label: <Translate id="language_region" /> },
] as const;

const blank = { name: '', code: '', region: '' };

/** Asks for a new language, and stays open with what was typed if the server refuses it. */
export default function CreateNewLanguageModalBody({
  onSave,
  closeModal,
}: CreateNewLanguageModalBodyProps) {
  const { translate } = useTranslation();
  const errorText = useErrorText();
  const { createNewLanguage } = useCreateNewLanguage();
  const {
    fields: language,
    edit,
    save,
    isSaving,
  } = useEditedRecord(blank, { name: 'language new' });
  const [failure, setFailure] = useState('');
  const isComplete = fields.every(({ name }) => language[name]);

  const submit = async (event: SyntheticEvent) => {
    event.preventDefault();
    if (!isComplete) return;
    setFailure('');
    try {
      await save(async (_changes, latest) => {
        await createNewLanguage(latest);
        closeModal();
        onSave();
      });
    } catch (error) {
      markHandled(error);
      const exists = translate('language_already_exists_warning');
      setFailure(error instanceof FirstVersionSaved ? errorText(error) : exists);
    }
  };

  return (
    <Form onSubmit={submit}>
      {fields.map(({ name, label }, index) => (
        <Input
          key={name}
          required
          autoFocus={index === 0}
          label={label}
          value={language[name]}
          onChange={({ target }) => edit({ [name]: target.value })}
        />
      ))}
      {failure && <FullWidthBanner>{failure}</FullWidthBanner>}
      <Actions>
        <CancelAction onClick={closeModal} />
        <Action text={<Translate id="save" />} disabled={!isComplete} loading={isSaving} />
      </Actions>
    </Form>
  );
}

const Form = styled.form`
  display: grid;
  gap: 0.75rem;
  width: 25rem;
  max-width: calc(100vw - 3rem);
`;
