import { HTMLOptionEditor } from '../PluginSettings/HTMLOptionEditor';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const SearchBlurbSettings = () => <HTMLOptionEditor label="SearchBlurb HTML (use Code View <>)" />;

export default withUpdatePluginSettingsWrapper(SearchBlurbSettings);
