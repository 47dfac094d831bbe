import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_MENU_FROM_EDIT } from 'app/vantor/gql/src/menu/mutation/updateMenuFromEdit';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

interface MenuEdits {
  /** Ids at the top level. */
  order: string[];
  /** Ids of the children by category. */
  parents: Record<string, string[]>;
  extend: Record<string, { title: string; type: 'section'; expand: boolean }>;
}

/** Saves a rearranged menu, and returns it as the server has stored it. */
export function useUpdateMenuFromEdit() {
  const { stringifyJSON } = useStringifyJSON();
  const [update, state] = useAction(
    UPDATE_MENU_FROM_EDIT,
    ({ order, parents, extend }: MenuEdits) => ({
      variables: {
        input: { order, parents: stringifyJSON(parents), extend: stringifyJSON(extend) },
      },
      context: setting('menu'),
      update: (cache, { data }) => {
        if (!data) return;
        cache.writeQuery({ query: GET_MY_MENU, data: { getMyMenu: data.updateMenuFromEdit } });
      },
    }),
  );
  const updateMenu = async (edits: MenuEdits) => {
    const { data } = await update(edits);
    return data?.updateMenuFromEdit as MyMenu;
  };
  return { updateMenu, ...state };
}
