import { NetworkStatus } from '@apollo/client';
import { parseJSON } from 'app/_helpers/parseJSON';
import type { TrainingDashboardType } from 'app/vantor/gql/generated/operations';
import { GET_TRAINING_DASHBOARD } from 'app/vantor/gql/src/dashboards/query/getTrainingDashboard';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';

interface Filter {
  searchValue?: string;
  filterString?: string;
}

const itemsIn = (items: unknown) => (parseJSON(items) ?? []) as { id: number }[];

/** Any of the training lists, as JSON. The rows are not records, so the pages are joined here. */
export function useTrainingDashboard({
  type,
  roomId = 0,
}: {
  type: TrainingDashboardType;
  roomId?: string | number;
}) {
  const [run, query] = useLazyQuery(GET_TRAINING_DASHBOARD, { fetchPolicy: 'network-only' });
  const { trainingDashboard, cursor } = query.data?.getTrainingDashboard ?? {};
  const inputOf = (filter: Filter) => ({ roomId: parseId(roomId), type, ...filter });

  const getTrainingDashboard = (filter: Filter) => run({ variables: { input: inputOf(filter) } });
  const fetchMore = (filter: Filter) =>
    query.fetchMore({
      variables: {
        input: { ...inputOf(filter), cursor: { page: cursor?.page, lastId: cursor?.lastId } },
      },
      updateQuery: (
        { getTrainingDashboard: held },
        { fetchMoreResult: { getTrainingDashboard: next } },
      ) => {
        const known = itemsIn(held.trainingDashboard.items);
        const added = itemsIn(next.trainingDashboard.items).filter(
          ({ id }) => !known.some((item) => item.id === id),
        );
        const joined = { ...held.trainingDashboard, items: [...known, ...added] };
        return { getTrainingDashboard: { ...next, trainingDashboard: joined } };
      },
    });

  return {
    loading: query.loading,
    error: query.error,
    data: trainingDashboard,
    hasMore: cursor?.hasMore ?? false,
    loadingFetchMore: query.networkStatus === NetworkStatus.fetchMore,
    refetch: query.refetch,
    getTrainingDashboard,
    fetchMore,
  };
}
