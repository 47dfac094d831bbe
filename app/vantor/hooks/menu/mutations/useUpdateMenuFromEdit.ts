import { UPDATE_MENU_FROM_EDIT } from 'app/vantor/gql/src/menu/mutation/updateMenuFromEdit';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

interface MenuEdits {
  /** Ids at the top level. */
  order: string[];
  /** Ids of the children by category. */
  parents: Record<string, string[]>;
  extend: Record<string, { title: string; type: 'section'; expand: boolean }>;
}

/** Saves a rearranged menu and writes the server's result to the cache. */
export function useUpdateMenuFromEdit() {
  const { stringifyJSON } = useStringifyJSON();
  const [updateMenu, state] = useAction(
    UPDATE_MENU_FROM_EDIT,
    ({ order, parents, extend }: MenuEdits) => ({
      variables: {
        input: { order, parents: stringifyJSON(parents), extend: stringifyJSON(extend) },
      },
      update: (cache, { data }) => {
        if (!data) return;
        cache.writeQuery({ query: GET_MY_MENU, data: { getMyMenu: data.updateMenuFromEdit } });
      },
    }),
  );
  return { updateMenu, ...state };
}
