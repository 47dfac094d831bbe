import { ImagePreloader } from 'app/_components/ImagePreloader/ImagePreloader';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';

interface ImagePreviewProps {
  src: string;
  /** The image's intrinsic size, in pixels. */
  width?: number;
  height?: number;
}

/** An image that opens enlarged in a dialog on click. */
export function ImagePreview({ src, ...size }: ImagePreviewProps) {
  const { openModal } = useModal();
  const enlarge = () => openModal(ModalType.imagePreview, { noPadding: true }, { src });
  return <ImagePreloader src={src} {...size} onClick={enlarge} />;
}
