import { HTMLOptionEditor } from '../PluginSettings/HTMLOptionEditor';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const HomeBlurbSettings = () => <HTMLOptionEditor label="HomeBlurb HTML (use Code View <>)" />;

export default withUpdatePluginSettingsWrapper(HomeBlurbSettings);
