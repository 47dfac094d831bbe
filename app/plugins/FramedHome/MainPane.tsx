import { useMainPanePlugin } from 'app/vantor/hooks/plugins/kinds/useMainPanePlugin';
import { framedPageUrl, InvalidUrl, PluginFrame } from './PluginFrame';

/** An outside page in place of the whole home screen. */
export default function MainPane() {
  const [plugin] = useMainPanePlugin().data;
  const url = framedPageUrl(plugin?.typeSpecificProps);
  return url ? <PluginFrame src={url} /> : <InvalidUrl>Invalid MainPane URL</InvalidUrl>;
}
