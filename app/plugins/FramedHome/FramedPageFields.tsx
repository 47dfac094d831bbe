import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { ReactNode } from 'react';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';

/** The settings that both kinds of framed home page share. */
export function FramedPageFields({ sessionLabel }: { sessionLabel: ReactNode }) {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'HomeScreen' | 'MainPane'>();
  return (
    <FadingColumn>
      <Input
        required
        label={translate('framed_home_url')}
        value={options.url ?? ''}
        onChange={({ target }) => setOption({ name: 'url', value: target.value })}
      />
      <Checkbox
        inlineLabel
        label={sessionLabel}
        checked={Boolean(options.sendSession)}
        onChange={({ target }) => setOption({ name: 'sendSession', value: target.checked })}
      />
    </FadingColumn>
  );
}
