import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { parseJSON } from 'app/vantor/polyfill/parseJSON';

/** A draft as a mutation answers it, with the parts that travel as JSON text read. */
export function getParsedDraft(draft: KnownPost): KnownPost {
  const { content, typeSpecificProps } = draft;
  return {
    ...draft,
    typeSpecificProps: parseJSON(typeSpecificProps),
    content: {
      ...content,
      form: parseJSON(content?.form),
      mentions: parseJSON(content?.mentions),
    },
  };
}
