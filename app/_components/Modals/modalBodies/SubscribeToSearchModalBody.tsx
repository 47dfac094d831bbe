/*
 * Asks for one name in a form and passes it to `confirmAction`, closing the dialog when that
 * resolves. The button has no click handler and relies on the form's submit event, so every save
 * runs through `submit`. It is rendered only while there is a name.
 */
import { Input } from 'app/_components/FormElements/Input';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { Translate, useTranslate } from 'app/_translate';
import { type SyntheticEvent, useState } from 'react';
import { Action, Actions } from './actions';

interface SubscribeToSearchProps {
  /** The dialog closes once this resolves; after a failure it keeps the name. */
  confirmAction: (name: string) => Promise<unknown>;
  closeModal: () => void;
}

/** Asks for the name of a saved search. */
export default function SubscribeToSearchModalBody({
  confirmAction,
  closeModal,
}: SubscribeToSearchProps) {
  const [name, setName] = useUnsavedState('new saved search', '');
  const [isSaving, setSaving] = useState(false);
  const placeholder = useTranslate({ id: 'saved_search_name' });

  const submit = async (event: SyntheticEvent) => {
    // Keeps the browser from submitting the form itself, which would load a new page.
    event.preventDefault();
    // Enter can submit the form without the button, so a missing name and a save under way are
    // both checked here.
    if (!name || isSaving) return;
    setSaving(true);
    try {
      await confirmAction(name);
      closeModal();
    } finally {
      // Runs after a failure too, so the member can try again; the rejection itself still leaves
      // `submit`.
      setSaving(false);
    }
  };
  return (
    <form onSubmit={submit}>
      <Input
        autoFocus
        value={name}
        onChange={(event) => setName(event.target.value)}
        placeholder={placeholder}
        aria-label={placeholder}
      />
      {name && (
        <Actions>
          <Action text={<Translate id="save" />} loading={isSaving} />
        </Actions>
      )}
    </form>
  );
}
