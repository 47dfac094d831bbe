import { Input } from 'app/_components/FormElements/Input';
import { useInputProblem } from 'app/_components/FormElements/useInputProblem';
import { afterPress } from 'app/_helpers/afterPress';
import { useDebouncedInput } from 'app/_helpers/unsavedWork/useDebouncedInput';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useRef, useState } from 'react';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { ALIAS_PREFIX, aliasError } from './routeAlias';
import { useOtherAliases } from './useOtherAliases';

const CHECK_DELAY = 300;

/** An external link's route. A refused alias stays in the field, and holds up the save. */
export function RouteAliasInput() {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  const { otherAliases } = useOtherAliases();
  const [typed, setTyped] = useState<string>();
  const [problem, setProblem] = useState('');
  const input = useRef<HTMLInputElement>(null);
  useInputProblem(problem, input);

  const check = useDebouncedInput((alias: string) => {
    const reason = aliasError(alias, otherAliases);
    setProblem(reason ? translate(reason) : '');
    if (!reason) setOption({ name: 'routeAlias', value: alias });
  }, CHECK_DELAY);

  return (
    <Input
      required
      inputRef={input}
      label={translate('alias_route')}
      value={typed ?? (options.routeAlias || ALIAS_PREFIX)}
      validationError={problem ? { message: problem } : null}
      onChange={({ target }) => {
        setTyped(target.value);
        check(target.value);
      }}
      onBlur={() => afterPress(check.flush)}
    />
  );
}
