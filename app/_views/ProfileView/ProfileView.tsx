import { useHistory } from 'app/_helpers/history';
import { routes } from 'app/navigation/routes';
import { Redirect } from 'app/navigation/routing/Redirect';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import ProfilePane from './ProfilePane';

/** Paths that lead to a tab of the member's own profile. */
const shortcuts = [
  { path: routes.subscribed, hash: '#subscriptions' },
  { path: routes.profileNotifications, hash: '#notifications' },
];

export default function ProfileView() {
  const { pathname } = useHistory().location;
  const { data: me } = useUser();
  const userId = useRouteParams().userId ?? me?.id;
  if (!userId) return null;

  const shortcut = shortcuts.find(({ path }) => pathname.includes(path));
  if (shortcut) return <Redirect to={`/members/${userId}/profile${shortcut.hash}`} />;
  return <ProfilePane userId={userId} />;
}
