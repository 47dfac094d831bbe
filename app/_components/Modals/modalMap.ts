import type { PropsOf } from 'app/types/PropsOf';
import { isLegacyBrowser } from 'lib/browser';
import type { ComponentType } from 'react';
import { lazyBody } from './lazyBody';
import { ModalType } from './ModalType';

/** A body takes whatever its callers pass it, and `closeModal`. */
export type ModalBody = ComponentType<never>;

/** Created at module level, so that each body loads once and keeps its state across renders. */
const bodies = {
  [ModalType.editRoomName]: lazyBody(() => import('./modalBodies/EditRoomNameModalBody')),
  [ModalType.roomMembers]: lazyBody(() => import('app/_views/RoomMembers/RoomMembersModalBody')),
  [ModalType.confirmAction]: lazyBody(() => import('./modalBodies/ConfirmActionModalBody')),
  [ModalType.attachFile]: lazyBody(
    () => import('./modalBodies/FileAttachment/FileAttachmentModalBody'),
  ),
  [ModalType.iframe]: lazyBody(() => import('./modalBodies/IframeModalBody')),
  [ModalType.chatRoomCreator]: lazyBody(() => import('./modalBodies/ChatRoomCreatorModalBody')),
  [ModalType.editMenuItem]: lazyBody(
    () => import('./modalBodies/MenuEditorEditItemBodies/MenuEditorEditItemModalBody'),
  ),
  [ModalType.information]: lazyBody(() => import('./modalBodies/InformationModalBody')),
  [ModalType.prerequisites]: lazyBody(() => import('./modalBodies/PrerequisitesModalBody')),
  [ModalType.manageViewerInput]: lazyBody(
    () => import('app/_views/PostViews/ViewerInputDashboard/ManageViewerInputModalBody'),
  ),
  [ModalType.sendReport]: lazyBody(() => import('./modalBodies/SendReportModalBody')),
  [ModalType.userProfile]: lazyBody(() => import('app/_views/ProfileView/UserProfileModalBody')),
  [ModalType.subscribeSearch]: lazyBody(() => import('./modalBodies/SubscribeToSearchModalBody')),
  [ModalType.folderEmail]: lazyBody(() => import('./modalBodies/FolderEmailModalBody')),
  [ModalType.viewPost]: lazyBody(() => import('app/_views/PostViews/ViewPostModalBody')),
  [ModalType.learnersFilter]: lazyBody(
    () => import('app/_views/RoomViews/DashbboardPages/Pages/Training/LearnersFilterModalBody'),
  ),
  [ModalType.downloadReport]: lazyBody(() => import('./modalBodies/DownloadReportModalBody')),
  [ModalType.manageDraft]: lazyBody(() => import('app/_views/AddPost/Drafts/ManageDraftModalBody')),
  [ModalType.showHide]: lazyBody(() => import('./modalBodies/ShowHideModalBody')),
  [ModalType.externalSync]: lazyBody(
    () => import('./modalBodies/ExternalSyncModalBody/ExternalSyncModalBody'),
  ),
  [ModalType.authServer]: lazyBody(
    () => import('./modalBodies/AuthServerModalBody/AuthServerModalBody'),
  ),
  [ModalType.trainingDashboardLearners]: lazyBody(
    () => import('app/_views/TrainingDashboard/TrainingDashboard/TrainingDashboardLearnersBody'),
  ),
  [ModalType.taskUserFilter]: lazyBody(
    () => import('app/_views/TaskDashboard/TaskUserFilterModalBody'),
  ),
  [ModalType.captureFile]: lazyBody(() => import('./modalBodies/CaptureFileModalBody')),
  [ModalType.autoLogout]: lazyBody(() => import('./modalBodies/AutoLogoutModalBody')),
  [ModalType.downloadOverlay]: lazyBody(() => import('./modalBodies/DownloadOverlayModalBody')),
  [ModalType.imagePreview]: lazyBody(() => import('./modalBodies/ImagePreviewModalBody')),
  [ModalType.changeLockedRoom]: lazyBody(
    () => import('app/_views/AddPost/ChangeLockedRoom/ChangeLockedRoomModalBody'),
  ),
  [ModalType.pdfPreview]: lazyBody(() => import('./modalBodies/PdfPreviewModalBody')),
  [ModalType.linkClipboard]: lazyBody(() => import('./modalBodies/LinkClipboardModalBody')),
  [ModalType.dateRange]: lazyBody(() => import('./modalBodies/DateRangeModalBody')),
  [ModalType.createMiniAppAccount]: lazyBody(
    () => import('app/_views/MiniAppManagement/CreateMiniAppAccount/CreateMiniAppAccount'),
  ),
  [ModalType.mobileAutoComplete]: lazyBody(
    () => import('./modalBodies/MobileAutoCompleteModalBody'),
  ),
  [ModalType.roomCreator]: lazyBody(() => import('app/_views/RoomCreator/RoomCreatorModalBody')),
  [ModalType.createMiniApp]: lazyBody(() => import('app/_views/MiniAppManagement/CreateMiniApp')),
  [ModalType.miniappDatabaseCredentials]: lazyBody(
    () => import('app/_views/MiniAppManagement/MiniappDatabaseCredentials'),
  ),
  [ModalType.miniappDockerDetails]: lazyBody(
    () => import('app/_views/MiniAppManagement/MiniappDockerDetails'),
  ),
  [ModalType.dataSetSettings]: lazyBody(
    () => import('./modalBodies/DataSetSettingsModalBody/DataSetSettingsModalBody'),
  ),
  [ModalType.createForm]: lazyBody(
    () => import('app/_views/FormBuilder/FormList/CreateFormModalBody'),
  ),
  [ModalType.createFormFieldTemplate]: lazyBody(
    () => import('./modalBodies/CreateFormFieldTemplateModalBody'),
  ),
  [ModalType.miniappDeploy]: lazyBody(
    () => import('app/_views/MiniAppManagement/MiniappDeployBody'),
  ),
  [ModalType.miniappSetEndpoint]: lazyBody(
    () => import('app/_views/MiniAppManagement/MiniappSetEndpointBody'),
  ),
  [ModalType.miniappSetGroups]: lazyBody(
    () => import('app/_views/MiniAppManagement/MiniappSetGroupsBody'),
  ),
  [ModalType.miniappDelete]: lazyBody(
    () => import('app/_views/MiniAppManagement/MiniappDeleteBody'),
  ),
  [ModalType.miniappDisplayDetails]: lazyBody(
    () => import('app/_views/MiniAppManagement/MiniappDisplayDetailsBody'),
  ),
  [ModalType.menuEditSwitchAccount]: lazyBody(
    () => import('./modalBodies/MenuEditSwitchAccountBody'),
  ),
  [ModalType.menuSaveConfirm]: lazyBody(() => import('./modalBodies/MenuSaveConfirmBody')),
  [ModalType.createEditGroup]: lazyBody(
    () => import('./modalBodies/GroupCreateEditModals/CreateGroupModalBody'),
  ),
  [ModalType.groupRooms]: lazyBody(
    () => import('./modalBodies/GroupRoomsModalBody/GroupRoomsModalBody'),
  ),
  [ModalType.groupMembers]: lazyBody(
    () => import('./modalBodies/GroupMembersModalBody/GroupMembersModalBody'),
  ),
  [ModalType.fullScreenEditor]: lazyBody(
    () => import('./modalBodies/FullScreenEditor/FullScreenEditorModalBody'),
  ),
  [ModalType.groupPlugins]: lazyBody(
    () => import('./modalBodies/GroupPluginsModalBody/GroupPluginsModalBody'),
  ),
  [ModalType.biometrics]: lazyBody(() => import('./modalBodies/BiometricsModalBody')),
  [ModalType.biometricsLogin]: lazyBody(() => import('./modalBodies/BiometricsLoginModalBody')),
  [ModalType.createPlugin]: lazyBody(
    () => import('app/_views/PluginManager/CreatePluginModalBody'),
  ),
  [ModalType.iconCreator]: lazyBody(
    () => import('app/_components/IconPicker/IconCreatorModalBody'),
  ),
  [ModalType.iconFromUrl]: lazyBody(
    () => import('app/_components/IconPicker/IconFromUrlModalBody'),
  ),
  [ModalType.deleteForm]: lazyBody(
    () => import('app/_views/FormBuilder/FormList/DeleteFormModalBody'),
  ),
  [ModalType.schedulePost]: lazyBody(
    () => import('app/_views/AddPost/SchedulePost/SchedulePostModalBody'),
  ),
  [ModalType.alertMessage]: lazyBody(() => import('./modalBodies/AlertMessageModalBody')),
  [ModalType.createNewBadge]: lazyBody(
    () => import('app/_views/BadgesView/CreateNewBadgeModalBody'),
  ),
  [ModalType.badgeMembers]: lazyBody(
    () => import('./modalBodies/BadgeMemberModalBody/BadgeMemberModalBody'),
  ),
  [ModalType.addBadgeToUser]: lazyBody(() => import('./modalBodies/AddBadgeToUserModalBody')),
  [ModalType.appInfo]: lazyBody(() => import('./modalBodies/AppInfoModalBody')),
  [ModalType.uploadMembers]: lazyBody(() => import('./modalBodies/UploadMembersModalBody')),
  [ModalType.specializedExtraAcknowledge]: lazyBody(
    () => import('app/plugins/SpecializedExtraAcknowledge/SpecializedExtraAcknowledgeModalBody'),
  ),
  [ModalType.testSyncConnection]: lazyBody(
    () => import('./modalBodies/TestSyncConnnectionModalBody/TestSyncConnectionModalBody'),
  ),
  [ModalType.selectFormType]: lazyBody(
    () => import('app/_views/FormBuilder/FormList/SelectFormTypeModalBody'),
  ),
  [ModalType.addDirectReportUserInOrgCharts]: lazyBody(
    () => import('./modalBodies/AddDirectReportUserInOrgChartsModalBody'),
  ),
  [ModalType.selectMenuCategory]: lazyBody(
    () => import('./modalBodies/SelectMenuCategoryModalBody'),
  ),
  [ModalType.customRepeat]: lazyBody(
    () => import('app/_components/Post/fieldTypes/EventDatetime/Repeat/CustomRepeatModalBody'),
  ),
  [ModalType.expandGridRow]: lazyBody(() => import('./modalBodies/ExpandedGridRowModalBody')),
  [ModalType.groupSyncCheck]: lazyBody(() => import('./modalBodies/GroupSyncModalBody')),
  [ModalType.emailTemplateEditor]: lazyBody(
    () => import('./modalBodies/EmailTemplateEditorModalBody'),
  ),
  [ModalType.newsletterSettings]: lazyBody(
    () => import('./modalBodies/NewsletterSettingsModalBody/NewsletterSettingsModalBody'),
  ),
  [ModalType.newsletterJobs]: lazyBody(() => import('./modalBodies/NewsletterJobsModalBody')),
  [ModalType.createNewLanguage]: lazyBody(() => import('./modalBodies/CreateNewLanguageModalBody')),
  [ModalType.sentEmailPreview]: lazyBody(() => import('./modalBodies/SentEmailPreviewModalBody')),
  [ModalType.passwordReset]: lazyBody(() => import('./modalBodies/PasswordResetModalBody')),
  [ModalType.keywordSearch]: lazyBody(
    () => import('app/_views/KeywordSearch/KeywordSearchModalBody'),
  ),
  [ModalType.ugcReport]: lazyBody(() => import('./modalBodies/UGCReportModalBody')),
} satisfies Record<ModalType, ModalBody>;

// The first two ask before unsaved work is lost, so they must open without a connection too. Whoever
// opens the last types at once.
for (const type of [ModalType.confirmAction, ModalType.manageDraft, ModalType.keywordSearch])
  void bodies[type].preload();

/** The body props of a modal type, without the `closeModal` that every body gets. */
export type ModalBodyProps<Kind extends ModalType> = PropsOf<(typeof bodies)[Kind], 'closeModal'>;

/** The body of each kind of dialog; none in a browser that the client can't run in. */
export const modalMap = (): Partial<Record<ModalType, ModalBody>> =>
  isLegacyBrowser() ? {} : { ...bodies };
