import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { AppLinksSettings } from './AppLinksSettings';
import { keepStoredFields, toggleAdminLock } from './appLinkEntries';

function HomeFeedAppsSettings() {
  const { options, setOption } = usePluginSettings<'HomeFeedApps'>();
  // A new plugin's options are an empty object.
  const entries = Array.isArray(options) ? options.filter((entry) => !!entry) : [];
  return (
    <AppLinksSettings
      lockLinks={false}
      links={entries}
      onChange={(next) => setOption({ value: keepStoredFields(next, entries) })}
      onToggleAdminLock={(linkId) => setOption({ value: toggleAdminLock(entries, linkId) })}
    />
  );
}

export default withUpdatePluginSettingsWrapper(HomeFeedAppsSettings);
