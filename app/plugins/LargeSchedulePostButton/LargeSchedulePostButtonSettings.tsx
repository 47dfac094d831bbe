/*
 * Shows a translated notice where other plugins have their form, inside the same settings wrapper,
 * as there is nothing to set.
 */
import { useTranslation } from 'app/_translate/TranslationContext';
import { T7 } from 'lib/styling';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const LargeSchedulePostButtonSettings = () => {
  const { translate } = useTranslation();
  return <T7>{translate('settings_not_applicable')}</T7>;
};

export default withUpdatePluginSettingsWrapper(LargeSchedulePostButtonSettings);
