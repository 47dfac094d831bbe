import { T7 } from 'lib/styling';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const RouteLinkRoomMemberExportSettings = () => <T7>No settings</T7>;

export default withUpdatePluginSettingsWrapper(RouteLinkRoomMemberExportSettings);
