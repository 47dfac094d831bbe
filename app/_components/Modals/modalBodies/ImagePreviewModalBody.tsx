import { styled } from 'lib/styling';

export interface ImagePreviewProps {
  src: string;
}

/** A picture as large as the window allows. */
export default function ImagePreviewModalBody({ src }: ImagePreviewProps) {
  return <Picture src={src} alt="" />;
}

const Picture = styled.img`
  display: block;
  max-width: 80vw;
  max-height: 75vh;
  margin: 2rem;
  border-radius: 0.375rem;
`;
