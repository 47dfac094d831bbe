import { lazyEntry } from 'app/_helpers/lazy';
import type { PhraseId } from 'app/_translate';
import type { PropsOf } from 'app/types/PropsOf';
import type { ComponentType } from 'react';
import { RightDrawerType } from '../DrawerContext/RightDrawerType';

interface RightDrawerContent {
  /** The component gets the drawer's props as its own. */
  component: ComponentType<never>;
  /** The panel's name. */
  nameId: PhraseId;
}

/** What the right drawer shows for each type. Load components with `lazyEntry`. */
export const RightDrawerTypeMap = {
  [RightDrawerType.addPost]: {
    component: lazyEntry(() => import('app/_views/AddPost/AddPost')),
    nameId: 'new_post',
  },
  [RightDrawerType.addUser]: {
    component: lazyEntry(() => import('app/_views/InviteUsers/InviteUsers')),
    nameId: 'invite_people',
  },
  [RightDrawerType.draftPost]: {
    component: lazyEntry(() => import('app/_views/AddPost/Drafts/DraftPost')),
    nameId: 'panel_draft',
  },
} satisfies Record<RightDrawerType, RightDrawerContent>;

export type RightDrawerProps<Type extends RightDrawerType> = PropsOf<
  (typeof RightDrawerTypeMap)[Type]['component']
>;
