import type { ModalType } from './ModalType';
import type { AlertMessageProps } from './modalBodies/AlertMessageModalBody';
import type { BiometricsLoginProps } from './modalBodies/BiometricsLoginModalBody';
import type { BiometricsProps } from './modalBodies/BiometricsModalBody';
import type { ConfirmActionProps } from './modalBodies/ConfirmActionModalBody';
import type { IframeProps } from './modalBodies/IframeModalBody';
import type { ImagePreviewProps } from './modalBodies/ImagePreviewModalBody';
import type { InformationProps } from './modalBodies/InformationModalBody';
import type { MobileAutoCompleteProps } from './modalBodies/MobileAutoCompleteModalBody';
import type { PdfPreviewProps } from './modalBodies/PdfPreviewModalBody';
import type { PrerequisitesProps } from './modalBodies/PrerequisitesModalBody';
import type { ShowHideProps } from './modalBodies/ShowHideModalBody';
import type { ViewPostProps } from './modalBodies/ViewPostModalBody';

/** Bodies whose props are type-checked in `openModal`. */
interface CheckedBodies {
  alertMessage: AlertMessageProps;
  biometrics: BiometricsProps;
  biometricsLogin: BiometricsLoginProps;
  confirmAction: ConfirmActionProps;
  iframe: IframeProps;
  imagePreview: ImagePreviewProps;
  information: InformationProps;
  mobileAutoComplete: MobileAutoCompleteProps;
  pdfPreview: PdfPreviewProps;
  prerequisites: PrerequisitesProps;
  showHide: ShowHideProps;
  viewPost: ViewPostProps;
}

/** The body props of a modal type, without the `closeModal` that every body gets. */
export type ModalBodyProps<Kind extends ModalType> = Kind extends keyof CheckedBodies
  ? CheckedBodies[Kind]
  : object;
