import { GET_ATTACHMENT } from 'app/vantor/gql/src/attachment/query/getAttachment';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { useAttachmentDoneProcessingSubscription } from './useAttachmentDoneProcessingSubscription';

/**
 * The latest state of an attachment that is being processed. The event may have fired before the
 * subscription started or while the socket was down, so the attachment is also queried.
 */
export function useProcessedAttachment(options: { attachmentId: number; skip: boolean }) {
  const { attachmentId, skip } = options;
  const { data: announced } = useAttachmentDoneProcessingSubscription(options);
  const { data, loading, refetch } = useQuery(GET_ATTACHMENT, {
    variables: { attachmentId },
    fetchPolicy: 'network-only',
    skip,
  });
  useLiveRefetch(refetch, { isPaused: skip || loading || Boolean(announced) });
  return announced ?? data?.getAttachment;
}
