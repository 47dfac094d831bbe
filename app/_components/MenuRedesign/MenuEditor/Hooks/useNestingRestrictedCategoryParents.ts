import { useMemo } from 'react';
import { type CategoryParents, restrictNesting } from '../model/categoryParents';

interface Options {
  categoryParents: CategoryParents;
  /** The category being moved; empty for a new one. */
  selfId?: string;
}

/** The possible parents of a category, with those it can't go into disabled. */
export const useNestingRestrictedCategoryParents = ({ categoryParents, selfId = '' }: Options) =>
  useMemo(() => restrictNesting(categoryParents, selfId), [categoryParents, selfId]);
