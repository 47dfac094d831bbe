import { useTranslation } from 'app/_translate/TranslationContext';
import { T7 } from 'lib/styling';
import { withUpdatePluginSettingsWrapper } from './withUpdatePluginSettingsWrapper';

/** For types without options of their own: only the visibility and the label can be edited. */
export const DefaultPluginSettings = withUpdatePluginSettingsWrapper(() => {
  const { translate } = useTranslation();
  return <T7>{translate('work_in_progress')}</T7>;
});
