import { lazyEntry } from 'app/_helpers/lazyEntry';
import type { PropsOf } from 'app/types/PropsOf';
import { isLegacyBrowser } from 'lib/browser';
import type { ComponentType } from 'react';
import { ModalType } from './ModalType';

/** A body takes whatever its callers pass it, and `closeModal`. */
export type ModalBody = ComponentType<never>;

/** Created at module level, so that each body loads once and keeps its state across renders. */
const bodies = {
  [ModalType.editRoomName]: lazyEntry(() => import('./modalBodies/EditRoomNameModalBody')),
  [ModalType.roomMembers]: lazyEntry(() => import('app/_views/RoomMembers/RoomMembersModalBody')),
  [ModalType.confirmAction]: lazyEntry(() => import('./modalBodies/ConfirmActionModalBody')),
  [ModalType.attachFile]: lazyEntry(
    () => import('./modalBodies/FileAttachment/FileAttachmentModalBody'),
  ),
  [ModalType.iframe]: lazyEntry(() => import('./modalBodies/IframeModalBody')),
  [ModalType.chatRoomCreator]: lazyEntry(() => import('./modalBodies/ChatRoomCreatorModalBody')),
  [ModalType.editMenuItem]: lazyEntry(
    () => import('./modalBodies/MenuEditorEditItemBodies/MenuEditorEditItemModalBody'),
  ),
  [ModalType.information]: lazyEntry(() => import('./modalBodies/InformationModalBody')),
  [ModalType.prerequisites]: lazyEntry(() => import('./modalBodies/PrerequisitesModalBody')),
  [ModalType.manageViewerInput]: lazyEntry(
    () => import('app/_views/PostViews/ViewerInputDashboard/ManageViewerInputModalBody'),
  ),
  [ModalType.sendReport]: lazyEntry(() => import('./modalBodies/SendReportModalBody')),
  [ModalType.userProfile]: lazyEntry(() => import('app/_views/ProfileView/UserProfileModalBody')),
  [ModalType.subscribeSearch]: lazyEntry(() => import('./modalBodies/SubscribeToSearchModalBody')),
  [ModalType.folderEmail]: lazyEntry(() => import('./modalBodies/FolderEmailModalBody')),
  [ModalType.viewPost]: lazyEntry(() => import('app/_views/PostViews/ViewPostModalBody')),
  [ModalType.learnersFilter]: lazyEntry(
    () => import('app/_views/RoomViews/DashbboardPages/Pages/Training/LearnersFilterModalBody'),
  ),
  [ModalType.downloadReport]: lazyEntry(() => import('./modalBodies/DownloadReportModalBody')),
  [ModalType.manageDraft]: lazyEntry(
    () => import('app/_views/AddPost/Drafts/ManageDraftModalBody'),
  ),
  [ModalType.showHide]: lazyEntry(() => import('./modalBodies/ShowHideModalBody')),
  [ModalType.externalSync]: lazyEntry(
    () => import('./modalBodies/ExternalSyncModalBody/ExternalSyncModalBody'),
  ),
  [ModalType.authServer]: lazyEntry(
    () => import('./modalBodies/AuthServerModalBody/AuthServerModalBody'),
  ),
  [ModalType.trainingDashboardLearners]: lazyEntry(
    () => import('app/_views/TrainingDashboard/TrainingDashboard/TrainingDashboardLearnersBody'),
  ),
  [ModalType.taskUserFilter]: lazyEntry(
    () => import('app/_views/TaskDashboard/TaskUserFilterModalBody'),
  ),
  [ModalType.captureFile]: lazyEntry(() => import('./modalBodies/CaptureFileModalBody')),
  [ModalType.autoLogout]: lazyEntry(() => import('./modalBodies/AutoLogoutModalBody')),
  [ModalType.downloadOverlay]: lazyEntry(() => import('./modalBodies/DownloadOverlayModalBody')),
  [ModalType.imagePreview]: lazyEntry(() => import('./modalBodies/ImagePreviewModalBody')),
  [ModalType.changeLockedRoom]: lazyEntry(
    () => import('app/_views/AddPost/ChangeLockedRoom/ChangeLockedRoomModalBody'),
  ),
  [ModalType.pdfPreview]: lazyEntry(() => import('./modalBodies/PdfPreviewModalBody')),
  [ModalType.linkClipboard]: lazyEntry(() => import('./modalBodies/LinkClipboardModalBody')),
  [ModalType.dateRange]: lazyEntry(() => import('./modalBodies/DateRangeModalBody')),
  [ModalType.createMiniAppAccount]: lazyEntry(
    () => import('app/_views/MiniAppManagement/CreateMiniAppAccount/CreateMiniAppAccount'),
  ),
  [ModalType.mobileAutoComplete]: lazyEntry(
    () => import('./modalBodies/MobileAutoCompleteModalBody'),
  ),
  [ModalType.roomCreator]: lazyEntry(() => import('app/_views/RoomCreator/RoomCreatorModalBody')),
  [ModalType.createMiniApp]: lazyEntry(() => import('app/_views/MiniAppManagement/CreateMiniApp')),
  [ModalType.miniappDatabaseCredentials]: lazyEntry(
    () => import('app/_views/MiniAppManagement/MiniappDatabaseCredentials'),
  ),
  [ModalType.miniappDockerDetails]: lazyEntry(
    () => import('app/_views/MiniAppManagement/MiniappDockerDetails'),
  ),
  [ModalType.dataSetSettings]: lazyEntry(
    () => import('./modalBodies/DataSetSettingsModalBody/DataSetSettingsModalBody'),
  ),
  [ModalType.createForm]: lazyEntry(
    () => import('app/_views/FormBuilder/FormList/CreateFormModalBody'),
  ),
  [ModalType.createFormFieldTemplate]: lazyEntry(
    () => import('./modalBodies/CreateFormFieldTemplateModalBody'),
  ),
  [ModalType.miniappDeploy]: lazyEntry(
    () => import('app/_views/MiniAppManagement/MiniappDeployBody'),
  ),
  [ModalType.miniappSetEndpoint]: lazyEntry(
    () => import('app/_views/MiniAppManagement/MiniappSetEndpointBody'),
  ),
  [ModalType.miniappSetGroups]: lazyEntry(
    () => import('app/_views/MiniAppManagement/MiniappSetGroupsBody'),
  ),
  [ModalType.miniappDelete]: lazyEntry(
    () => import('app/_views/MiniAppManagement/MiniappDeleteBody'),
  ),
  [ModalType.miniappDisplayDetails]: lazyEntry(
    () => import('app/_views/MiniAppManagement/MiniappDisplayDetailsBody'),
  ),
  [ModalType.menuEditSwitchAccount]: lazyEntry(
    () => import('./modalBodies/MenuEditSwitchAccountBody'),
  ),
  [ModalType.menuSaveConfirm]: lazyEntry(() => import('./modalBodies/MenuSaveConfirmBody')),
  [ModalType.createEditGroup]: lazyEntry(
    () => import('./modalBodies/GroupCreateEditModals/CreateGroupModalBody'),
  ),
  [ModalType.groupRooms]: lazyEntry(
    () => import('./modalBodies/GroupRoomsModalBody/GroupRoomsModalBody'),
  ),
  [ModalType.groupMembers]: lazyEntry(
    () => import('./modalBodies/GroupMembersModalBody/GroupMembersModalBody'),
  ),
  [ModalType.fullScreenEditor]: lazyEntry(
    () => import('./modalBodies/FullScreenEditor/FullScreenEditorModalBody'),
  ),
  [ModalType.groupPlugins]: lazyEntry(
    () => import('./modalBodies/GroupPluginsModalBody/GroupPluginsModalBody'),
  ),
  [ModalType.biometrics]: lazyEntry(() => import('./modalBodies/BiometricsModalBody')),
  [ModalType.biometricsLogin]: lazyEntry(() => import('./modalBodies/BiometricsLoginModalBody')),
  [ModalType.createPlugin]: lazyEntry(
    () => import('app/_views/PluginManager/CreatePluginModalBody'),
  ),
  [ModalType.iconCreator]: lazyEntry(
    () => import('app/_components/IconPicker/IconCreatorModalBody'),
  ),
  [ModalType.iconFromUrl]: lazyEntry(
    () => import('app/_components/IconPicker/IconFromUrlModalBody'),
  ),
  [ModalType.deleteForm]: lazyEntry(
    () => import('app/_views/FormBuilder/FormList/DeleteFormModalBody'),
  ),
  [ModalType.schedulePost]: lazyEntry(
    () => import('app/_views/AddPost/SchedulePost/SchedulePostModalBody'),
  ),
  [ModalType.alertMessage]: lazyEntry(() => import('./modalBodies/AlertMessageModalBody')),
  [ModalType.createNewBadge]: lazyEntry(
    () => import('app/_views/BadgesView/CreateNewBadgeModalBody'),
  ),
  [ModalType.badgeMembers]: lazyEntry(
    () => import('./modalBodies/BadgeMemberModalBody/BadgeMemberModalBody'),
  ),
  [ModalType.addBadgeToUser]: lazyEntry(() => import('./modalBodies/AddBadgeToUserModalBody')),
  [ModalType.appInfo]: lazyEntry(() => import('./modalBodies/AppInfoModalBody')),
  [ModalType.uploadMembers]: lazyEntry(() => import('./modalBodies/UploadMembersModalBody')),
  [ModalType.specializedExtraAcknowledge]: lazyEntry(
    () => import('app/plugins/SpecializedExtraAcknowledge/SpecializedExtraAcknowledgeModalBody'),
  ),
  [ModalType.testSyncConnection]: lazyEntry(
    () => import('./modalBodies/TestSyncConnnectionModalBody/TestSyncConnectionModalBody'),
  ),
  [ModalType.selectFormType]: lazyEntry(
    () => import('app/_views/FormBuilder/FormList/SelectFormTypeModalBody'),
  ),
  [ModalType.addDirectReportUserInOrgCharts]: lazyEntry(
    () => import('./modalBodies/AddDirectReportUserInOrgChartsModalBody'),
  ),
  [ModalType.selectMenuCategory]: lazyEntry(
    () => import('./modalBodies/SelectMenuCategoryModalBody'),
  ),
  [ModalType.customRepeat]: lazyEntry(
    () => import('app/_components/Post/fieldTypes/EventDatetime/Repeat/CustomRepeatModalBody'),
  ),
  [ModalType.expandGridRow]: lazyEntry(() => import('./modalBodies/ExpandedGridRowModalBody')),
  [ModalType.groupSyncCheck]: lazyEntry(() => import('./modalBodies/GroupSyncModalBody')),
  [ModalType.emailTemplateEditor]: lazyEntry(
    () => import('./modalBodies/EmailTemplateEditorModalBody'),
  ),
  [ModalType.newsletterSettings]: lazyEntry(
    () => import('./modalBodies/NewsletterSettingsModalBody/NewsletterSettingsModalBody'),
  ),
  [ModalType.newsletterJobs]: lazyEntry(() => import('./modalBodies/NewsletterJobsModalBody')),
  [ModalType.createNewLanguage]: lazyEntry(
    () => import('./modalBodies/CreateNewLanguageModalBody'),
  ),
  [ModalType.sentEmailPreview]: lazyEntry(() => import('./modalBodies/SentEmailPreviewModalBody')),
  [ModalType.passwordReset]: lazyEntry(() => import('./modalBodies/PasswordResetModalBody')),
  [ModalType.keywordSearch]: lazyEntry(
    () => import('app/_views/KeywordSearch/KeywordSearchModalBody'),
  ),
  [ModalType.ugcReport]: lazyEntry(() => import('./modalBodies/UGCReportModalBody')),
} satisfies Record<ModalType, ModalBody>;

/** The body props of a modal type, without the `closeModal` that every body gets. */
export type ModalBodyProps<Kind extends ModalType> = PropsOf<(typeof bodies)[Kind], 'closeModal'>;

/** The body of each kind of dialog; none in a browser that the client can't run in. */
export const modalMap = (): Partial<Record<ModalType, ModalBody>> =>
  isLegacyBrowser() ? {} : { ...bodies };
