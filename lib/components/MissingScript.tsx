import { SettingsContext } from 'lib/settings/SettingsContext';
import { useContext } from 'react';
import { FailureColumn, WideBanner } from './failureLayout';
import { ReloadButton } from './RestartButtons';

const MESSAGE = 'This could not be loaded. The app may have been updated: please reload it.';

/** Browsers have no error type for a failed `import()`, only their own wordings. */
export const isMissingScript = ({ message }: { message: string }) =>
  /dynamically imported module|Importing a module script failed|Unable to preload CSS/.test(
    message,
  );

/** Replaces a component whose chunk is gone, as after a deployment. Only a reload brings it back. */
export function MissingScript() {
  const phrases = useContext(SettingsContext)?.settings.languageMap;
  return (
    <FailureColumn>
      <WideBanner>{phrases?.script_missing ?? MESSAGE}</WideBanner>
      <ReloadButton />
    </FailureColumn>
  );
}
