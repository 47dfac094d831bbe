import { cleanSearchEntities } from 'app/_components/Room/cleanSearchEntities';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { Translate } from 'app/_translate';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

const NOTHING = { picked: [] as SearchEntity[], asOwners: false };

/**
 * The entries picked to be linked with a group or room, and the role that the link gives. `save` runs
 * one request at a time. Once it is accepted, its entries leave the picker; a refused one keeps them.
 */
export function usePickedLinks(name: string) {
  const [{ picked, asOwners }, setLinks] = useUnsavedState(
    name,
    NOTHING,
    ({ picked }) => picked.length > 0,
  );
  const { enqueueSnackbar } = useSnackbar();
  const save = useSingleFlight(async (link: () => Promise<unknown>) => {
    await link();
    enqueueSnackbar(<Translate id="group_changes_message" />);
    const saved = picked.map(({ id }) => id);
    setLinks((links) => ({ ...links, picked: cleanSearchEntities(links.picked, saved) }));
  });
  return {
    picked,
    setPicked: (picked: SearchEntity[]) => setLinks((links) => ({ ...links, picked })),
    ids: picked.map(idOf),
    asOwners,
    setAsOwners: (asOwners: boolean) => setLinks((links) => ({ ...links, asOwners })),
    save,
  };
}

export type PickedLinks = ReturnType<typeof usePickedLinks>;
