/*
 * Resolves a path through the menu link plugins, which have to be loaded first. A matching plugin
 * is either shown or refused with a message that fits the reason; without a match, the plugin
 * login redirect is tried before the path is reported as not found.
 */
import { useHistory } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { isNative } from 'lib/bridge';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { PluginType } from '../vantor/hooks/plugins/query/PluginType';
import { usePlugins } from '../vantor/hooks/plugins/query/usePlugins';
import { type MenuLinkPlugin, PluginView } from './PluginView/PluginView';
import { SPINNER_SIZE } from './PluginView/spinnerSize';
import { RouteNotFoundToastMessage } from './RouteNotFoundToastMessage';
import { routes } from './routes';
import { matchRoute } from './routing/matchRoute';
import { screens } from './routing/screens';

/** The catch-all route: renders the matching menu link, or reports the URL as not found. */
export default function DefaultPrivateRoute() {
  const { loading, error, data } = usePlugins({ type: PluginType.MenuLink });
  if (error) return <RouteNotFoundToastMessage />;
  return (
    <Container>
      {loading ? <Spinner size={SPINNER_SIZE} /> : <PluginSwitch plugins={data} />}
    </Container>
  );
}

/** The first link that matches the current path wins. */
function PluginSwitch({ plugins }: { plugins: MenuLinkPlugin[] }) {
  const { location, entryNumber } = useHistory();
  const mobileRouteError = useTranslate({ id: 'mobile_route_error' });
  const invalidRoute = useTranslate({ id: 'plugin_invalid_route' });

  // Links without a non-empty string alias are skipped, so they can't match any path.
  const plugin = plugins.find(({ typeSpecificProps }) => {
    const alias = typeSpecificProps?.routeAlias;
    return typeof alias === 'string' && alias && matchRoute(alias, location.pathname);
  });
  if (plugin) {
    // A link that leaves out isExternalLink counts as external; only an explicit falsy value such
    // as false leads to the invalid route message.
    const { desktopOnly, isExternalLink = true } = plugin.typeSpecificProps ?? {};
    if (desktopOnly && isNative())
      return <RouteNotFoundToastMessage errorMessage={mobileRouteError} />;
    if (!isExternalLink) return <RouteNotFoundToastMessage errorMessage={invalidRoute} />;
    // The entry number in the key remounts the view when the history entry changes, even if the
    // plugin stays the same: going from "7 2" to "7 3" discards the old view's state.
    return <PluginView key={`${plugin.id} ${entryNumber}`} plugin={plugin} />;
  }
  const params = matchRoute(routes.pluginLoginRedirect, location.pathname);
  return params ? <screens.PluginLoginRedirect /> : <RouteNotFoundToastMessage />;
}

/**
 * The position together with z-index 0 creates a stacking context, so layers inside a plugin's
 * view can't rise above elements outside that are stacked higher than this container.
 */
const Container = styled.div`
  position: relative;
  z-index: 0;
  max-width: 100%;
  height: 100%;
  overflow: hidden;
`;
