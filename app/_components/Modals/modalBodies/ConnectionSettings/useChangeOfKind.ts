import { PlaceContext } from 'app/_helpers/unsavedWork/places';
import { closePlace } from 'app/_helpers/unsavedWork/unsavedWork';
import type { ConnectionSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { use } from 'react';

/** Each kind of connection has its own settings, so another choice asks before it drops what was typed. */
export function useChangeOfKind(settings: ConnectionSettings | null) {
  const place = use(PlaceContext);
  return (change: () => void) => {
    if (Object.values(settings ?? {}).some(Boolean)) void closePlace(place, change, true);
    else change();
  };
}
