import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { history } from 'app/_helpers/history';
import { getOpenedUrl } from 'app/_helpers/pluginLinkUtils';
import { useTranslate } from 'app/_translate';
import { type MenuLinkOptions, ScreenType } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { useTrackPluginView } from 'app/vantor/hooks/tracking/mutations/useTrackPluginView';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { isNative } from 'lib/bridge';
import { useEffect, useMemo } from 'react';
import { RouteDelayedRedirect } from '../RouteLeavingGuard/RouteDelayedRedirect';
import { RouteNotFoundToastMessage } from '../RouteNotFoundToastMessage';
import { screens } from '../routing/screens';
import { ExternalLink } from './ExternalLink';
import type { LinkViewProps } from './LinkViewProps';
import { WideLink } from './WideLink';

/** The link's URL for this member. Memoised, so that a hash change doesn't reload the iframe. */
function useLinkUrl(options: Partial<MenuLinkOptions>) {
  const { data: user } = useUser();
  return useMemo(() => {
    const { url = '', hasCustomMobileUrl, mobileUrl } = options;
    const baseUrl = (isNative() && hasCustomMobileUrl && mobileUrl) || url;
    return getOpenedUrl({ ...options, baseUrl, user, history });
  }, [options, user]);
}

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

/** Shows the link's page over the whole client, with the home screen behind it. */
function ModalLink({ url }: LinkViewProps) {
  const { openModal } = useModal();
  useEffect(() => {
    const hasOwnEntry = history.entryNumber > 0;
    openModal(ModalType.iframe, { fullScreen: true, hasOwnEntry }, { src: url });
  }, [openModal, url]);
  return <screens.HomeView />;
}
