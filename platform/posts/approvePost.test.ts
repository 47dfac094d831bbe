/*
 * Checks who may approve a post and where it then goes. Zeynep joins the plugin's audience and is
 * refused in one room but not in the other, where the approved post ends up in Kitchen table.
 * Vikram, who is not added, is refused even there.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test("the approval plugin's audience may approve in its rooms only, which moves the post", async () => {
  const { store, colleague, request } = inProcess();
  const plugin = store.plugins.find(({ type }) => type === 'ShowApproval');
  plugin?.acl.includeUserGroupIds.push({
    type: 'user',
    id: store.members.find(({ username }) => username === 'zeynep')?.id ?? 0,
  });
  const approve = (username: string, room: string) => {
    const { id } = colleague('etienne').publishPost({ room, title: 'Scones' });
    return request(username, `mutation { approvePost(postId: ${id}) { room { name } } }`);
  };
  await expect(approve('vikram', 'Harbour shop')).rejects.toThrow('Owners only');
  await expect(approve('zeynep', 'Ideas')).rejects.toThrow('Owners only');
  expect(await approve('zeynep', 'Harbour shop')).toEqual({ room: { name: 'Kitchen table' } });
});
