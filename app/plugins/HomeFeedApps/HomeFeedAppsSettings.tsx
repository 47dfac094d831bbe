import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { AppLinksSettings } from './AppLinksSettings';
import { offeredLinks, toggleAdminLock } from './appLinkEntries';

function HomeFeedAppsSettings() {
  const { options, setOption } = usePluginSettings<'HomeFeedApps'>();
  const entries = offeredLinks(options);
  return (
    <AppLinksSettings
      lockLinks={false}
      links={entries}
      onChange={(next) => setOption({ value: next })}
      onToggleAdminLock={(linkId) => setOption({ value: toggleAdminLock(entries, linkId) })}
    />
  );
}

export default withUpdatePluginSettingsWrapper(HomeFeedAppsSettings);
