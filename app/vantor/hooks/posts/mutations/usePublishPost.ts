import type { UpdatePostInput } from 'app/vantor/gql/generated/operations';
import { PUBLISH_POST } from 'app/vantor/gql/src/posts/mutation/publishPost';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { cleanContent, type WrittenContent } from './cleanContent';

type Publication = Omit<UpdatePostInput, 'content' | 'scheduledTime'> & {
  content?: WrittenContent;
};

/** Publishes a draft, or the changes to a published post. */
export function usePublishPost() {
  const { stringifyJSON } = useStringifyJSON();
  const [publishPost, state] = useAction(PUBLISH_POST, ({ content, ...input }: Publication) => ({
    variables: { input: { ...input, content: content && stringifyJSON(cleanContent(content)) } },
  }));
  return { publishPost, ...state };
}
