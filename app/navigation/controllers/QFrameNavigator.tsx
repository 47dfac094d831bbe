import { usePreloadAfterFirstList } from 'app/_helpers/firstList';
import { defaultHandling, useQFrame } from 'app/plugins/qFrame/useQFrame';
import { useQFrameAdjustStatusBarOverlay } from 'app/plugins/qFrame/useQFrameAdjustStatusBarOverlay';
import { useQFrameChangeHash, useQFrameChangeUrl } from 'app/plugins/qFrame/useQFrameNavigation';
import { useQFrameOpenModalPost } from 'app/plugins/qFrame/useQFrameOpenModalPost';
import { useQFramePrivatePostLoadInMember } from 'app/plugins/qFrame/useQFramePrivatePostLoadInMember';

/** Handles the iframe messages that apply on every screen. */
export function QFrameNavigator() {
  useQFrame();
  usePreloadAfterFirstList(defaultHandling);
  useQFrameChangeUrl();
  useQFrameChangeHash();
  useQFrameOpenModalPost();
  useQFramePrivatePostLoadInMember();
  useQFrameAdjustStatusBarOverlay();
  return null;
}
