import type { PhraseId } from 'app/_translate';
import type { ComponentType } from 'react';
import { RightDrawerType } from '../DrawerContext';
import { NotAvailableYet } from './NotAvailableYet';

interface RightDrawerContent {
  /** The component gets the drawer's props as its own. */
  component: ComponentType<object>;
  /** The panel's name. */
  nameId: PhraseId;
}

/** What the right drawer shows for each type. */
export const RightDrawerTypeMap: Record<RightDrawerType, RightDrawerContent> = {
  [RightDrawerType.addPost]: { component: NotAvailableYet, nameId: 'new_post' },
  [RightDrawerType.addUser]: { component: NotAvailableYet, nameId: 'invite_people' },
  [RightDrawerType.draftPost]: { component: NotAvailableYet, nameId: 'panel_draft' },
};
