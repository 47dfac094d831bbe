import { T7 } from 'lib/styling';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const LargeSchedulePostButtonSettings = () => <T7>N/A</T7>;

export default withUpdatePluginSettingsWrapper(LargeSchedulePostButtonSettings);
