import { useQuery } from '@apollo/client/react';
import { GET_PENWICK_SETTINGS } from 'app/vantor/gql/src/settings/query/getPenwickSettings';

/** The organisation's options for the rich-text editor. */
export function usePenwickSettings() {
  const { loading, error, data } = useQuery(GET_PENWICK_SETTINGS);
  return { loading, error, data: data?.getPenwickSettings.settings };
}
