import { ImagePreloader } from 'app/_components/ImagePreloader';
import { ModalType, useModal } from 'app/_components/Modals';

interface ImagePreviewProps {
  src: string;
  /** Of the picture itself, in pixels. */
  width?: number;
  height?: number;
}

/** A picture that opens large. */
export function ImagePreview({ src, ...size }: ImagePreviewProps) {
  const { openModal } = useModal();
  const enlarge = () => openModal(ModalType.imagePreview, { noPadding: true }, { src });
  return <ImagePreloader src={src} {...size} onClick={enlarge} />;
}
