import { getBridge } from 'lib/bridge';
import { useEffect, useState } from 'react';

const unknown = { label: 'Fetching app information...', updateIsAvailable: false };

async function readVersion() {
  const { updates, buildInfo } = getBridge() ?? {};
  if (!updates) return unknown;
  const update = await updates.checkForUpdate();
  const current = await updates.getCurrentPackage();
  return current
    ? { label: `${current.appVersion} - (${current.label})`, updateIsAvailable: Boolean(update) }
    : // The store build's own content may always be replaced by what the server has.
      { label: `${buildInfo?.version} - binary`, updateIsAvailable: true };
}

/** The version of the web content in the phone app, and whether an update is available. */
export function useAppVersion() {
  const [version, setVersion] = useState(unknown);
  useEffect(() => {
    readVersion().then(setVersion, (error) => console.log(error));
  }, []);
  return version;
}
