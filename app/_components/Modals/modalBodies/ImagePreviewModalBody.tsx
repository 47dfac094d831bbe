import { MissingImage } from 'lib/components/MissingImage';
import { useMissingImage } from 'lib/components/useMissingImage';
import { styled } from 'lib/styling';

export interface ImagePreviewProps {
  src: string;
  /** For screen readers. */
  description?: string;
}

/** An image, as large as the window allows. */
export default function ImagePreviewModalBody({ src, description = '' }: ImagePreviewProps) {
  const { isMissing, onError } = useMissingImage(src);
  return (
    <Space>
      {isMissing ? (
        <MissingImage />
      ) : (
        <PreviewImage src={src} alt={description} onError={onError} />
      )}
    </Space>
  );
}

const Space = styled.div`
  padding: 2rem;
`;

const PreviewImage = styled.img`
  display: block;
  max-width: 80vw;
  max-height: 75vh;
  border-radius: 0.375rem;
`;
