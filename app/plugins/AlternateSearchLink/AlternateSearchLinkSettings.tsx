import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

function AlternateSearchLinkSettings() {
  const { options, setOption } = usePluginSettings<'AlternateSearchLink'>();
  return (
    <>
      <ClearableInput
        label="Link Text"
        value={options.linkText ?? ''}
        onInputChange={(value) => setOption({ name: 'linkText', value })}
      />
      <ClearableInput
        label="Link Url"
        value={options.linkUrl ?? ''}
        onInputChange={(value) => setOption({ name: 'linkUrl', value })}
      />
    </>
  );
}

export default withUpdatePluginSettingsWrapper(AlternateSearchLinkSettings);
