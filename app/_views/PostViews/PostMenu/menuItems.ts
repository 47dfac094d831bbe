import { isHidden } from 'app/_components/ShowHideWrapper/isHidden';
import type { ShowHideRecord } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import type { usePostActionHookMenuItems } from '../postActionHooks/usePostActionHookMenuItems';

type ItemName = keyof ReturnType<typeof usePostActionHookMenuItems>;

export interface MenuConditions {
  archived?: boolean;
  isAllowedToEdit?: boolean;
  mayFeature?: boolean;
  mayReport?: boolean;
  hidePrivatePost?: boolean;
  hasAuthorEmail?: boolean;
}

const when = (condition: boolean | undefined, ...names: ItemName[]) => (condition ? names : []);

const editorItems = ({ isAllowedToEdit, mayFeature }: MenuConditions) =>
  when(
    isAllowedToEdit,
    'clonePostItem',
    'archivePostItem',
    ...when(mayFeature, 'featurePostItem'),
    'deletePostItem',
    'toggleEnableCommentsItem',
  );

export function headerMenuItems(conditions: MenuConditions): ItemName[] {
  const { archived, isAllowedToEdit, mayReport, hidePrivatePost, hasAuthorEmail } = conditions;
  if (archived) return when(isAllowedToEdit, 'archivePostItem', 'deletePostItem');
  return [
    'sharePostItem',
    'bookmarkPostItem',
    ...when(mayReport, 'reportPostItem'),
    ...when(!hidePrivatePost, 'createPrivateMessageItem'),
    ...when(hidePrivatePost && hasAuthorEmail, 'sendEmailToClientItem'),
    ...editorItems(conditions),
  ];
}

/** Sharing has its own floating button, and reporting doesn't depend on the plugin here. */
export const floatingMenuItems = (conditions: MenuConditions): ItemName[] => [
  'bookmarkPostItem',
  'createPrivateMessageItem',
  'reportPostItem',
  ...editorItems(conditions),
];

/** Like `isHidden`, but every member belongs to a group named "all". */
export function hidesPrivatePosts(
  { id, groupIds }: Parameters<typeof isHidden>[0],
  setting: ShowHideRecord = {},
) {
  const everyone = [...(setting.showInclude ?? []), ...(setting.showExclude ?? [])]
    .filter(({ type, name }) => type === 'group' && name === 'all')
    .map((group) => group.id);
  return isHidden({ id, groupIds: [...(groupIds ?? []), ...everyone] }, setting);
}
