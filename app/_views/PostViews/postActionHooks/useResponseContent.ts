import { BEHIND_LINK } from 'app/_components/Post/fieldTypes/Contact/replyTo';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { getMainDomain } from 'lib/session/mainDomain';

export interface AnsweredPost {
  /** Absent when writing to a member from a dashboard. */
  id?: number;
  content?: { title?: string };
}

/** The title and text of a private post that refers to this post, or else to the current room. */
export function useResponseContent({ id, content }: AnsweredPost) {
  const { translate } = useTranslation();
  const { roomId } = useRouteParams();
  const link = id ? `${getMainDomain()}/posts/${id}` : ` ${getMainDomain()}/rooms/${roomId}`;
  const text = id || roomId ? translate('in_response_to', { value: link }) + BEHIND_LINK : '';
  return {
    title: `RE: ${content?.title ?? ''}`,
    form: { body: { name: 'body', value: text } },
  };
}
