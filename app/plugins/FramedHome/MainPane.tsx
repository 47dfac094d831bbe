import { HiddenHeading } from 'app/_components/HiddenHeading';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useMainPanePlugin } from 'app/vantor/hooks/plugins/kinds/useMainPanePlugin';
import { useAppSettings } from 'lib/ui';
import { framedPageUrl, InvalidUrl, PluginFrame } from './PluginFrame';

/** An outside page in place of the whole home screen. */
export default function MainPane() {
  const { translate } = useTranslation();
  const [plugin] = useMainPanePlugin().data;
  const { app_name } = useAppSettings();
  const url = framedPageUrl(plugin?.typeSpecificProps);
  return (
    <>
      <HiddenHeading>{app_name}</HiddenHeading>
      {url ? (
        <PluginFrame src={url} />
      ) : (
        <InvalidUrl>{translate('framed_pane_invalid')}</InvalidUrl>
      )}
    </>
  );
}
