import type { ModalContextValue } from './ModalContext';
import { ModalType } from './ModalType';

declare const openModal: ModalContextValue['openModal'];

openModal(ModalType.appInfo);
openModal(ModalType.pdfPreview, {}, { url: '/a.pdf' });
// @ts-expect-error: the props of another body
openModal(ModalType.pdfPreview, {}, { src: '/a.pdf' });
// @ts-expect-error: the body has required props
openModal(ModalType.captureFile);
// @ts-expect-error: the body has no props
openModal(ModalType.appInfo, {}, { url: '/a.pdf' });
// @ts-expect-error: the dialog supplies `closeModal` itself
openModal(ModalType.autoLogout, {}, { closeModal() {} });
