/*
 * Shows the document at `url` in an iframe sized to the window; `url` is also the key, so another
 * document mounts a fresh frame.
 */
import { styled } from 'lib/styling';

export interface PdfPreviewProps {
  url: string;
}

/** A document in the browser's own viewer. */
export default function PdfPreviewModalBody({ url }: PdfPreviewProps) {
  return <Document key={url} src={url} title="PDF" />;
}

const Document = styled.iframe`
  display: block;
  box-sizing: border-box;
  width: 80vw;
  height: 85vh;
  border: 2px solid ${({ theme }) => theme.color.neutral[100]};
  border-radius: 0.375rem;
`;
