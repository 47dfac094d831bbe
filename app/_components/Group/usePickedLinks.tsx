import { cleanSearchEntities } from 'app/_components/Room/cleanSearchEntities';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useState } from 'react';

/**
 * The entries picked to be linked with a group or room. `save` runs one request at a time. Once it
 * is accepted, its entries leave the picker; a refused one keeps them.
 */
export function usePickedLinks() {
  const [picked, setPicked] = useState<SearchEntity[]>([]);
  useUnsavedWork(picked.length > 0);
  const { enqueueSnackbar } = useSnackbar();
  const save = useSingleFlight(async (link: () => Promise<unknown>) => {
    await link();
    enqueueSnackbar(<Translate id="group_changes_message" />);
    const saved = picked.map(({ id }) => id);
    setPicked((current) => cleanSearchEntities(current, saved));
  });
  return { picked, setPicked, ids: picked.map(idOf), save };
}
