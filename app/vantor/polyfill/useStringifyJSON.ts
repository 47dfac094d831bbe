import { useAppSettings } from 'lib/ui';
import { useCallback } from 'react';

/** Prepares JSON arguments: the managed back end takes strings, the own server plain values. */
export function useStringifyJSON() {
  const settings = useAppSettings();
  const stringifyJSON = useCallback(
    (value: unknown) =>
      settings.graphql_settings?.useAppSync === true ? JSON.stringify(value) : value,
    [settings],
  );
  return { stringifyJSON };
}
