import { Translate } from 'app/_translate';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { FramedPageFields } from './FramedPageFields';

const MainPaneSettings = () => <FramedPageFields sessionLabel={<Translate id="send_session" />} />;

export default withUpdatePluginSettingsWrapper(MainPaneSettings);
