import { ToastBox } from 'app/_components/ToastNotifications/ToastBox';
import { ToastCross } from 'app/_components/ToastNotifications/ToastCross';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useMissingAnswers } from 'app/vantor/hooks/session/useMissingAnswers';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { useEffect, useRef } from 'react';

/** What the frame asks for at the start, and the translation id that says it to members. */
const parts: Record<string, string> = {
  GetMyMenu: 'missing_menu',
  GetPlugins: 'missing_plugins',
  GetAllMyUnreadNotifications: 'missing_unread_counts',
  getOnlineUsers: 'missing_presence',
  GetShowHideSettings: 'missing_display_settings',
  GetClientSettings: 'missing_own_settings',
  GetManagers: 'missing_managed_accounts',
};
const operations = Object.keys(parts);

/** Names what is missing at this moment; while the notice leaves, what was missing last. */
function MissingParts() {
  const { translate } = useTranslation();
  const { missing } = useMissingAnswers(operations);
  const names = missing.map((operation) => translate(parts[operation] ?? '')).join(', ');
  const last = useRef(names);
  if (names) last.current = names;
  return <Translate id="missing_data" extraProps={{ names: last.current }} />;
}

/** Says what the frame has to do without, until it is there after all. */
export function MissingDataNotice() {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const { missing, askAgain } = useMissingAnswers(operations);
  const isIncomplete = missing.length > 0;

  useEffect(() => {
    if (!isIncomplete) return;
    const key = enqueueSnackbar(<MissingParts />, {
      persist: true,
      anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
      content: (id, message) => (
        <ToastBox role="status">
          <Text>{message}</Text>
          <Again tertiary width="auto" text={<Translate id="try_again" />} onClick={askAgain} />
          <ToastCross id={id} />
        </ToastBox>
      ),
    });
    return () => closeSnackbar(key);
  }, [isIncomplete, askAgain, enqueueSnackbar, closeSnackbar]);
  return null;
}

const Text = styled(T6)`
  flex: 1;
  padding: 0.5rem 0.5rem 0.5rem 1rem;
`;

const Again = styled(Button)`
  flex: none;
  padding: 0 0.75rem;
`;
