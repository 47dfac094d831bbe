import { useTranslate } from 'app/_translate';
import { useTrackPluginView } from 'app/vantor/hooks/tracking/mutations/useTrackPluginView';
import { useEffect } from 'react';
import { RouteDelayedRedirect } from '../RouteLeavingGuard/RouteLeavingGuardIndex';
import { RouteNotFoundToastMessage } from '../RouteNotFoundToastMessage';
import { ExternalLink } from './ExternalLink';
import { type MenuLinkOptions, ScreenType } from './MenuLinkOptions';
import { ModalLink } from './ModalLink';
import { useLinkAddress } from './useLinkAddress';
import { WideLink } from './WideLink';

export interface MenuLinkPlugin {
  id: number;
  typeSpecificProps?: Partial<MenuLinkOptions> | null;
}

const links = { external: ExternalLink, wide: WideLink, modal: ModalLink };
const noOptions: Partial<MenuLinkOptions> = {};

/** A menu link's place inside the client. Each visit opens the link's page once. */
export function PluginView({ plugin }: { plugin: MenuLinkPlugin }) {
  const options = plugin.typeSpecificProps ?? noOptions;
  const { screenType = ScreenType.external, isSSOLink, submitType } = options;
  const address = useLinkAddress(options);
  const Link = links[screenType] ?? ExternalLink;

  const { trackPluginView } = useTrackPluginView({ linkId: plugin.id });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed link opens anew, which is another view
  useEffect(() => {
    // Nobody waits for the count.
    trackPluginView().catch(() => {});
  }, [trackPluginView, address, screenType, isSSOLink, submitType]);

  const invalidRoute = useTranslate({ id: 'plugin_invalid_route' });
  const readsProfile = Link === ExternalLink && options.isLinkInUserProfile;
  if (!address && !readsProfile) return <RouteNotFoundToastMessage errorMessage={invalidRoute} />;
  return (
    <>
      <Link options={options} address={address} />
      <RouteDelayedRedirect />
    </>
  );
}
