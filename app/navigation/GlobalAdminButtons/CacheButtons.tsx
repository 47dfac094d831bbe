import { faBroom, faDatabase } from '@fortawesome/free-solid-svg-icons';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslate } from 'app/_translate';
import { usePersistor } from 'app/Root/PersistorContext';
import { AdminButton } from './AdminButton';

/** Lets developers keep what the server has answered over reloads, and forget it. */
export function CacheButtons() {
  const persistor = usePersistor();
  const [isKept, setIsKept] = useLocalStorage(LocalStorageKey.persist, false);
  const keep = useTranslate({ id: 'admin_keep_cache' });
  const purge = useTranslate({ id: 'admin_purge_cache' });
  const toggle = () => {
    if (isKept) persistor?.pause();
    else persistor?.resume();
    setIsKept(!isKept);
  };
  return (
    <>
      <AdminButton title={keep} icon={faDatabase} isOn={isKept} onClick={toggle} />
      <AdminButton title={purge} icon={faBroom} onClick={() => void persistor?.purge()} />
    </>
  );
}
