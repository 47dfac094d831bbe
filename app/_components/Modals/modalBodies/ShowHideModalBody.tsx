/*
 * Edits the setting of one UI element: two lists of who it is hidden from and who is excepted, and
 * its CSS. `useEditedRecord` holds the fields, each control passes its own part to `edit`, and
 * `save` runs the request. The CSS changes form on the way: `fieldsOf` escapes the declarations
 * into HTML for the editor, and `saveAndClose` turns the editor's HTML back into declarations.
 * Both conversions have to stay paired.
 */
import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { CustomEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import { declarationsOf } from 'app/_components/ShowHideWrapper/declarationsOf';
import { ShowHideEntries } from 'app/_components/ShowHideWrapper/ShowHideEntries';
import { escapeHTML } from 'app/_helpers/escapeHTML';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSetShowHideSetting } from 'app/vantor/hooks/settings/mutations/useSetShowHideSetting';
import {
  type ShowHideRecord,
  useFetchShowHideSetting,
} from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { styled, T4 } from 'lib/styling';
import { useState } from 'react';
import { Action, Actions } from './actions';

export interface ShowHideProps {
  /** The element's name, as in "edit-room-button". */
  id: string;
  setting?: ShowHideRecord;
}

/**
 * Kept outside the component so the editor gets the same object on each render.
 */
const NO_IMAGES = { emojiEnabled: true, imageEnabled: false };
/** The CSS is HTML here, as the editor reports it. */
const fieldsOf = ({ showExclude = [], showInclude = [], customCSS }: ShowHideRecord) => ({
  showExclude,
  showInclude,
  customCSS: escapeHTML(declarationsOf(customCSS)),
});

/**
 * Touches the first letter only. The heading splits the id at its hyphens, so "edit-room-button"
 * reads "Edit Room Button".
 */
const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Edits who a UI element is hidden from, and its custom CSS. */
export default function ShowHideModalBody({
  id,
  setting,
  closeModal,
}: ShowHideProps & { closeModal: () => void }) {
  const { translate } = useTranslation();
  const { setShowHideSetting } = useSetShowHideSetting();
  const fetchSetting = useFetchShowHideSetting();
  // Computed on the first render only, so `opened` stays the same object and a later `setting`
  // prop does not replace it. Without a setting the lists start empty.
  const [opened] = useState(() => fieldsOf(setting ?? {}));
  const { fields, edit, save, isSaving } = useEditedRecord(opened, {
    name: `visibility of ${id}`,
    // The fetched record goes through `fieldsOf` as well, so it has the same form as `opened`,
    // with its CSS escaped for the editor.
    refresh: async () => fieldsOf(await fetchSetting(id)),
  });

  /** A failed save leaves the dialog open for a retry. */
  const saveAndClose = async () => {
    // The value is built from the full fields, not from the first argument, so a list that was
    // left untouched is sent along too. `customCSS` is taken out of the rest because it has to be
    // converted first.
    const isSaved = await save((_changes, { customCSS, ...lists }) =>
      setShowHideSetting({ name: id, value: { ...lists, customCSS: declarationsOf(customCSS) } }),
    );
    if (isSaved) closeModal();
  };
  return (
    <Body>
      <T4 as="h3">
        {translate('element_named', { name: id.split('-').map(capitalised).join(' ') })}
      </T4>
      <ShowHideEntries
        label={translate('element_hidden_for')}
        value={fields.showExclude}
        onChange={(showExclude) => edit({ showExclude })}
      />
      <ShowHideEntries
        label={translate('except_for')}
        value={fields.showInclude}
        onChange={(showInclude) => edit({ showInclude })}
      />
      <CustomEditor
        label={translate('element_css')}
        placeholder={translate('element_css_hint')}
        disableAutocomplete
        pluginConfig={NO_IMAGES}
        value={fields.customCSS}
        onChange={(customCSS) => edit({ customCSS })}
      />
      <Actions>
        <Action
          text={translate('save_text')}
          rightIcon={faFloppyDisk}
          loading={isSaving}
          onClick={saveAndClose}
        />
      </Actions>
    </Body>
  );
}

/**
 * A fixed width that gives way in a narrower dialog; a long element name breaks instead of
 * overflowing.
 */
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
