import { useSubscription } from '@apollo/client/react';
import { ATTACHMENT_DONE_PROCESSING } from 'app/vantor/gql/src/attachment/subscription/attachmentDoneProcessing';
import { useAppSettings } from 'lib/ui';

interface Options {
  attachmentId: number;
  /** Set when the attachment isn't being processed. */
  skip?: boolean;
}

/** Listens for the server to finish processing a video. */
export function useAttachmentDoneProcessingSubscription({ attachmentId, skip }: Options) {
  const { quibp_id: appId } = useAppSettings();
  const { data, loading, error } = useSubscription(ATTACHMENT_DONE_PROCESSING, {
    variables: { appId, id: attachmentId },
    skip,
  });
  return { data: data?.attachmentDoneProcessing, loading, error };
}
