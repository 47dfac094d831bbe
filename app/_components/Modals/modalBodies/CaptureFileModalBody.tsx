import { faCamera, faPhotoFilm, faVideo } from '@fortawesome/free-solid-svg-icons';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useNativeContext } from 'app/native/NativeContext';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import type { MediaFile } from 'lib/bridge';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';

interface CaptureFileProps {
  callback: (files: (File | MediaFile)[]) => void;
  /** Accepted MIME patterns. */
  accept?: string;
  closeModal: () => void;
}

/** Takes a file from the phone's library, or a new one with its camera. */
export default function CaptureFileModalBody({
  callback,
  closeModal,
  accept = 'image/*,video/*',
}: CaptureFileProps) {
  const { translate } = useTranslation();
  const { capturePhoto, captureVideo } = useNativeContext();
  const finish = (files: (File | MediaFile)[]) => {
    closeModal();
    callback(files);
  };
  const { rootProps, getInputProps } = useUniversalDropzone({
    accept,
    callback: finish,
    noKeyboard: true,
    ignoreNative: true,
  });
  /** A cancelled capture leaves the dialog open. */
  const capture = (take: () => Promise<MediaFile[]>) => () => void take().then(finish, () => {});

  return (
    <Column>
      <div {...rootProps}>
        <input {...getInputProps()} />
        <Button text={translate('capture_library')} rightIcon={faPhotoFilm} />
      </div>
      {accept.includes('image') && (
        <Button
          text={translate('capture_photo')}
          rightIcon={faCamera}
          onClick={capture(capturePhoto)}
        />
      )}
      {accept.includes('video') && (
        <Button
          text={translate('capture_video')}
          rightIcon={faVideo}
          onClick={capture(captureVideo)}
        />
      )}
    </Column>
  );
}

const Column = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  width: 9rem;
  margin: 0 auto;
`;
