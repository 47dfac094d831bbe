import { WebParsedContent } from 'app/_components/MessageHTMLContent/WebParsedContent';
import type { HomePageBlockProps } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { styled } from 'lib/styling';

export const RichTextContent = ({ textContent, inlineAttachments }: HomePageBlockProps) => (
  <Column>
    <WebParsedContent textContent={textContent ?? ''} inlineAttachments={inlineAttachments} />
  </Column>
);

const Column = styled.div`
  width: 100%;
  max-width: 37.5rem;
  margin: 0 auto;
`;
