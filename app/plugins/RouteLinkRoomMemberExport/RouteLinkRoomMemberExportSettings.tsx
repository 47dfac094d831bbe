/*
 * Shows a translated notice in place of fields, inside the wrapper that the other plugins'
 * settings use.
 */
import { useTranslation } from 'app/_translate/TranslationContext';
import { T7 } from 'lib/styling';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const RouteLinkRoomMemberExportSettings = () => {
  const { translate } = useTranslation();
  return <T7>{translate('no_settings')}</T7>;
};

export default withUpdatePluginSettingsWrapper(RouteLinkRoomMemberExportSettings);
