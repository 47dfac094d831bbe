import { ImagePreloader } from 'app/_components/ImagePreloader/ImagePreloader';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { describeImage, type PictureFile } from 'lib/storedHTML/describeImage';

interface ImagePreviewProps extends PictureFile {
  src: string;
  /** The image's intrinsic size, in pixels. */
  width?: number;
  height?: number;
}

/** An image that opens enlarged in a dialog on click. */
export function ImagePreview({ src, width, height, ...file }: ImagePreviewProps) {
  const { openModal } = useModal();
  const image = { src, description: describeImage(file) };
  const enlarge = () => openModal(ModalType.imagePreview, { noPadding: true }, image);
  return <ImagePreloader {...image} width={width} height={height} onClick={enlarge} />;
}
