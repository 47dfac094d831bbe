import { keepTextAsNewPost, TEXT_IS_KEPT } from 'app/_components/Post/PostContext/keepAsNewPost';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { takeUnsentTextOf } from '../ChatFooter/UnsentText';

/** Returns a function that makes a new post of what the member was writing in a chat that is gone. */
export function useRescueText() {
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  return (roomId: number) => {
    const body = takeUnsentTextOf(roomId);
    if (!body) return;
    keepTextAsNewPost({ body });
    enqueueSnackbar(translate('chat_is_gone'), TEXT_IS_KEPT);
  };
}
