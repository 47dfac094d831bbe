import { Input } from 'app/_components/FormElements/Input';
import type { FieldError } from 'app/_components/FormElements/withWrapper';
import { useDebouncedInput } from 'app/_helpers/unsavedWork/useDebouncedInput';
import { useState } from 'react';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { ALIAS_PREFIX, aliasError } from './routeAlias';
import { useOtherAliases } from './useOtherAliases';

export const ROUTE_LABEL = 'Route (it will use inside Brivell core App)';
const CHECK_DELAY = 300;

/** An external link's route. A refused alias stays in the field, but is not stored. */
export function RouteAliasInput() {
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  const { otherAliases } = useOtherAliases();
  const [typed, setTyped] = useState<string>();
  const [error, setError] = useState<FieldError | null>(null);

  const check = useDebouncedInput((alias: string) => {
    const message = aliasError(alias, otherAliases);
    setError(message ? { message } : null);
    if (!message) setOption({ name: 'routeAlias', value: alias });
  }, CHECK_DELAY);

  return (
    <Input
      required
      label={ROUTE_LABEL}
      value={typed ?? (options.routeAlias || ALIAS_PREFIX)}
      validationError={error}
      onChange={({ target }) => {
        setTyped(target.value);
        check(target.value);
      }}
      onBlur={() => check.flush()}
    />
  );
}
