import { useAppSettings } from 'lib/ui';
import { useCallback } from 'react';

/** For arguments of the type JSON: the managed service takes them as text, the own server as they are. */
export function useStringifyJSON() {
  const settings = useAppSettings();
  const stringifyJSON = useCallback(
    (value: unknown) =>
      settings.graphql_settings?.useAppSync === true ? JSON.stringify(value) : value,
    [settings],
  );
  return { stringifyJSON };
}
