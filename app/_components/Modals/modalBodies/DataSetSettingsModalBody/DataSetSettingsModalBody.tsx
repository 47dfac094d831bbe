/*
 * Shows one data set for editing: its info, a search over its entries, a row for each entry picked
 * there, and a section that adds values. The id from the props drives everything: it loads the
 * data set, narrows the search and is handed to the rows. The picked entries are state of this
 * component, written by the search and by each row's cancel.
 */
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { LoadFailure } from 'app/_components/LoadFailure';
import { DialogName } from 'app/_components/Modals/DialogTitleId';
import { useRestoreFocus } from 'app/_helpers/hooks/useRestoreFocus';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchType } from 'app/types';
import { useDataSet } from 'app/vantor/hooks/forms/query/useDataSet';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { FullWidthBanner } from 'lib/components/FullWidthBanner';
import { styled } from 'lib/styling';
import { ErrorBannerType } from 'lib/ui';
import { useMemo, useState } from 'react';
import { AddValueSection } from './AddValueSection';
import { DataSetDataRow } from './DataSetDataRow';
import { DataSetInfo } from './DataSetInfo';

/** Edits a data set: its name, single entries, or many at once from a CSV file. */
export default function DataSetSettingsModalBody({ dataSetId }: { dataSetId: number }) {
  const { translate } = useTranslation();
  // A load error replaces the info only while there is no data, so a failed refetch leaves the
  // fields in place.
  const { data: dataSet, error, refetch } = useDataSet({ dataSetId });
  // Cancelling a row filters it out by id from the latest list, so two quick cancels don't undo
  // each other.
  const [chosen, setChosen] = useState<SearchEntity[]>([]);
  const entries = useRestoreFocus(chosen.length);
  // Keeps the same object until the id changes, so a render alone doesn't give the search new
  // filters.
  const filters = useMemo(() => ({ data_set_id_i: dataSetId }), [dataSetId]);
  return (
    <Body>
      <DialogName>{translate('data_set_settings')}</DialogName>
      <Warning error={{ type: ErrorBannerType.warning, message: translate('data_set_warning') }} />
      {error && !dataSet && <LoadFailure error={error} onRetry={refetch} />}
      {dataSet && <DataSetInfo dataSet={dataSet} />}
      <AsyncSearchAutoComplete
        multiple
        hideSelected
        type={SearchType.dataSet}
        typeSpecificFilters={filters}
        label={translate('data_set_search')}
        value={chosen}
        onStateChange={setChosen}
      />
      <Column ref={entries}>
        {chosen.map((entity) => (
          <DataSetDataRow
            key={entity.id}
            dataSetData={entity}
            dataSetId={dataSetId}
            onCancel={() => setChosen((all) => all.filter(({ id }) => id !== entity.id))}
          />
        ))}
        <AddValueSection dataSetId={dataSetId} />
      </Column>
    </Body>
  );
}

const Column = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
`;

const Body = styled(Column)`
  box-sizing: border-box;
  padding: 1rem;
  width: 37.5rem;
  max-width: calc(100vw - 1rem);
`;

/** Keeps clear of the close button. */
const Warning = styled(FullWidthBanner)`
  margin-right: 1rem;
`;
