import { setting } from 'app/vantor/client/queueLink';
import { TOGGLE_CATEGORY_OPEN_STATE } from 'app/vantor/gql/src/menu/mutation/toggleCategoryOpenState';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Saves a category's open state on the server. The caller updates the UI itself. */
export function useToggleCategoryOpenState(variables: { id: string; isOpen: boolean }) {
  const [toggle, state] = useAction(TOGGLE_CATEGORY_OPEN_STATE, () => ({
    variables,
    context: setting(`category:${variables.id}`),
  }));
  return { toggle, ...state };
}
