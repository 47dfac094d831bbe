import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import type { MenuLinkOptions } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import type { ReactNode } from 'react';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';

type OptionOf<Value> = {
  [Name in keyof MenuLinkOptions]: [Value] extends [MenuLinkOptions[Name]] ? Name : never;
}[keyof MenuLinkOptions];

interface OptionCheckProps {
  name: OptionOf<boolean>;
  label: ReactNode;
  /** Shown as checked while the option is unset. */
  isOnByDefault?: boolean;
}

/** A check box for one of the link's options. */
export function OptionCheck({ name, label, isOnByDefault = false }: OptionCheckProps) {
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  return (
    <Checkbox
      inlineLabel
      label={label}
      checked={Boolean(options[name] ?? isOnByDefault)}
      onChange={({ target }) => setOption({ name, value: target.checked })}
    />
  );
}

interface OptionInputProps {
  name: OptionOf<string>;
  label: string;
  required?: boolean;
}

/** A text field for one of the link's options. */
export function OptionInput({ name, label, required }: OptionInputProps) {
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  return (
    <Input
      required={required}
      label={label}
      value={options[name] ?? ''}
      onChange={({ target }) => setOption({ name, value: target.value })}
    />
  );
}
