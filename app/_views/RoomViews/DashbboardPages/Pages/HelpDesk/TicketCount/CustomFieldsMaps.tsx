import { LoadFailure } from 'app/_components/LoadFailure';
import { lazy } from 'app/_helpers/lazy';
import { Translate } from 'app/_translate';
import type { HelpDeskFieldSettings } from 'app/vantor/hooks/dashboards/query/helpDeskFieldSettings';
import { useHelpDeskDashboardCustomMapsSettings } from 'app/vantor/hooks/dashboards/query/useHelpDeskDashboardCustomMapsSettings';
import { Spinner } from 'lib/components/Spinner';
import { Suspense } from 'react';
import { useHelpDeskContext } from '../HelpDeskContext';
import { Blocks, Counts } from './CountBlock';

/** Lazy, because of the drag-to-sort library. */
const CustomFieldsMapsEditMode = lazy(() => import('./CustomFieldsMapsEditMode'));

const spinner = <Spinner isRelative size={60} />;

/** The counts per ticket field, or the editor that chooses those fields. */
export function CustomFieldsMaps({ editMode, onDone }: { editMode: boolean; onDone: () => void }) {
  const { roomId } = useHelpDeskContext();
  const { data, error, refetch } = useHelpDeskDashboardCustomMapsSettings({ roomId });
  if (error) return <LoadFailure error={error} onRetry={refetch} labelId="figures_not_loaded" />;
  if (!data) return spinner;
  if (!editMode) return <CustomFieldsMapsViewMode settings={data} />;
  return (
    <Suspense fallback={spinner}>
      <CustomFieldsMapsEditMode settings={data} onDone={onDone} />
    </Suspense>
  );
}

function CustomFieldsMapsViewMode({ settings }: { settings: HelpDeskFieldSettings }) {
  const { customMaps, status, urgency } = useHelpDeskContext();
  return (
    <Blocks>
      {customMaps?.map(({ fieldName, fieldMap }) => {
        const field = settings.customHelpDeskDashboardFieldsMap.get(fieldName);
        return field && <Counts key={fieldName} label={field.label} rows={fieldMap} />;
      }) ?? (
        <>
          <Counts label={<Translate id="status" />} rows={status} />
          <Counts label={<Translate id="urgency" />} rows={urgency} />
        </>
      )}
    </Blocks>
  );
}
