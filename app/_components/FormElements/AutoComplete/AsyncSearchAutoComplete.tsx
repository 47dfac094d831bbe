import { SearchType } from 'app/types';
import { useFindNamed } from 'app/vantor/hooks/search/query/useFindNamed';
import { type SearchScope, useLazySearch } from 'app/vantor/hooks/search/query/useLazySearch';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { type FocusEvent, useMemo } from 'react';
import { AutoComplete, type AutoCompleteProps } from './AutoComplete';

interface AsyncSearchAutoCompleteProps
  extends SearchScope,
    Omit<AutoCompleteProps, 'options' | keyof SearchScope> {
  options?: SearchEntity[];
  /** Reorders or filters the results. */
  orderFunction?: (results: SearchEntity[]) => SearchEntity[];
}

/** A picker backed by server search, which runs on focus and as the user types. */
export function AsyncSearchAutoComplete({
  type,
  typeSpecificFilters,
  roomId,
  roomOwnersOnly,
  orderFunction,
  onFocus,
  ...picker
}: AsyncSearchAutoCompleteProps) {
  const scope = roomId ? { roomId, roomOwnersOnly } : {};
  const { search, data, hasMore, fetchMore, loading } = useLazySearch({
    type,
    typeSpecificFilters,
    ...scope,
  });
  const findNamed = useFindNamed({ type, typeSpecificFilters, ...scope });
  const findPasted = async (text: string) => {
    const found = await findNamed(text);
    return found && picker.suppressionList?.includes(found.id) ? undefined : found;
  };
  const options = useMemo(() => data && (orderFunction?.(data) ?? data), [orderFunction, data]);
  /** A search that fails leaves the list without options. */
  const run = (text: string) => void search(text).catch(() => {});
  return (
    <AutoComplete
      async
      forPeople={type === SearchType.user || type === SearchType.userAndGroup}
      options={options}
      loading={loading}
      fetchMore={hasMore ? fetchMore : undefined}
      findPasted={picker.allowPaste === true ? findPasted : undefined}
      onInputChange={(_, text) => run(text)}
      {...picker}
      onFocus={(event: FocusEvent<HTMLInputElement>) => {
        run(event.target.value);
        onFocus?.(event);
      }}
    />
  );
}
