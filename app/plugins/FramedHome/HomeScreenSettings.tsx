import { useTranslation } from 'app/_translate/TranslationContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { FramedPageFields } from './FramedPageFields';

const HomeScreenSettings = () => {
  const { translate } = useTranslation();
  return <FramedPageFields sessionLabel={translate('framed_home_session')} />;
};

export default withUpdatePluginSettingsWrapper(HomeScreenSettings);
