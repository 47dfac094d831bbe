// @vitest-environment node
import { beforeEach, expect, test } from 'vitest';
import { inProcess } from '../inProcess';

let platform: ReturnType<typeof inProcess>;
beforeEach(() => {
  platform = inProcess();
});

const folderOf = (roomName: string) => {
  const room = platform.store.rooms.find(({ name }) => name === roomName);
  return platform.store.folders.find(({ roomId }) => roomId === room?.id)?.id;
};

interface Draft {
  id: number;
  content: { title: string; tags: string[]; mentions: string; form: string };
}

const save = (username: string, operation: string, input: object): Promise<Draft> =>
  platform.request(
    username,
    `mutation Save($input: ${operation[0]?.toUpperCase()}${operation.slice(1).replace('Draft', 'Input')}!) {
      ${operation}(input: $input) { id draft content { title tags mentions form } } }`,
    { input },
  );

const read = ({ title, tags, mentions, form }: Draft['content']) => ({
  title,
  tags,
  mentions: JSON.parse(mentions),
  form: JSON.parse(form),
});

test('each save is merged into the draft, and content round-trips unchanged', async () => {
  const text = '<p>a &amp; b</p>';
  const folderId = folderOf('Ideas');
  const { id, content } = await save('jun', 'createPostDraft', {
    folderId,
    content: { title: 'A & B', form: { text: { value: text } }, mentions: '1,2', tags: 'a,b' },
  });
  const [one, two] = platform.store.members.pick([1, 2]);
  const written = {
    title: 'A & B',
    tags: ['a', 'b'],
    mentions: [
      { user_id: 1, alias: one?.alias },
      { user_id: 2, alias: two?.alias },
    ],
    form: { text: { name: 'text', value: text } },
  };
  expect(read(content)).toEqual(written);

  const saved = await save('jun', 'updatePostDraft', {
    postId: id,
    folderId,
    content: { title: '', mentions: '' },
  });
  expect(read(saved.content)).toEqual({ ...written, title: '', mentions: [] });
});

test('only the author can save a draft, and only until it is published', async () => {
  const draft = await save('jun', 'createPostDraft', { folderId: folderOf('Ideas'), content: {} });
  const { id } = platform.colleague('jun').publishPost({ room: 'Ideas', title: 'Out' });
  await expect(save('ada', 'updatePostDraft', { postId: draft.id })).rejects.toThrow('not found');
  await expect(save('jun', 'updatePostDraft', { postId: id })).rejects.toThrow('No draft');
  const elsewhere = { folderId: folderOf('Lakeside news'), content: { title: 'x' } };
  await expect(save('jun', 'createPostDraft', elsewhere)).rejects.toThrow('may not post');
});
