import { useTranslate } from 'app/_translate';
import { type MenuLinkOptions, ScreenType } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { useTrackPluginView } from 'app/vantor/hooks/tracking/mutations/useTrackPluginView';
import { useEffect } from 'react';
import { RouteDelayedRedirect } from '../RouteLeavingGuard/RouteDelayedRedirect';
import { RouteNotFoundToastMessage } from '../RouteNotFoundToastMessage';
import { ExternalLink } from './ExternalLink';
import { ModalLink } from './ModalLink';
import { useLinkUrl } from './useLinkUrl';
import { WideLink } from './WideLink';

export interface MenuLinkPlugin {
  id: number;
  typeSpecificProps?: Partial<MenuLinkOptions> | null;
}

const links = { external: ExternalLink, wide: WideLink, modal: ModalLink };
const noOptions: Partial<MenuLinkOptions> = {};

/** The screen for a menu link's route. Opens the link once per visit. */
export function PluginView({ plugin }: { plugin: MenuLinkPlugin }) {
  const options = plugin.typeSpecificProps ?? noOptions;
  const { screenType = ScreenType.external, isSSOLink, submitType } = options;
  const url = useLinkUrl(options);
  const Link = links[screenType] ?? ExternalLink;

  const { trackPluginView } = useTrackPluginView({ linkId: plugin.id });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed link reopens, which counts as a new view
  useEffect(() => {
    // Fire and forget.
    trackPluginView().catch(() => {});
  }, [trackPluginView, url, screenType, isSSOLink, submitType]);

  const invalidRoute = useTranslate({ id: 'plugin_invalid_route' });
  const readsProfile = Link === ExternalLink && options.isLinkInUserProfile;
  if (!url && !readsProfile) return <RouteNotFoundToastMessage errorMessage={invalidRoute} />;
  return (
    <>
      <Link options={options} url={url} />
      <RouteDelayedRedirect />
    </>
  );
}
