import { parseJSON } from 'app/_helpers/parseJSON';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';

/** Parses the JSON string fields of a draft returned by a mutation. */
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
