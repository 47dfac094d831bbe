import { Input } from 'app/_components/FormElements/Input';
import type { FieldError } from 'app/_components/FormElements/withWrapper';
import { useDebouncedInput } from 'app/_helpers/unsavedWork/useDebouncedInput';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useState } from 'react';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { ALIAS_PREFIX, aliasError } from './routeAlias';
import { useOtherAliases } from './useOtherAliases';

const CHECK_DELAY = 300;

/** An external link's route. A refused alias stays in the field, but is not stored. */
export function RouteAliasInput() {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  const { otherAliases } = useOtherAliases();
  const [typed, setTyped] = useState<string>();
  const [error, setError] = useState<FieldError | null>(null);

  const check = useDebouncedInput((alias: string) => {
    const problem = aliasError(alias, otherAliases);
    setError(problem ? { message: translate(problem) } : null);
    if (!problem) setOption({ name: 'routeAlias', value: alias });
  }, CHECK_DELAY);

  return (
    <Input
      required
      label={translate('alias_route')}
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
