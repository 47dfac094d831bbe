import { HiddenHeading } from 'app/_components/HiddenHeading';
import { LoadFailure } from 'app/_components/LoadFailure';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { useHistory } from 'app/_helpers/history';
import { Translate, useTranslate } from 'app/_translate';
import { TabColumn } from 'app/_views/tabLayout';
import { routes } from 'app/navigation/routes';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { useAllPlugins } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { Spinner } from 'lib/components/Spinner';
import { MenuLinkPlugins, RedesignPlugins } from './pluginLists';

const PluginManagerTab = { menuLinkPlugins: 'menu-links', redesignPlugins: 'custom' } as const;

/** Lists the organisation's plugins for administrators, who create, edit and delete them here. */
export default function PluginManager() {
  const title = useTranslate({ id: 'menu_plugins' });
  return (
    <>
      <title>{title}</title>
      <HiddenHeading>{title}</HiddenHeading>
      <PluginTabs />
    </>
  );
}

function PluginTabs() {
  const { data, loading, error, refetch } = useAllPlugins();
  const { pathname } = useHistory().location;
  if (loading)
    return <Spinner isRelative size={32} text={<Translate id="loading_all_plugins" />} />;
  if (error) {
    return (
      <TabColumn>
        <LoadFailure error={error} onRetry={() => refetch().catch(() => {})} />
      </TabColumn>
    );
  }

  const tabs = [
    {
      id: PluginManagerTab.menuLinkPlugins,
      label: <Translate id="menu_link_plugins" />,
      route: routes.menuLinksPlugins,
      component: <MenuLinkPlugins plugins={data.menuLinkPlugins} type={PluginType.MenuLink} />,
    },
    {
      id: PluginManagerTab.redesignPlugins,
      label: <Translate id="custom_plugins" />,
      route: routes.customPlugins,
      component: <RedesignPlugins plugins={data.redesignPlugins} />,
    },
  ];
  // The URL selects the tab, so that Back and Forward do too.
  const selected = tabs.findIndex(({ id }) => id === pathname.split('/').at(-1));
  return <ScrollAdjustableTabHeader tabs={tabs} defaultSelected={Math.max(selected, 0)} />;
}
