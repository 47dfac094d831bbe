/*
 * Shows a note that settings don't apply here, in place of any fields.
 */
import { Translate } from 'app/_translate';
import { T7 } from 'lib/styling';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

export default withUpdatePluginSettingsWrapper(() => (
  <T7>
    <Translate id="settings_not_applicable" />
  </T7>
));
