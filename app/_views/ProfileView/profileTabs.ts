import {
  faBell,
  faCircleUser,
  faCog,
  faHouse,
  faMobileScreenButton,
  faRss,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import { lazy } from 'app/_helpers/lazy';
import type { PhraseId } from 'app/_translate';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import type { ComponentType } from 'react';
import { ProfileDetails } from './ProfileDetails/ProfileDetails';

interface ProfileTab {
  /** Stored in the show/hide settings as `tab-<id>`. */
  id: string;
  hash: string;
  icon: IconDefinition;
  labelId: PhraseId;
  /** May be lazy. */
  Body: ComponentType<{ user: Profile }>;
  /** Only in the phone app, on the member's own profile. */
  isForDevice?: boolean;
}

export const profileTabs: ProfileTab[] = [
  {
    id: 'user-profile',
    hash: '#details',
    icon: faCircleUser,
    labelId: 'profile',
    Body: ProfileDetails,
  },
  {
    id: 'homefeed-settings',
    hash: '#homefeed',
    icon: faHouse,
    labelId: 'profile_tab_homefeed',
    Body: lazy(() => import('./HomefeedSettings/HomefeedSettings')),
  },
  {
    id: 'notification-settings',
    hash: '#notifications',
    icon: faBell,
    labelId: 'notifications',
    Body: lazy(() => import('./NotificationsSettings/NotificationsSettings')),
  },
  {
    id: 'subscription-settings',
    hash: '#subscriptions',
    icon: faRss,
    labelId: 'subscriptions',
    Body: lazy(() => import('./SubscriptionsSettings/SubscriptionsSettings')),
  },
  {
    id: 'user-settings',
    hash: '#settings',
    icon: faCog,
    labelId: 'profile_tab_account',
    Body: lazy(() => import('./AccountSettings/AccountSettings')),
  },
  {
    id: 'mobile-settings',
    hash: '#mobile',
    icon: faMobileScreenButton,
    labelId: 'profile_tab_mobile',
    Body: lazy(() => import('./MobileSettings/MobileSettings')),
    isForDevice: true,
  },
];

/** The index of the tab that a URL hash selects; the details for any other hash. */
export const locationHash = (tabs: ProfileTab[], hash: string) =>
  Math.max(
    0,
    tabs.findIndex((tab) => tab.hash === hash),
  );
