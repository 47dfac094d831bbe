/*
 * Renders the page of the collection named in the route. The hook supplies the collection, its
 * resolved items and the request's state; the page shows a spinner while loading, then a header
 * above either the failure, the items or a notice that the collection is gone.
 */
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { LoadFailure } from 'app/_components/LoadFailure';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { DashboardHeaderType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { Header } from 'app/_components/SharedDashboardComponents/Header';
import { Translate } from 'app/_translate';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { ItemRenderer } from './ItemRenderer';
import { iconOf } from './resolveItems';
import { useCollectionHelper } from './useCollectionHelper';

/** A collection's page: its rooms with their folders, and its other links. */
export default function Collection() {
  const { collectionName = '' } = useRouteParams();
  const { data, items, loading, error, refetch } = useCollectionHelper(collectionName);
  if (loading) return <Spinner size={100} />;

  // The fallback object lets an icon be chosen even when no collection was found.
  const icon = iconOf(data ?? {});
  // An error is checked before the data, so a failed request isn't reported as a missing
  // collection: the header then falls back to the general title, and "not found" is left for a
  // request that succeeded without data. The key gives each collection a fresh icon preview.
  return (
    <Page>
      {data?.value && <title>{data.value}</title>}
      <Header
        type={DashboardHeaderType.collection}
        label={
          data?.value || <Translate id={error ? 'menu_collections' : 'collection_not_found'} />
        }
        iconShape="round"
        iconComponent={
          <IconImageSvgPreview
            key={collectionName}
            src={data?.iconUrl}
            svgIcon={icon}
            size={80}
            border="round"
          />
        }
      />
      {error ? (
        <Failure>
          <LoadFailure error={error} onRetry={refetch} labelId="collection_not_loaded" />
        </Failure>
      ) : data ? (
        <ItemRenderer items={items} />
      ) : (
        <NoItemsInList labelId="err_removed" />
      )}
    </Page>
  );
}

/**
 * The page scrolls within its own height.
 */
const Page = styled.div`
  height: 100%;
  overflow-y: auto;
`;

const Failure = styled.div`
  max-width: 30rem;
  margin: 0 auto;
  padding: 1rem 0.5rem;
`;
