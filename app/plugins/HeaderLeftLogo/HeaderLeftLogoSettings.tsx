import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useState } from 'react';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

function HeaderLeftLogoSettings() {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'HeaderLeftLogo'>();
  const [hasCustomLogo, setHasCustomLogo] = useState(Boolean(options.logoSrc));
  const setLogo = (value: string) => setOption({ name: 'logoSrc', value });
  return (
    <>
      <Checkbox
        inlineLabel
        padded
        label={translate('logo_on_phones')}
        checked={Boolean(options.displayOnMobile)}
        onChange={({ target }) => setOption({ name: 'displayOnMobile', value: target.checked })}
      />
      <Checkbox
        inlineLabel
        padded
        label={translate('logo_custom')}
        checked={hasCustomLogo}
        onChange={({ target }) => {
          setHasCustomLogo(target.checked);
          if (!target.checked) setLogo('');
        }}
      />
      {hasCustomLogo && (
        <ClearableInput
          label={translate('logo_custom_url')}
          value={options.logoSrc ?? ''}
          onInputChange={setLogo}
        />
      )}
    </>
  );
}

export default withUpdatePluginSettingsWrapper(HeaderLeftLogoSettings);
