import { SplitPane } from 'app/navigation/SplitPane/SplitPane';
import { SearchDetails } from './SearchDetails';
import { SearchPostList } from './SearchPostList';

/** The advanced search: filters and results, with the chosen result beside them. */
export default function SearchView() {
  return <SplitPane listComponent={<SearchPostList />} detailsComponent={<SearchDetails />} />;
}
