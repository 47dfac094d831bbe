import { T7 } from 'lib/styling';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

export default withUpdatePluginSettingsWrapper(() => <T7>N/A</T7>);
