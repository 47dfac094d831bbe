import { HTMLOptionEditor } from '../PluginSettings/HTMLOptionEditor';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const TermsAndConditionsSettings = () => (
  <HTMLOptionEditor label="Terms and Conditions HTML (use Code View <>)" />
);

export default withUpdatePluginSettingsWrapper(TermsAndConditionsSettings);
