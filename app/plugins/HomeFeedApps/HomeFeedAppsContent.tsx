import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import {
  type AppLinkEntry,
  usePersonalHomefeedApps,
} from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { AppLinks } from './AppLinks';
import { AppStrip } from './AppStrip';

interface HomeFeedAppsContentProps {
  /** The administrators' lists, which most members have unchanged. */
  offered: AppLinkEntry[][];
}

export default function HomeFeedAppsContent({ offered }: HomeFeedAppsContentProps) {
  const { data, loading } = usePersonalHomefeedApps({ fetchPolicy: 'cache-and-network' });
  const { data: menu, error: menuError } = useMenu();
  const lists = data.map(({ typeSpecificProps }) => typeSpecificProps ?? []);
  if (!lists.length) return loading && <AppStrip lists={offered} />;
  return (
    <AppStrip
      lists={lists}
      renderTiles={menu || menuError ? (links) => <AppLinks links={links} /> : undefined}
    />
  );
}
