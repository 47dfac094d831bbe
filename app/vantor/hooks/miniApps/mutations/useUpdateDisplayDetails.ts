import { sendSetting } from 'app/vantor/client/repeatLink';
import type { ScreenType } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { useCallback } from 'react';
import { useFormUpload } from './useFormUpload';

interface DisplayDetails {
  accountId: number;
  miniappId: number;
  name: string;
  /** Empty if a new file is sent. */
  iconUrl: string;
  iconFile?: File;
  screenType: ScreenType;
}

/** Saves a mini app's title, its icon and how it opens. */
export function useUpdateDisplayDetails(onError: (error: Error) => void) {
  const { upload, state } = useFormUpload('miniapp_not_updated', onError);
  const updateDisplayDetails = useCallback(
    ({ accountId, miniappId, name, iconUrl, iconFile, screenType }: DisplayDetails) =>
      upload(
        `/miniapp_information/${accountId}/platform/${miniappId}`,
        [
          ['title', name],
          ['iconUrl', iconUrl],
          ['screenType', screenType],
          ['icon', iconFile],
        ],
        sendSetting,
      ),
    [upload],
  );
  return { updateDisplayDetails, ...state };
}
