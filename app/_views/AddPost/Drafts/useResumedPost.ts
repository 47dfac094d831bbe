import { keepAsNewPost, TEXT_IS_KEPT } from 'app/_components/Post/PostContext/keepAsNewPost';
import { keptPost } from 'app/_components/Post/PostContext/keptPost';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isEqual } from 'app/_helpers/isEqual';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What was in the composer when the member's last session ended. If its draft has changed since, as
 * on another device, the text waits for the next new post instead: neither version may be lost.
 */
export function useResumedPost(opened?: PreFilledPost) {
  const [{ kept, isCurrent }] = useState(() => {
    const isBlank = !opened;
    const kept = isBlank || opened.id ? keptPost(opened?.id).read() : undefined;
    return { kept, isCurrent: isBlank || isEqual(kept?.saved?.content, opened.content) };
  });
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const sayWhereTextIs = useEffectEvent(() =>
    enqueueSnackbar(translate('draft_changed_elsewhere'), TEXT_IS_KEPT),
  );
  const postId = opened?.id;
  useEffect(() => {
    if (!kept) return;
    keptPost(postId).forget();
    if (!isCurrent) {
      keepAsNewPost(kept);
      sayWhereTextIs();
    }
    // Another text may still be waiting.
    if (!keptPost().read()) closeSnackbar(TEXT_IS_KEPT.key);
  }, [kept, isCurrent, postId, closeSnackbar]);
  return isCurrent ? kept : undefined;
}
