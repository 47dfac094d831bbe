import { combine } from '../combine';
import { account } from './account';
import { analytics } from './analytics';
import { auditLog } from './auditLog';
import { badges } from './badges';
import { branding } from './branding';
import { calendar } from './calendar';
import { chatScreen } from './chatScreen';
import { collections } from './collections';
import { commenting } from './commenting';
import { commentThread } from './commentThread';
import { common } from './common';
import { composer } from './composer';
import { dashboards } from './dashboards';
import { datePickers } from './datePickers';
import { device } from './device';
import { directorySync } from './directorySync';
import { editor } from './editor';
import { engagement } from './engagement';
import { events } from './events';
import { extraPlugins } from './extraPlugins';
import { fields } from './fields';
import { formBuilder } from './formBuilder';
import { formFields } from './formFields';
import { formList } from './formList';
import { frame } from './frame';
import { groupForm } from './groupForm';
import { groupLists } from './groupLists';
import { header } from './header';
import { homeFeed } from './homeFeed';
import { homePage } from './homePage';
import { imagePickers } from './imagePickers';
import { invitations } from './invitations';
import { languages } from './languages';
import { lists } from './lists';
import { mailLists } from './mailLists';
import { memberManagement } from './memberManagement';
import { memberRights } from './memberRights';
import { memberSettings } from './memberSettings';
import { menu } from './menu';
import { menuEditor } from './menuEditor';
import { miniApps } from './miniApps';
import { newcomers } from './newcomers';
import { newsletters } from './newsletters';
import { notifications } from './notifications';
import { password } from './password';
import { pluginLinks } from './pluginLinks';
import { pluginManager } from './pluginManager';
import { policyAndHelpDesk } from './policyAndHelpDesk';
import { post } from './post';
import { postFooter } from './postFooter';
import { postPlugins } from './postPlugins';
import { profile } from './profile';
import { profileEditing } from './profileEditing';
import { publishing } from './publishing';
import { richText } from './richText';
import { roomCreator } from './roomCreator';
import { roomEditor } from './roomEditor';
import { roomInfo } from './roomInfo';
import { roomMembers } from './roomMembers';
import { roomScreen } from './roomScreen';
import { rooms } from './rooms';
import { scheduling } from './scheduling';
import { screenPlugins } from './screenPlugins';
import { searchResults } from './searchResults';
import { searchScreen } from './searchScreen';
import { session } from './session';
import { signIn } from './signIn';
import { signInServers } from './signInServers';
import { tasks } from './tasks';
import { training } from './training';
import { uploads } from './uploads';
import { viewerInput } from './viewerInput';

/** Every phrase of the platform; the other languages follow these ids. */
export const en = combine(
  account,
  analytics,
  auditLog,
  commentThread,
  collections,
  common,
  commenting,
  badges,
  branding,
  calendar,
  chatScreen,
  composer,
  dashboards,
  datePickers,
  device,
  directorySync,
  editor,
  engagement,
  events,
  fields,
  formBuilder,
  formFields,
  formList,
  frame,
  header,
  homeFeed,
  homePage,
  imagePickers,
  invitations,
  languages,
  lists,
  groupForm,
  groupLists,
  mailLists,
  memberManagement,
  memberRights,
  memberSettings,
  menu,
  menuEditor,
  miniApps,
  newcomers,
  newsletters,
  notifications,
  password,
  pluginManager,
  policyAndHelpDesk,
  post,
  postFooter,
  postPlugins,
  profile,
  richText,
  roomCreator,
  roomEditor,
  profileEditing,
  publishing,
  roomInfo,
  extraPlugins,
  roomMembers,
  rooms,
  roomScreen,
  scheduling,
  screenPlugins,
  searchResults,
  session,
  signIn,
  signInServers,
  searchScreen,
  tasks,
  training,
  pluginLinks,
  uploads,
  viewerInput,
);
