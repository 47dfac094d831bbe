import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { useLazyForm } from 'app/vantor/hooks/forms/query/useLazyForm';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { chosenHelpDeskFields, helpDeskFieldSettings } from './helpDeskFieldSettings';

/** The fields that a room's help desk counts or could count. `data` is null until they are known. */
export function useHelpDeskDashboardCustomMapsSettings({ roomId }: { roomId: number }) {
  const { data: room } = useRoom({ roomId });
  const { getForm } = useLazyForm();
  const [{ forms, error }, setResult] = useState<{ forms?: Form[]; error?: Error }>({});
  const latestRun = useRef(0);

  const { id, folders } = room;
  const refetch = useCallback(async () => {
    if (!id) return;
    const run = ++latestRun.current;
    const formIds = [...new Set(folders?.flatMap(({ form }) => form?.id ?? []))];
    const responses = formIds.map((formId) => getForm({ formId }));
    // The page shows one failure for all forms.
    for (const response of responses) response.catch(markHandled);
    const result = await Promise.all(responses).then(
      (loaded) => ({ forms: loaded.flatMap((response) => response?.getForm ?? []) }),
      (failure: Error) => ({ error: failure }),
    );
    if (run === latestRun.current) setResult(result);
  }, [id, folders, getForm]);
  useEffect(() => void refetch(), [refetch]);

  const chosen = chosenHelpDeskFields(room);
  const data = useMemo(
    () => (forms ? helpDeskFieldSettings(forms, chosen) : null),
    [forms, chosen],
  );
  useEffect(() => {
    if (!data?.hasUnknownNames) return;
    console.warn(
      'Unknown form field names in your customHelpDeskDashboardFields room meta setting',
    );
  }, [data?.hasUnknownNames]);

  return { loading: !data && !error, error, data, refetch };
}
