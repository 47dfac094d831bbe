import { lazy, lazyEntry } from 'app/_helpers/lazy';
import type { PhraseId } from 'app/_translate';
import type { ComponentType } from 'react';

interface ManagementTab {
  /** Also names the tab's show/hide setting. */
  id: string;
  labelId: PhraseId;
  /** The URL's hash. Two differ from their id. */
  hash: string;
  component: ComponentType;
  isForAdministrators?: boolean;
}

/** In the order of the tab strip. Each component is lazy-loaded. */
export const managementTabs: ManagementTab[] = [
  {
    id: 'member-details',
    labelId: 'member_details',
    hash: 'member-details',
    component: lazy(() => import('./MemberDetails/MemberDetails')),
  },
  {
    id: 'group-management',
    labelId: 'group_management',
    hash: 'group-management',
    component: lazy(() => import('./GroupMapping/GroupMapping')),
  },
  {
    id: 'room-to-group',
    labelId: 'room_to_group',
    hash: 'room-to-group',
    component: lazy(() => import('./RoomToGroup/RoomToGroup')),
  },
  {
    id: 'external-sync',
    labelId: 'external_sync',
    hash: 'external-sync',
    component: lazy(() => import('./ExternalSync/ExternalSync')),
    isForAdministrators: true,
  },
  {
    id: 'inbound-blacklist',
    labelId: 'inbound_blacklist',
    hash: 'inbound-blacklist',
    component: lazy(() => import('./InboundBlacklist/InboundBlacklist')),
  },
  {
    id: 'invite',
    labelId: 'invite',
    hash: 'invite',
    component: lazyEntry(() => import('./InviteMember')),
  },
  {
    id: 'emailSuppression',
    labelId: 'email_suppression_list',
    hash: 'email-suppression',
    component: lazy(() => import('./EmailSuppressionList/EmailSuppressionList')),
  },
  {
    id: 'copy_user_permissions',
    labelId: 'copy_user_permissions',
    hash: 'copy-member-permissions',
    component: lazyEntry(() => import('./CopyUserPermissions/CopyUserPermissions')),
    isForAdministrators: true,
  },
  {
    id: 'homefeed-dashboard',
    labelId: 'global_homefeed_settings',
    hash: 'homefeed-dashboard',
    component: lazyEntry(() => import('./HomefeedDashboard')),
    isForAdministrators: true,
  },
];
