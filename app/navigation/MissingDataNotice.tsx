import { ToastBox } from 'app/_components/ToastNotifications/ToastBox';
import { ToastCross } from 'app/_components/ToastNotifications/ToastCross';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { type QueryName, useUnshownFailures } from 'app/vantor/hooks/session/useUnshownFailures';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { useEffect, useRef } from 'react';

/** Phrase ids that name the shell's queries. Any other query gets a general label. */
const parts: Partial<Record<string, PhraseId>> = {
  GetMyMenu: 'missing_menu',
  GetPlugins: 'missing_plugins',
  GetAllMyUnreadNotifications: 'missing_unread_counts',
  getOnlineUsers: 'missing_presence',
  GetShowHideSettings: 'missing_display_settings',
  GetClientSettings: 'missing_own_settings',
  GetManagers: 'missing_managed_accounts',
} satisfies Partial<Record<QueryName, PhraseId>>;

/** Lists the missing data. Retains the last list while the toast animates out. */
function MissingParts() {
  const { translate } = useTranslation();
  const { queryNames } = useUnshownFailures();
  const names = [...new Set(queryNames.map((name) => parts[name] ?? 'missing_details'))]
    .map((id) => translate(id))
    .join(', ');
  const last = useRef(names);
  if (names) last.current = names;
  return <Translate id="missing_data" extraProps={{ names: last.current }} />;
}

/**
 * Shows a toast with a retry button while anything on screen lacks its data, unless the screen says
 * so itself (`useShownFailure`) or has a default (`hasDefault` in the query's context).
 */
export function MissingDataNotice() {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const { queryNames, retry } = useUnshownFailures();
  const isIncomplete = queryNames.length > 0;

  useEffect(() => {
    if (!isIncomplete) return;
    const key = enqueueSnackbar(<MissingParts />, {
      persist: true,
      anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
      content: (id, message) => (
        <ToastBox role="status">
          <Text>{message}</Text>
          <RetryButton tertiary width="auto" text={<Translate id="try_again" />} onClick={retry} />
          <ToastCross id={id} />
        </ToastBox>
      ),
    });
    return () => closeSnackbar(key);
  }, [isIncomplete, retry, enqueueSnackbar, closeSnackbar]);
  return null;
}

const Text = styled(T6)`
  flex: 1;
  padding: 0.5rem 0.5rem 0.5rem 1rem;
`;

const RetryButton = styled(Button)`
  flex: none;
  padding: 0 0.75rem;
`;
