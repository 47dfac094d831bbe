/*
 * Edits the terms as HTML, in a field that is marked as required and labelled with a translated
 * string.
 */
import { useTranslation } from 'app/_translate/TranslationContext';
import { HTMLOptionEditor } from '../PluginSettings/HTMLOptionEditor';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const TermsAndConditionsSettings = () => {
  const { translate } = useTranslation();
  // Without a text, everybody would have to accept nothing.
  return <HTMLOptionEditor required label={translate('terms_html')} />;
};

export default withUpdatePluginSettingsWrapper(TermsAndConditionsSettings);
