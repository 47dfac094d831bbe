import { useFollowLink } from 'app/_components/Modals/useFollowLink';
import { ActiveFiltersViewOnly } from 'app/_views/SearchView/FilterChips/ActiveFiltersViewOnly';
import { routes } from 'app/navigation/routes';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import type { SavedSearch } from 'app/vantor/hooks/search/query/useSavedSearch';
import { styled } from 'lib/styling';
import { Cover } from './Base/Cover';
import { CoverIconType } from './Base/CoverIconType';
import { CoverLabelBase } from './Base/CoverLabelBase';

/** A saved search with its filters. Clicking its head runs it again. */
export function SavedSearchItem({
  name,
  params,
  typeSpecificProps,
}: Pick<SavedSearch, 'name' | 'params' | 'typeSpecificProps'>) {
  const followLink = useFollowLink();
  return (
    <ListItem>
      <Head type="button" onClick={() => followLink(`${routes.search}?${params}`)}>
        <CoverLabelBase cover={<Cover type={CoverIconType.search} />} title={name} />
      </Head>
      <Filters>
        <ActiveFiltersViewOnly {...typeSpecificProps} />
      </Filters>
    </ListItem>
  );
}

const Head = styled.button`
  padding: 0.625rem;
  border: 0;
  background: none;
  color: inherit;
  font: inherit;
  text-align: left;
  overflow-wrap: anywhere;
  outline-offset: -2px;
  cursor: pointer;
`;

const Filters = styled.div`
  padding: 0.5rem 0.625rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
