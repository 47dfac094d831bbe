/*
 * Looks up the post's room and form in the first plugin's lists, and renders the approve button if
 * both are found. The post comes from the context, and the button gets only its id.
 */
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { lazyOptional } from 'app/_helpers/lazy';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { PluginBoundary } from '../PluginBoundary';

const ShowApprovalContent = lazyOptional(() => import('./ShowApprovalContent'));

/**
 * Anything but an array counts as no match, so a plugin that lacks one of its lists covers no
 * post. The comparison is strict: the text "7" does not match the number 7.
 */
const lists = (ids: unknown, id?: number) => Array.isArray(ids) && ids.includes(id);

function useShowApprovalPlugin() {
  const { saved: post } = usePostContextState();
  const [plugin] = usePlugins({ type: PluginType.ShowApproval }).data;
  const { roomIds, formIds } = plugin?.typeSpecificProps ?? {};
  // With rooms [1] and forms [2], a post in room 1 with form 3 is left out.
  const isShowApprovalPluginActive =
    lists(roomIds, post?.room?.id) && lists(formIds, post?.form?.id);
  return { isShowApprovalPluginActive, post };
}

/** The approve button, on posts of the rooms and forms that the first plugin lists. */
export function ShowApproval() {
  const { isShowApprovalPluginActive, post } = useShowApprovalPlugin();
  if (!isShowApprovalPluginActive || !post) return null;
  return (
    <PluginBoundary>
      <ShowApprovalContent postId={post.id} />
    </PluginBoundary>
  );
}
