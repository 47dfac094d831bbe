import { ToastBox } from 'app/_components/ToastNotifications/ToastBox';
import { ToastCross } from 'app/_components/ToastNotifications/ToastCross';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { type QueryName, useFailedOperations } from 'app/vantor/hooks/session/useFailedOperations';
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

/** Queries whose failure is shown where their data would be, or that have a default. */
const except: QueryName[] = [
  'GetMySettings',
  'GetAnalyticsDashboard',
  'GetAllBadges',
  'GetAllRooms',
  'GetAppAnalytics',
  'GetAuditLogEntries',
  'GetAvailableLanguages',
  'GetBadgeDetails',
  'GetDefaultLanguage',
  'GetPostList',
  'GetNotificationList',
  'GetUserList',
  'GetSearchResults',
  'GetKeywordSearchResults',
  'GetChatMessages',
  'GetCollections',
  'GetCollectionFromId',
  'GetCollectionFromLegacyKey',
  'GetRoomTemplates',
  'GetAllPlugins',
  'GetPolicyDashboard',
  'GetUserPolicies',
  'GetHelpDeskDashboard',
  'GetPost',
  'GetForm',
  'GetFormWithFolders',
  'GetDataSet',
  'GetDataSetData',
  'GetTasksAssignedToMe',
  'GetTasksAssignedToUser',
  'GetTasksCreatedByMe',
  'GetMyTeamTasks',
  'GetMyTeamUsers',
  'GetRoomTaskDashboard',
  'GetTaskDashboardInfo',
  'GetPostTitle',
  'GetAdminTrainingCoursesPaginated',
  'GetAdminTrainingCoursesProgress',
  'GetAdminTrainingLearnersPaginated',
  'GetAdminTrainingLearnersProgress',
  'GetMyTrainingPaginated',
  'GetMyTrainingProgress',
  'GetRoomTrainingPaginated',
  'GetRoomTrainingProgress',
  'GetLearnerCourses',
  'GetPrerequisites',
  'GetPostLikes',
  'GetPostUnreads',
  'GetCommentLikes',
  'GetCommentReads',
  'GetCommentUnreads',
  'GetPenwickSettings',
  'GetGroups',
  'GetGroupMembers',
  'GetGroupRooms',
  'GetGroupPlugins',
  'SearchForMemberByEmail',
  'GetExternalSyncSettings',
  'GetAppMemberDetails',
  'GetBlacklist',
  'GetSuppressionEmailList',
  'GetAllNewsletters',
  'GetNewsletterJobs',
  'GetMiniAppAccounts',
  'GetMiniApps',
  'GetMiniAppById',
];

/** Lists the missing data. Retains the last list while the toast animates out. */
function MissingParts() {
  const { translate } = useTranslation();
  const { missing } = useFailedOperations({ except });
  const names = [...new Set(missing.map((operation) => parts[operation] ?? 'missing_details'))]
    .map((id) => translate(id))
    .join(', ');
  const last = useRef(names);
  if (names) last.current = names;
  return <Translate id="missing_data" extraProps={{ names: last.current }} />;
}

/** Shows a toast with a retry button while anything on screen lacks its data. */
export function MissingDataNotice() {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const { missing, retry } = useFailedOperations({ except });
  const isIncomplete = missing.length > 0;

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
