import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { Radio } from 'app/_components/FormElements/Radio';
import { Select } from 'app/_components/FormElements/Select';
import { Action, Actions, CancelAction } from 'app/_components/Modals/modalBodies/actions';
import { fieldKinds } from 'app/_components/Post/fieldTypes/fieldKinds';
import { focusFirstField } from 'app/_helpers/focusFirstField';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchType } from 'app/types';
import { recordsOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { white } from 'lib/theme/themed';
import { useState } from 'react';
import { useFormFieldsState } from '../FormBuilderContext/formHooks';
import { fieldFromTemplate, nameError, newField } from './newField';

const radioOptions = [
  { value: 'formField', label: <Translate id="new_field_from_scratch" /> },
  { value: 'formFieldTemplate', label: <Translate id="new_field_from_template" /> },
];

const typeOptions = [
  { value: '', label: <Translate id="new_field_choose_type" /> },
  ...Object.entries(fieldKinds).map(([value, { name }]) => ({
    value,
    label: <Translate id={name} />,
  })),
];

/** Appends a field to the form, either of a chosen type or made from a saved template. */
export function AddNewFormField() {
  const { translate } = useTranslation();
  const { formFields, setFormFields } = useFormFieldsState();
  /** Undefined until the panel was opened for the first time. */
  const [isOpen, setIsOpen] = useState<boolean>();
  const [method, setMethod] = useState('');
  const [type, setType] = useState('');
  const [templates, setTemplates] = useState<SearchEntity[]>([]);
  const [name, setName] = useState('');
  useUnsavedWork(Boolean(isOpen && name));

  if (!isOpen) {
    return (
      <Action
        rightIcon={faPlus}
        text={<Translate id="add_new_form_field" />}
        // Closing the panel returns the focus to where it was opened.
        autoFocus={isOpen === false}
        onClick={() => setIsOpen(true)}
      />
    );
  }

  const [template] = recordsOf('formFieldTemplate', templates);
  const isFromTemplate = method === 'formFieldTemplate';
  const hasChoice = isFromTemplate ? Boolean(template) : method !== '' && type !== '';
  // Checked on every render, since the form's fields change while the panel is open.
  const error = nameError(name, formFields);

  const add = () => {
    const field =
      isFromTemplate && template ? fieldFromTemplate(name, template) : newField(name, type);
    setFormFields([...formFields, field]);
    setIsOpen(false);
    setName('');
  };
  return (
    <Panel ref={focusFirstField}>
      <Container label={translate('new_field_method')}>
        <Radio options={radioOptions} value={method} onChange={(_, value) => setMethod(value)} />
      </Container>
      {method === 'formField' && (
        <Select
          label={translate('new_field_type')}
          options={typeOptions}
          value={type}
          onChange={({ target }) => setType(String(target.value))}
        />
      )}
      {isFromTemplate && (
        <AsyncSearchAutoComplete
          label={translate('new_field_template')}
          type={SearchType.formFieldTemplate}
          value={templates}
          onStateChange={setTemplates}
        />
      )}
      {hasChoice && (
        <Input
          label={translate('new_field_name')}
          value={name}
          onChange={({ target }) => setName(target.value)}
          validationError={error ? { message: translate(error) } : null}
        />
      )}
      <Buttons>
        <CancelAction onClick={() => setIsOpen(false)} />
        {hasChoice && name && !error && (
          <Action rightIcon={faPlus} text={<Translate id="add_field" />} onClick={add} />
        )}
      </Buttons>
    </Panel>
  );
}

const Panel = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const Buttons = styled(Actions)`
  margin: 0;
`;
