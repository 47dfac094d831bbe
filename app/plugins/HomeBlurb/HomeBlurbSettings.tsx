import { useTranslation } from 'app/_translate/TranslationContext';
import { HTMLOptionEditor } from '../PluginSettings/HTMLOptionEditor';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const HomeBlurbSettings = () => {
  const { translate } = useTranslation();
  return <HTMLOptionEditor label={translate('home_blurb_html')} />;
};

export default withUpdatePluginSettingsWrapper(HomeBlurbSettings);
