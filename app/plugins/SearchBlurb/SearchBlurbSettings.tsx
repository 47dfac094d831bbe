/*
 * Offers one HTML editor for the search screen's text. Only a label is passed to it, so the
 * option's value is handled elsewhere.
 */
import { useTranslation } from 'app/_translate/TranslationContext';
import { HTMLOptionEditor } from '../PluginSettings/HTMLOptionEditor';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const SearchBlurbSettings = () => {
  const { translate } = useTranslation();
  return <HTMLOptionEditor label={translate('search_blurb_html')} />;
};

export default withUpdatePluginSettingsWrapper(SearchBlurbSettings);
