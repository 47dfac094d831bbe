import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { Input } from 'app/_components/FormElements/Input';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { uuid } from 'app/_helpers/uuid';
import { useTranslation } from 'app/_translate/TranslationContext';
import { QueryFailure } from 'app/_views/Dashboards/QueryFailure';
import { StyledMainContainer } from 'app/_views/StyledMainContainer';
import { useCollections } from 'app/vantor/hooks/collections/query/useCollections';
import { Spinner } from 'lib/components/Spinner';
import { styled, T3 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { useState } from 'react';
import { CollectionCard } from './CollectionCard';

/** The administrators' list of collections, each edited in its own card. */
export default function CollectionsDashboard() {
  const { translate } = useTranslation();
  const { data, loading, error, refetch } = useCollections();
  // Holds the unsaved cards too, until the server's list changes.
  const [collections, setCollections] = useResettingState(data);
  const [searchText, setSearchText] = useState('');
  const [createdId, setCreatedId] = useState<number>();

  const add = () => setCollections([...collections, { id: uuid(), config: { items: [] } }]);
  const discard = (id: string) => setCollections(collections.filter((one) => one.id !== id));
  const reload = (newId?: number) => {
    setCreatedId(newId);
    // A failure is shown above the list.
    return refetch().catch(() => {});
  };
  const matches = ({ value = '' }) => value.toLowerCase().includes(searchText.toLowerCase());

  return (
    <StyledMainContainer>
      <Heading>{translate('menu_collections')}</Heading>
      {loading ? (
        <Spinner size={30} isRelative />
      ) : (
        <>
          <Toolbar>
            <Input
              aria-label={translate('filter_collections')}
              placeholder={translate('filter_collections')}
              value={searchText}
              onChange={({ target }) => setSearchText(target.value)}
            />
            <Action rightIcon={faPlus} text={translate('new_collection')} onClick={add} />
          </Toolbar>
          <QueryFailure error={error} refetch={refetch} />
          {collections.map((collection) => (
            // Hidden rather than unmounted, so that filtering doesn't drop a card's edits.
            <div key={collection.id} hidden={!matches(collection)}>
              <FailureBoundary>
                <CollectionCard
                  collection={collection}
                  isJustCreated={collection.id === createdId}
                  onSaved={reload}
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

const Heading = styled(T3.withComponent('h1'))`
  margin: 0 0 0.75rem;
  color: ${neutral(700)};
`;

const Toolbar = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr) auto;
  gap: 0.5rem;
  margin-bottom: 1rem;
`;
