/*
 * Shows the fetched collections, followed by those added on this screen, each in its own card
 * behind its own failure boundary. An added collection lives in local state under a uuid until its
 * card reports a save; then the list is fetched again and the local entry dropped. The search text
 * only hides cards, and the empty notice needs both a list without matches and no load error.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { useListWithEdited } from 'app/_components/EditedRecord/useListWithEdited';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { ListToolbar } from 'app/_components/ListToolbar';
import { LoadFailure } from 'app/_components/LoadFailure';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { ScreenHeading } from 'app/_components/ScreenHeading';
import { uuid } from 'app/_helpers/uuid';
import { useTranslation } from 'app/_translate/TranslationContext';
import { StyledMainContainer } from 'app/_views/StyledMainContainer';
import type { EditableCollection } from 'app/vantor/hooks/collections/Collection';
import { useCollections } from 'app/vantor/hooks/collections/query/useCollections';
import { Spinner } from 'lib/components/Spinner';
import { useState } from 'react';
import { CollectionCard } from './CollectionCard';

/** A card that was added on this screen. It gives way once the list has the stored collection. */
type NewCollection = EditableCollection & { storedId?: number };

/** The administrators' list of collections, each edited in its own card. */
export default function CollectionsDashboard() {
  const { translate } = useTranslation();
  const { data, loading, error, refetch } = useCollections();
  const [added, setAdded] = useState<NewCollection[]>([]);
  const [searchText, setSearchText] = useState('');
  // Set on each save and compared with the id of each card; a save reported without an id clears
  // it.
  const [createdId, setCreatedId] = useState<number>();

  const { items, onEditing } = useListWithEdited<EditableCollection>(data);
  // An added card is left out as soon as the fetched list contains its stored id, so the
  // collection doesn't show twice between the refetch and the discard. While `storedId` is
  // undefined, no fetched id equals it and the card stays.
  const collections = [
    ...items,
    ...added.filter(({ storedId }) => !data.some(({ id }) => id === storedId)),
  ];

  // The uuid is a string, which tells an unsaved collection from a stored one with its numeric id.
  const add = () => setAdded([...added, { id: uuid(), config: { items: [] } }]);
  const discard = (id: EditableCollection['id']) =>
    setAdded((all) => all.filter((one) => one.id !== id));
  // The stored id is noted before the refetch, so that the filter above can swap the cards once
  // the new list arrives. If a new card is saved as 12, its entry keeps the uuid, gets `storedId:
  // 12`, and gives way when the list has a collection 12. For a card from the fetched list, no
  // entry in `added` matches and both updates leave the entries as they are.
  const reload = async (id: EditableCollection['id'], storedId?: number) => {
    setCreatedId(storedId);
    setAdded((all) => all.map((one) => (one.id === id ? { ...one, storedId } : one)));
    // `MissingDataNotice` reports a failure.
    await refetch().catch(() => {});
    discard(id);
  };
  // A collection without a name counts as an empty text, so it matches only while the search text
  // is empty.
  const matches = ({ value = '' }) => value.toLowerCase().includes(searchText.toLowerCase());

  return (
    <StyledMainContainer>
      <ScreenHeading text={translate('menu_collections')} />
      {loading ? (
        <Spinner size={30} isRelative />
      ) : (
        <>
          <ListToolbar>
            <ClearableInput
              padded={false}
              searchLabel={translate('filter_collections')}
              value={searchText}
              onInputChange={setSearchText}
            />
            <Action rightIcon={faPlus} text={translate('new_collection')} onClick={add} />
          </ListToolbar>
          {error && <LoadFailure error={error} onRetry={refetch} />}
          {collections.map((collection) => (
            // Hidden rather than unmounted, so that filtering doesn't drop a card's edits.
            <div key={collection.id} hidden={!matches(collection)}>
              <FailureBoundary>
                <CollectionCard
                  collection={collection}
                  isJustCreated={collection.id === createdId}
                  onEditing={onEditing}
                  onSaved={(storedId) => reload(collection.id, storedId)}
                  onDiscard={discard}
                />
              </FailureBoundary>
            </div>
          ))}
          {!error && !collections.some(matches) && (
            <NoItemsInList labelId={searchText ? 'no_matching_collections' : 'no_collections'} />
          )}
        </>
      )}
    </StyledMainContainer>
  );
}
