import { useSubscription } from '@apollo/client/react';
import { ATTACHMENT_DONE_PROCESSING } from 'app/vantor/gql/src/attachment/subscription/attachmentDoneProcessing';
import { useAppSettings } from 'lib/ui';

interface Options {
  attachmentId: number;
  /** While there is nothing to wait for. */
  skip?: boolean;
}

/** Hears when the server has prepared a video. */
export function useAttachmentDoneProcessingSubscription({ attachmentId, skip }: Options) {
  const { quibp_id: appId } = useAppSettings();
  const { data, loading, error } = useSubscription(ATTACHMENT_DONE_PROCESSING, {
    variables: { appId, id: attachmentId },
    skip,
  });
  return { data: data?.attachmentDoneProcessing, loading, error };
}
