import { accounts } from './accounts';
import { analytics } from './analytics';
import { appSettings } from './appSettings';
import { attachments } from './attachments';
import { auditLog } from './auditLog';
import { badges } from './badges';
import { calendar } from './calendar';
import { chat } from './chat';
import { collections } from './collections';
import { comments } from './comments';
import { contentReports } from './contentReports';
import { dataSets } from './dataSets';
import { directorySync } from './directorySync';
import { emails } from './emails';
import { follows } from './follows';
import { forms } from './forms';
import { groups } from './groups';
import { helpDesk } from './helpDesk';
import { homefeedApps } from './homefeedApps';
import { languages } from './languages';
import { mailLists } from './mailLists';
import { memberDetails } from './memberDetails';
import { memberSettings } from './memberSettings';
import { menu } from './menu';
import { miniApps } from './miniApps';
import { newsletters } from './newsletters';
import { notifications } from './notifications';
import { orgCharts } from './orgCharts';
import { plugins } from './plugins';
import { policies } from './policies';
import { postDrafts } from './postDrafts';
import { postRecord } from './postRecord';
import { postSignals } from './postSignals';
import { posts } from './posts';
import { presence } from './presence';
import { profileEditing } from './profileEditing';
import { profitCenters } from './profitCenters';
import { roomEditing } from './roomEditing';
import { roomFlags } from './roomFlags';
import { roomMembership } from './roomMembership';
import { rooms } from './rooms';
import { savedSearches } from './savedSearches';
import { search } from './search';
import { syncJobs } from './syncJobs';
import { tasks } from './tasks';
import { training } from './training';
import { users } from './users';
import { viewerInput } from './viewerInput';

/** Every domain's resolvers; a new domain adds its line here. */
export const resolvers = [
  accounts,
  analytics,
  appSettings,
  attachments,
  auditLog,
  badges,
  calendar,
  chat,
  collections,
  comments,
  contentReports,
  dataSets,
  directorySync,
  follows,
  emails,
  forms,
  groups,
  helpDesk,
  homefeedApps,
  languages,
  mailLists,
  memberDetails,
  memberSettings,
  menu,
  miniApps,
  newsletters,
  notifications,
  orgCharts,
  plugins,
  policies,
  postDrafts,
  postRecord,
  posts,
  postSignals,
  presence,
  profileEditing,
  profitCenters,
  roomEditing,
  roomFlags,
  roomMembership,
  rooms,
  savedSearches,
  search,
  syncJobs,
  training,
  tasks,
  users,
  viewerInput,
];
