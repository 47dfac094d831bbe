/*
 * Lets the user search for a profit center and reports the chosen one. What is typed becomes the
 * query's search text, the query's results become the field's options, and a choice is traced back
 * to its profit center.
 */
import { AutoComplete } from 'app/_components/FormElements/AutoComplete/AutoComplete';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  type ProfitCenter,
  useCorvaneProfitCenters,
} from 'app/vantor/hooks/miniApps/query/useCorvaneProfitCenters';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useMemo, useState } from 'react';

interface PickerProps {
  userEmail: string;
  /** Called without a profit center when the choice is cleared. */
  onChange: (profitCenter?: ProfitCenter) => void;
}

/**
 * Wraps a profit center as an option and keeps the whole of it in `typeSpecificProps`. Number 12
 * named North gets the id `profitCenterId-12` and the label `12: North`.
 */
const getSearchProfitCenterEntity = (center: ProfitCenter) => ({
  id: `profitCenterId-${center.id}`,
  label: `${center.id}: ${center.name}`,
  type: null,
  typeSpecificProps: center,
});

export function CorvaneProfitCenterAutoComplete({ userEmail, onChange }: PickerProps) {
  const { translate } = useTranslation();
  const [search, setSearch] = useState('');
  const { data, loading, hasMore, fetchMore, loadingFetchMore } = useCorvaneProfitCenters({
    email: userEmail,
    search,
  });
  const options = useMemo(() => data.map(getSearchProfitCenterEntity), [data]);
  // Finds the chosen option by id, which gives back the profit center with its own type. An empty
  // choice finds nothing, so `onChange` receives undefined.
  const choose = ([chosen]: SearchEntity[]) =>
    onChange(options.find(({ id }) => id === chosen?.id)?.typeSpecificProps);
  return (
    <AutoComplete
      label={translate('select_profit_center')}
      options={options}
      loading={loading && !loadingFetchMore}
      fetchMore={hasMore ? fetchMore : undefined}
      onInputChange={(_, text) => setSearch(text)}
      onStateChange={choose}
    />
  );
}
