/*
 * Shows one collection as a card that switches between a row of buttons and an edit form. A new
 * collection opens straight in its form, a stored one after a click on the pencil. Opening and
 * closing by hand also tells the parent through onEditing, and closing returns the focus to the
 * pencil. The form and its context are mounted only while editing.
 */
import { faEye, faPencil } from '@fortawesome/free-solid-svg-icons';
import { CardButton } from 'app/_components/Buttons/CardButton';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { FormScope } from 'app/_helpers/unsavedWork/places';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { EditableCollection } from 'app/vantor/hooks/collections/Collection';
import { styled, T4 } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { useEffect, useId, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useNavigate } from 'react-router-dom';
import { CollectionSettings } from './CollectionSettings';
import { CollectionSettingsContextProvider } from './CollectionSettingsContext';
import { DeleteCollectionButton } from './DeleteCollectionButton';

interface CollectionCardProps {
  collection: EditableCollection;
  /** The card replaces the unsaved one, and takes over its focus. */
  isJustCreated: boolean;
  /** The form stays open until this has settled. */
  onSaved: (createdId?: number) => Promise<unknown>;
  onEditing: (collection: EditableCollection, isEditing: boolean) => void;
  /** Removes a card that was never saved. */
  onDiscard: (id: string) => void;
}

/** The stored name and icon of a collection, above its form while it is being edited. */
export function CollectionCard({
  collection,
  isJustCreated,
  onSaved,
  onEditing,
  onDiscard,
}: CollectionCardProps) {
  const { id, value, iconUrl, svgIcon, href } = collection;
  // An unsaved collection has a string as its id, a stored one a number.
  const isNew = typeof id === 'string';
  const { translate } = useTranslation();
  const navigate = useNavigate();
  // A new card starts open without a call to onEditing, which only setEditing makes.
  const [isEditing, setIsEditing] = useState(isNew);
  const nameId = useId();
  const card = useRef<HTMLDivElement>(null);
  const editButton = useRef<HTMLButtonElement>(null);

  useEffect(() => {
    if (isNew) card.current?.scrollIntoView({ behavior: 'smooth', block: 'start' });
  }, [isNew]);

  const setEditing = (isOpen: boolean) => {
    setIsEditing(isOpen);
    onEditing(collection, isOpen);
  };
  const close = () => {
    // Has to be read before the form goes away, since removing the focused field also loses the
    // focus.
    const hadFocus = card.current?.contains(document.activeElement);
    // The pencil isn't rendered during editing. Without flushSync, its ref would still be empty on
    // the next line.
    flushSync(() => setEditing(false));
    // If the member has moved on to something outside the card, the focus stays there.
    if (hadFocus) editButton.current?.focus();
  };

  // Leaving differs from closing for a new card: it is discarded by its string id, whereas a
  // stored card just closes its form. The view button needs a href, so a collection without one
  // doesn't offer it.
  return (
    <Card ref={card} role="group" aria-labelledby={nameId}>
      <TopRow>
        <IconImageSvgPreview src={iconUrl} svgIcon={svgIcon} size={72} />
        <Name id={nameId}>{value ?? translate('new_collection')}</Name>
        {!isEditing && (
          <Buttons>
            {href && (
              <CardButton icon={faEye} labelId="view_collection" onClick={() => navigate(href)} />
            )}
            <DeleteCollectionButton collection={collection} onDiscard={onDiscard} />
            <CardButton
              ref={editButton}
              autoFocus={isJustCreated}
              icon={faPencil}
              labelId="edit_collection"
              onClick={() => setEditing(true)}
            />
          </Buttons>
        )}
      </TopRow>
      {isEditing && (
        <FormScope>
          <CollectionSettingsContextProvider collection={collection}>
            <CollectionSettings
              onSaved={onSaved}
              onClose={close}
              onLeave={() => (isNew ? onDiscard(id) : close())}
            />
          </CollectionSettingsContextProvider>
        </FormScope>
      )}
    </Card>
  );
}

/**
 * The scroll margin leaves a gap above a new card when it is scrolled to the top.
 */
const Card = styled.div`
  margin-bottom: 0.5rem;
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  scroll-margin-top: 0.5rem;
`;

const TopRow = styled.div`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  min-height: 2.5rem;
`;

/**
 * A long name without spaces breaks instead of pushing the buttons out of the row.
 */
const Name = styled(T4.withComponent('h2'))`
  flex: 1;
  margin: 0;
  color: ${neutral(700)};
  overflow-wrap: anywhere;
`;

const Buttons = styled.div`
  display: flex;
  gap: 0.25rem;
`;
