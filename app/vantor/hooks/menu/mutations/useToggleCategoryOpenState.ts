import { TOGGLE_CATEGORY_OPEN_STATE } from 'app/vantor/gql/src/menu/mutation/toggleCategoryOpenState';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Remembers on the server whether a category is open; the screen opens and closes it by itself. */
export function useToggleCategoryOpenState(variables: { id: string; isOpen: boolean }) {
  const [toggle, state] = useAction(TOGGLE_CATEGORY_OPEN_STATE, () => ({ variables }));
  return { toggle, ...state };
}
