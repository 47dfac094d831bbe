import { keepAsNewPost, TEXT_IS_KEPT } from 'app/_components/Post/PostContext/keepAsNewPost';
import { keptPost } from 'app/_components/Post/PostContext/keptPost';
import { receiveDraft, takeParts } from 'app/_components/Post/PostContext/receiveDraft';
import { savedValue } from 'app/_components/Post/PostContext/savedValue';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { goesOnFrom } from 'app/_helpers/unsavedWork/keptWork';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { useEffect, useEffectEvent, useState } from 'react';

export const isStored = (post?: PreFilledPost): post is KnownPost => Boolean(post?.id);

/**
 * What was in the composer when the member's last session ended. If the same part of its draft has
 * changed since, as on another device, the text waits for the next new post instead: neither version
 * may be lost.
 */
export function useResumedPost(opened?: PreFilledPost) {
  const [{ kept, isCurrent }] = useState(() => {
    const kept = !opened || isStored(opened) ? keptPost(opened?.id).read() : undefined;
    if (!kept || !isStored(opened)) return { kept, isCurrent: true };
    const saved = { ...opened, ...kept.saved };
    // HTML that the filter would change counts as another text, since both are kept then.
    const written = { state: kept.state, saved, isSuperAdmin: true };
    const { state, contested } = receiveDraft(written, opened);
    const isCurrent = contested.every((name) =>
      goesOnFrom(savedValue(opened, name), kept.state.content?.form?.[name]?.value),
    );
    return isCurrent
      ? { kept: { ...kept, state: takeParts(state, opened, contested) }, isCurrent }
      : { kept, isCurrent };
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
