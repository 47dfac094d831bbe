/*
 * Reads the installed version and the update state from the device bridge once, and renders them
 * on a button with a switch for automatic updates. The result passes from `readVersion` through
 * the hook's state to the component, which hands the update flag on to the manual update when the
 * button is pressed.
 */
import { faSync } from '@fortawesome/free-solid-svg-icons';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { getBridge } from 'lib/bridge';
import { Button } from 'lib/ui';
import { useEffect, useState } from 'react';
import { useManualUpdate } from './useManualUpdate';

/**
 * The state until the device has answered, and the result where the bridge has no update service.
 * Neither case offers an update.
 */
const unknown = { label: '', updateIsAvailable: false };

async function readVersion() {
  const { updates, buildInfo } = getBridge() ?? {};
  if (!updates) return unknown;
  const update = await updates.checkForUpdate();
  const current = await updates.getCurrentPackage();
  // A package with version 3.1.0 and label v12 gives "3.1.0 - (v12)". Without an installed
  // package, the build's own version is shown.
  return current
    ? { label: `${current.appVersion} - (${current.label})`, updateIsAvailable: Boolean(update) }
    : // The store build's own content may always be replaced by what the server has.
      { label: `${buildInfo?.version} - binary`, updateIsAvailable: true };
}

/** The version of the web content in the phone app, and whether an update is available. */
function useAppVersion() {
  const [version, setVersion] = useState(unknown);
  useEffect(() => {
    // Runs once per mount. A failure is only logged and leaves the initial state in place.
    readVersion().then(setVersion, (error) => console.log(error));
  }, []);
  return version;
}

/** Shows the app version, with a manual update button and the auto-update toggle. */
export function NativeAppVersionManagement() {
  const { label, updateIsAvailable } = useAppVersion();
  const { translate } = useTranslation();
  const update = useManualUpdate();
  const [autoUpdate, setAutoUpdate] = useLocalStorage(LocalStorageKey.autoUpdate, 'true');
  // The setting is a string, so it must be compared: 'false' would count as true in a plain
  // condition.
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
          <Translate id="app_version" /> {label || translate('app_info_loading')}
          {updateIsAvailable && (
            <>
              {' ('}
              <Translate id="updates_available" />)
            </>
          )}
        </span>
      </Button>
      <Checkbox
        inlineLabel
        label={translate('app_auto_update')}
        variant={CheckboxVariant.switch}
        checked={isAutomatic}
        onChange={() => setAutoUpdate(isAutomatic ? 'false' : 'true')}
      />
    </>
  );
}
