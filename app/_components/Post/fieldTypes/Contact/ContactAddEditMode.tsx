import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { Translate, useTranslate } from 'app/_translate';
import { SearchType } from 'app/types';
import { useState } from 'react';
import type { EditorProps } from '../FieldProps';
import { type ContactValue, toContact } from './ContactValue';
import { contactEntries, withSelection } from './contactEntries';

/** Picks the contact and sets the text of the readers' button. */
export default function ContactAddEditMode({ label, savedValue, required, onChange }: EditorProps) {
  const [contact, setContact] = useState(toContact(savedValue));
  const defaultButtonLabel = useTranslate({ id: 'contact_button_default' });
  const change = (next: ContactValue) => {
    setContact(next);
    onChange(next);
  };
  return (
    <Container padded label={label.input} required={required}>
      <AsyncSearchAutoComplete
        padded
        type={SearchType.userAndRoom}
        label={label.inputSearch}
        aria-label={label.inputSearch ? undefined : (label.input ?? undefined)}
        defaultValue={contactEntries(contact)}
        onStateChange={(entries) => change(withSelection(contact, entries))}
      />
      <Input
        label={label.buttonLabelLabel || <Translate id="contact_button_text" />}
        value={contact.button_label ?? defaultButtonLabel}
        onChange={({ target }) => change({ ...contact, button_label: target.value })}
      />
    </Container>
  );
}
