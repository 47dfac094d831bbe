import { faSync } from '@fortawesome/free-solid-svg-icons';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { Translate } from 'app/_translate';
import { Button } from 'lib/ui';
import { useAppVersion } from './useAppVersion';
import { useManualUpdate } from './useManualUpdate';

/** Shows the app version, with a manual update button and the auto-update toggle. */
export function NativeAppVersionManagement() {
  const { label, updateIsAvailable } = useAppVersion();
  const update = useManualUpdate();
  const [autoUpdate, setAutoUpdate] = useLocalStorage(LocalStorageKey.autoUpdate, 'true');
  const isAutomatic = autoUpdate === 'true';

  return (
    <>
      <Button
        withBorder
        tertiary
        padded
        rightIcon={updateIsAvailable ? faSync : null}
        onClick={() => update(updateIsAvailable)}
      >
        <span>
          <Translate id="app_version" /> {label}
          {updateIsAvailable && (
            <>
              {' ('}
              <Translate id="updates_available" defaultText="Updates available" />)
            </>
          )}
        </span>
      </Button>
      <Checkbox
        inlineLabel
        label="Auto update"
        variant={CheckboxVariant.switch}
        checked={isAutomatic}
        onChange={() => setAutoUpdate(isAutomatic ? 'false' : 'true')}
      />
    </>
  );
}
