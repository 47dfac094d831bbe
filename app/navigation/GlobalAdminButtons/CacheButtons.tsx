/*
 * Two buttons act on the cache persistor from context. The first pauses or resumes it and stores
 * the choice in local storage, the second empties what it has saved.
 */
import { faBroom, faDatabase } from '@fortawesome/free-solid-svg-icons';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslate } from 'app/_translate';
import { usePersistor } from 'app/vantor/hooks/session/PersistorContext';
import { AdminButton } from './AdminButton';

/** Lets developers persist the GraphQL cache across reloads, and purge it. */
export function CacheButtons() {
  const persistor = usePersistor();
  const [isPersisted, setIsPersisted] = useLocalStorage(LocalStorageKey.persist, false);
  const persistLabel = useTranslate({ id: 'admin_keep_cache' });
  const purge = useTranslate({ id: 'admin_purge_cache' });
  const toggle = () => {
    // Decided by the value before the click: true pauses and then stores false. Without a
    // persistor the choice is still stored.
    if (isPersisted) persistor?.pause();
    else persistor?.resume();
    setIsPersisted(!isPersisted);
  };
  return (
    <>
      <AdminButton title={persistLabel} icon={faDatabase} isOn={isPersisted} onClick={toggle} />
      <AdminButton title={purge} icon={faBroom} onClick={() => void persistor?.purge()} />
    </>
  );
}
