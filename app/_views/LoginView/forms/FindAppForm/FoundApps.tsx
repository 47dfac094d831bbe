/*
 * Lists the organisations that were found, with a text filter once the list is long enough. The
 * filter is stored together with the list it belongs to, so a new search result starts unfiltered
 * without an effect to reset it. The label and the filter field depend on the full list, so they
 * remain when the filter matches nothing.
 */
import { Input } from 'app/_components/FormElements/Input';
import { announced } from 'app/_helpers/announce';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { Translate, useTranslate } from 'app/_translate';
import type { FoundApp } from 'app/vantor/hooks/session/query/useFindMyApp';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { FormDescription } from '../../frame/FormDescription';
import { SelectAppButton } from './SelectAppButton';

/**
 * The filter field appears from the fourth organisation on.
 */
const MOST_WITHOUT_FILTER = 3;
const FILTER_DELAY = 500;

/**
 * Ignores case and accepts a hit in either name: "NOR" finds an app called "Northwind". An empty
 * text matches every app.
 */
const matching = (apps: FoundApp[], text: string) =>
  apps.filter(({ app_name, domain_name }) =>
    [app_name, domain_name].some((name) => name.toLowerCase().includes(text.toLowerCase())),
  );

/** The organisations to choose from. */
export function FoundApps({ apps }: { apps: FoundApp[] }) {
  // A filter applies only to the list that it was typed for.
  const [filter, setFilter] = useState({ apps, text: '' });
  const placeholder = useTranslate({ id: 'app_search' });
  const applyFilter = useDebounce((text: string) => setFilter({ apps, text }), FILTER_DELAY);
  // Compares the lists by identity. After a new search `filter.apps` is still the old array, so
  // all new apps are shown until something is typed.
  const filteredDomains = filter.apps === apps ? matching(apps, filter.text) : apps;

  return (
    <>
      {apps.length > 0 && (
        <Description ref={announced} role="status">
          <Translate id="find_app_list_label" />
        </Description>
      )}
      {apps.length > MOST_WITHOUT_FILTER && (
        <Input
          padded
          placeholder={placeholder}
          onChange={(event) => applyFilter(event.target.value)}
        />
      )}
      {filteredDomains.length > 0 ? (
        <List>
          {filteredDomains.map((domain) => (
            <li key={domain.id}>
              <SelectAppButton domain={domain} />
            </li>
          ))}
        </List>
      ) : (
        <Empty ref={announced} role="status">
          <Translate id="find_app_empty_list" />
        </Empty>
      )}
    </>
  );
}

const Description = styled(FormDescription)`
  margin: 1rem 0 0.5rem;
`;

const Empty = styled(Description)`
  text-align: center;
`;

/** The padding leaves room for the buttons' focus rings. */
const List = styled.ul`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  max-height: 10rem;
  margin: 0 -0.25rem;
  padding: 0.25rem;
  overflow-y: auto;
  list-style: none;
`;
