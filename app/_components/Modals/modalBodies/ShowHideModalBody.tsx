import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons';
import { CustomEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import type { EditorHandle } from 'app/_components/FormElements/PenwickEditor/PenwickEditorProps';
import { declarationsOf } from 'app/_components/ShowHideWrapper/declarationsOf';
import { ShowHideEntries } from 'app/_components/ShowHideWrapper/ShowHideEntries';
import { escapeHTML } from 'app/_helpers/escapeHTML';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useFinishInputs } from 'app/_helpers/unsavedWork/pendingInputs';
import { useSetShowHideSetting } from 'app/vantor/hooks/settings/mutations/useSetShowHideSetting';
import type {
  ShowHideEntry,
  ShowHideRecord,
} from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { styled, T4 } from 'lib/styling';
import { useRef, useState } from 'react';
import { Action, Actions } from './actions';

export interface ShowHideProps {
  /** The element's name, as in "edit-room-button". */
  id: string;
  setting?: ShowHideRecord;
}

const NO_IMAGES = { emojiEnabled: true, imageEnabled: false };
const nobody: ShowHideEntry[] = [];

const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Edits who a UI element is hidden from, and its custom CSS. */
export default function ShowHideModalBody({
  id,
  setting,
  closeModal,
}: ShowHideProps & { closeModal: () => void }) {
  const { setShowHideSetting, loading } = useSetShowHideSetting();
  const { showExclude: excluded = nobody, showInclude: included = nobody } = setting ?? {};
  const [showExclude, setShowExclude] = useState(excluded);
  const [showInclude, setShowInclude] = useState(included);
  const chosen = useLatest({ showExclude, showInclude });
  const finishInputs = useFinishInputs();
  const editor = useRef<EditorHandle>(null);
  const [storedHTML] = useState(() => escapeHTML(declarationsOf(setting?.customCSS)));

  /** A failed save leaves the dialog open for a retry. */
  const save = async () => {
    if (!finishInputs()) return;
    const customCSS = declarationsOf(editor.current?.flush() ?? storedHTML);
    const value = { ...chosen.current, customCSS };
    await setShowHideSetting({ name: id, value });
    closeModal();
  };
  return (
    <Body>
      <T4 as="h3">Component: "{id.split('-').map(capitalised).join(' ')}"</T4>
      <ShowHideEntries label="Hide this element for:" stored={excluded} onChange={setShowExclude} />
      <ShowHideEntries label="except for:" stored={included} onChange={setShowInclude} />
      <CustomEditor
        ref={editor}
        label="Custom CSS"
        placeholder="customize your css here"
        disableAutocomplete
        pluginConfig={NO_IMAGES}
        defaultValue={storedHTML}
      />
      <Actions>
        <Action text="Save" rightIcon={faFloppyDisk} loading={loading} onClick={save} />
      </Actions>
    </Body>
  );
}

const Body = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  width: 25rem;
  max-width: 100%;

  h3 {
    margin: 0;
    overflow-wrap: anywhere;
  }
`;
