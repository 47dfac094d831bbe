/*
 * Builds the items of the header's profile menu from the member's data, the dark mode setting and
 * the accounts they manage. Page items navigate through the drawer context and then close the
 * sidebar. Account items start a switch, whose pending state reaches the caller as `reloading` and
 * whose errors go to a toast hook.
 */
import {
  faAnglesLeft,
  faEnvelope,
  faMoon,
  faRightFromBracket,
  faRss,
  faSun,
  faUserCircle,
} from '@fortawesome/free-solid-svg-icons';
import type { DropDownMenuItem } from 'app/_components/Buttons/DropDownMenu';
import { type AvatarUser, UserAvatar } from 'app/_components/elements/UserAvatar';
import { useSwitchFailureToast } from 'app/_components/ToastNotifications/useSwitchFailureToast';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { useSwitchBackUser } from 'app/vantor/hooks/session/useSwitchBackUser';
import { useSwitchUser } from 'app/vantor/hooks/session/useSwitchUser';
import { useIsLoggedInAs } from 'app/vantor/hooks/user/query/useIsLoggedInAs';
import { useManagers } from 'app/vantor/hooks/user/query/useManagers';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { styled, useDarkMode } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import type { MouseEvent } from 'react';
import { generatePath } from 'react-router-dom';
import { useDrawerContext } from '../DrawerContext/DrawerContext';

const AVATAR_SIZE = 26;

/**
 * Fields to spread into a menu item. The avatar is hidden from screen readers because the item's
 * label already names the entry.
 */
const avatarOf = (user: AvatarUser) => ({
  icon: faUserCircle,
  iconComponent: (
    <AvatarWrapper aria-hidden>
      <UserAvatar user={user} size={AVATAR_SIZE} />
    </AvatarWrapper>
  ),
});

/** Navigates to a path, after a confirmation if an unfinished form covers the screen. */
function useOpenPage() {
  const drawers = useDrawerContext();
  // Takes the path while the menu is built and returns the click handler. Navigation sits in the
  // callback, so nothing happens until `handleHeaderNavClickAction` calls it, or at all without a
  // drawer context.
  return (url: string) => (click: MouseEvent) =>
    drawers?.handleHeaderNavClickAction(click, (event) => {
      history.push(url);
      drawers.toggleSidebar(false)(event);
    });
}

/** The dark mode toggle, if the organisation has enabled dark mode. */
function useDarkModeItems(): DropDownMenuItem[] {
  const { dark_mode_available } = useAppSettings();
  const [isDark, setDark] = useDarkMode();
  // An empty list lets the caller spread the result without a check.
  if (!dark_mode_available) return [];
  return [
    {
      id: 'darkMode',
      label: <Translate id={isDark ? 'switch_to_light_mode' : 'switch_to_dark_mode'} />,
      icon: isDark ? faSun : faMoon,
      iconInCircle: true,
      onClick: () => setDark(!isDark),
    },
  ];
}

/** Menu items for switching back to the member's own account, or to an account they manage. */
function useAccountItems() {
  const isLoggedInAs = useIsLoggedInAs();
  const { data: accounts } = useManagers();
  const { lazySwitchUser, loading: isSwitching, error: switchError } = useSwitchUser({});
  const { switchBackUser, loading: isSwitchingBack, error: switchBackError } = useSwitchBackUser();
  // Each direction of switching has its own error, so each needs its own call.
  useSwitchFailureToast(switchError);
  useSwitchFailureToast(switchBackError);

  const heading: DropDownMenuItem = {
    id: 'divider',
    type: 'divider',
    label: <Translate id="switch_user" />,
  };
  const switchBack: DropDownMenuItem = {
    id: 'switchBack',
    label: <Translate id="switch_back" />,
    icon: faAnglesLeft,
    iconInCircle: true,
    onClick: switchBackUser,
  };
  const items: DropDownMenuItem[] = accounts.map((account) => ({
    id: String(account.id),
    label: account.displayName,
    ...avatarOf(account),
    onClick: () => lazySwitchUser({ userId: account.id }),
  }));
  // While logged in as another account, the way back comes first, even if there are no accounts to
  // list: two accounts give heading, switch back, account, account. Otherwise the heading appears
  // only above at least one account. `unshift` changes only the array that `map` has just made,
  // not the query's data.
  if (isLoggedInAs) items.unshift(heading, switchBack);
  else if (items.length > 0) items.unshift(heading);
  // True during a switch in either direction.
  return { items, reloading: isSwitching || isSwitchingBack };
}

/** The profile menu's items, and whether an account switch is pending. */
export function useHeaderProfileItems() {
  const { data: user } = useUser();
  const drawers = useDrawerContext();
  const openPage = useOpenPage();
  const darkMode = useDarkModeItems();
  const { items: accounts, reloading } = useAccountItems();

  // The order here is the order of the menu. The dark mode and account lists may be empty and then
  // leave no gap.
  const items: DropDownMenuItem[] = [
    {
      id: 'myProfile',
      label: <Translate id="my_profile" />,
      ...(user ? avatarOf(user) : { icon: faUserCircle }),
      onClick: openPage(generatePath(routes.profile, { userId: String(user?.id) })),
    },
    ...darkMode,
    {
      id: 'subscriptions',
      label: <Translate id="subscriptions" />,
      icon: faRss,
      iconInCircle: true,
      onClick: openPage(routes.subscribed),
    },
    {
      id: 'notifications',
      label: <Translate id="notifications" />,
      icon: faEnvelope,
      iconInCircle: true,
      onClick: openPage(routes.profileNotifications),
    },
    ...accounts,
    {
      id: 'logout',
      label: <Translate id="logout" />,
      icon: faRightFromBracket,
      iconInCircle: true,
      // Replaces the current history entry, so that going back does not return to the page the
      // member signed out from. It does not go through `openPage`, which would push an entry
      // instead.
      onClick: (event) => {
        history.replace(routes.logout);
        drawers?.toggleSidebar(false)(event);
      },
    },
  ];
  return { items, reloading };
}

/** Aligns the label with those of the circled icons. */
const AvatarWrapper = styled.span`
  margin-right: 0.4rem;
`;
