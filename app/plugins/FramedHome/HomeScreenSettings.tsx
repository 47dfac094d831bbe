import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { FramedPageFields } from './FramedPageFields';

const HomeScreenSettings = () => <FramedPageFields sessionLabel="Send session" />;

export default withUpdatePluginSettingsWrapper(HomeScreenSettings);
