import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { useTranslation } from 'app/_translate/TranslationContext';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

function AlternateSearchLinkSettings() {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'AlternateSearchLink'>();
  return (
    <>
      <ClearableInput
        required
        label={translate('link_text')}
        value={options.linkText ?? ''}
        onInputChange={(value) => setOption({ name: 'linkText', value })}
      />
      <ClearableInput
        required
        label={translate('link_url')}
        value={options.linkUrl ?? ''}
        onInputChange={(value) => setOption({ name: 'linkUrl', value })}
      />
    </>
  );
}

export default withUpdatePluginSettingsWrapper(AlternateSearchLinkSettings);
