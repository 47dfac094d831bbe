import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { useState } from 'react';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

function HeaderLeftLogoSettings() {
  const { options, setOption } = usePluginSettings<'HeaderLeftLogo'>();
  const [hasCustomLogo, setHasCustomLogo] = useState(Boolean(options.logoSrc));
  const setLogo = (value: string) => setOption({ name: 'logoSrc', value });
  return (
    <>
      <Checkbox
        inlineLabel
        padded
        label="Display on mobile?"
        checked={Boolean(options.displayOnMobile)}
        onChange={({ target }) => setOption({ name: 'displayOnMobile', value: target.checked })}
      />
      <Checkbox
        inlineLabel
        padded
        label="Show custom App logo?"
        checked={hasCustomLogo}
        onChange={({ target }) => {
          setHasCustomLogo(target.checked);
          if (!target.checked) setLogo('');
        }}
      />
      {hasCustomLogo && (
        <ClearableInput label="Custom URL:" value={options.logoSrc ?? ''} onInputChange={setLogo} />
      )}
    </>
  );
}

export default withUpdatePluginSettingsWrapper(HeaderLeftLogoSettings);
