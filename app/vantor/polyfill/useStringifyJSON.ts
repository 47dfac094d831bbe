import { useAppSettings } from 'lib/ui';
import { useCallback } from 'react';

const withoutTypeName = (key: string, value: unknown) => (key === '__typename' ? undefined : value);

/**
 * Prepares JSON arguments: the managed back end takes strings, the own server plain values. Fetched
 * records lose their `__typename` in both, except in a room's inputs, which are sent `whole`.
 */
export function useStringifyJSON({ whole = false } = {}) {
  const settings = useAppSettings();
  const stringifyJSON = useCallback(
    (value: unknown) =>
      settings.graphql_settings?.useAppSync === true
        ? JSON.stringify(value, whole ? undefined : withoutTypeName)
        : value,
    [settings, whole],
  );
  return { stringifyJSON };
}
