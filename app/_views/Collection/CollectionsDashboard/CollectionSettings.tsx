/*
 * The form for a collection's name, icon, links and audience. Fields read from the settings
 * context and write back through its edit function, so the draft lives there and not here. Saving
 * runs through the context's save, which is given the request to make: an update for a stored
 * collection, a creation for a new one. The form closes only when that reports success.
 */
import { faSave, faTimes } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import { IconPickerWithUpload } from 'app/_components/IconPicker/IconPickerWithUpload';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { NobodyYet } from 'app/_components/NobodyYet';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { focusFirstField } from 'app/_helpers/focusFirstField';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { STAYS_USABLE } from 'app/_helpers/unsavedWork/places';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { CollectionConfig } from 'app/vantor/hooks/collections/Collection';
import { useCreateCollection } from 'app/vantor/hooks/collections/mutations/useCreateCollection';
import { useUpdateCollection } from 'app/vantor/hooks/collections/mutations/useUpdateCollection';
import { styled } from 'lib/styling';
import { useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { CollectionItems } from './CollectionItems';
import { useCollectionSettingsContext } from './CollectionSettingsContext';
import { Section } from './Section';
import { SecuritySettings } from './SecuritySettings';

interface CollectionSettingsProps {
  onSaved: (createdId?: number) => Promise<unknown>;
  onClose: () => void;
  /** The member doesn't wait until the collection exists. */
  onLeave: () => void;
}

/**
 * Empty lists count as nobody. With showToAll false, no users and one group, the lengths 0 and 1
 * make it true.
 */
const hasAudience = ({ showToAll, usersAllowed, groupsAllowed }: CollectionConfig) =>
  showToAll || Boolean(usersAllowed?.length || groupsAllowed?.length);

/** The form of one collection. */
export function CollectionSettings({ onSaved, onClose, onLeave }: CollectionSettingsProps) {
  const { translate } = useTranslation();
  const { collection, edit, save, isSaving } = useCollectionSettingsContext();
  // The empty default keeps the name field controlled and lets its text be trimmed below.
  const { id, value = '', href, iconUrl, svgIcon } = collection;
  const { createCollection } = useCreateCollection();
  const { updateCollection } = useUpdateCollection();
  const { enqueueSnackbar } = useSnackbar();
  const isMounted = useIsMounted();
  const [showsSecurity, setShowsSecurity] = useState(false);
  const nameInput = useRef<HTMLInputElement>(null);
  // A new card scrolls into view by itself.
  useEffect(() => nameInput.current?.focus({ preventScroll: true }), []);

  const security = useRef<HTMLDivElement>(null);
  const chooseAudience = () => {
    // The security section must be in the page before its first field can be focused. Without
    // flushSync, the ref would still be empty.
    flushSync(() => setShowsSecurity(true));
    focusFirstField(security.current);
  };

  const saveAndClose = async () => {
    // The request uses the draft that save passes in, not the one from the render in which the
    // button was clicked.
    const isSaved = await save(async (_changes, latest) => {
      // A numeric id means that the collection exists. Otherwise it is created, and the response
      // supplies the id.
      let createdId = typeof latest.id === 'number' ? latest.id : undefined;
      if (createdId) await updateCollection({ collection: latest });
      else createdId = (await createCollection({ collection: latest })).data?.createCollection;
      // Shown before onSaved is awaited, so the message doesn't wait for the parent's work.
      enqueueSnackbar(translate('collection_saved'));
      // The parent gets an id only for a collection that was just created while this form is still
      // there. Updating collection 7 gives 7 === 7 and passes undefined; a new one that receives
      // 12 passes 12, unless the member has left meanwhile.
      await onSaved(createdId === id || !isMounted() ? undefined : createdId);
    });
    // After an unsuccessful save the form stays open with its draft.
    if (isSaved) onClose();
  };

  // Picking a built-in icon leaves iconUrl alone, while an uploaded one also clears svgIcon.
  // Cancel closes the form, but during a save it calls onLeave, so the member needn't wait. A name
  // of only spaces keeps the save button disabled.
  return (
    <Form>
      <Checkbox
        variant="switch"
        inlineLabel
        label={<Translate id="show_security_settings" />}
        checked={showsSecurity}
        onChange={() => setShowsSecurity(!showsSecurity)}
      />
      {showsSecurity && (
        <div ref={security}>
          <SecuritySettings />
        </div>
      )}
      <Section label={<Translate id="collection_custom_settings" />}>
        <Input
          required
          inputRef={nameInput}
          label={<Translate id="collection_name" />}
          value={value}
          onChange={({ target }) => edit({ value: target.value })}
        />
        {href && <Input disabled label={<Translate id="collection_route" />} value={href} />}
        <IconPickerWithUpload
          iconUrl={iconUrl}
          svgIcon={svgIcon}
          onChange={(url, icon) => edit(icon ? { svgIcon: icon } : { iconUrl: url, svgIcon: null })}
        />
      </Section>
      <CollectionItems />
      {!hasAudience(collection.config) && (
        <NobodyYet
          message={translate('collection_shown_to_nobody')}
          remedy={translate('collection_choose_audience')}
          onChoose={chooseAudience}
        />
      )}
      <Buttons>
        <Action
          secondary
          rightIcon={faTimes}
          text={<Translate id="cancel" />}
          onClick={isSaving ? onLeave : onClose}
          {...STAYS_USABLE}
        />
        <Action
          rightIcon={faSave}
          text={<Translate id="save" />}
          disabled={!value.trim()}
          loading={isSaving}
          onClick={saveAndClose}
        />
      </Buttons>
    </Form>
  );
}

/**
 * The zero minimum lets the column become narrower than its content, so a wide row of links can't
 * stretch the card.
 */
const Form = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
  margin-top: 0.75rem;
`;

/**
 * The form's grid gap already provides the spacing.
 */
const Buttons = styled(Actions)`
  margin: 0;
`;
