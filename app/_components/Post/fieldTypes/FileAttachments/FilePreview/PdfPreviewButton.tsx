/*
 * Shows an icon button whose click picks one of two ways to view a PDF.
 */
import { faSearch } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { isNative } from 'lib/bridge';
import { Icon } from 'lib/components/Icon';

/** Opens a PDF in a dialog, or externally if the browser has no PDF viewer. */
export function PdfPreviewButton({ url, name }: { url: string; name: string }) {
  const { openModal } = useModal();
  const label = useTranslate({ id: 'pdf_preview' });
  const open = () => {
    // The native app goes the external way whatever the web view reports. A browser that lacks
    // `pdfViewerEnabled` gives undefined here, which counts as having no viewer.
    if (isNative() || !navigator.pdfViewerEnabled) openExternalLink(url);
    else openModal(ModalType.pdfPreview, { noPadding: true }, { url });
  };
  return <Icon icon={faSearch} title={`${label}: ${name}`} onClick={open} />;
}
