import { styled, T6, T7 } from 'lib/styling';
import type { ReactNode, Ref } from 'react';
import { MessageHTMLContent } from '../MessageHTMLContent/MessageHTMLContent';
import Tooltip from './Tooltip';

interface TitleDescriptionTooltipProps {
  title?: ReactNode;
  /** Stored rich text. */
  description?: string | null;
  children?: ReactNode;
  ref?: Ref<HTMLDivElement>;
}

/** A tooltip with a heading above a formatted text. */
export default function TitleDescriptionTooltip({
  title,
  description,
  children,
  ref,
}: TitleDescriptionTooltipProps) {
  const content = (
    <>
      <Title>{title}</Title>
      {description && (
        <Description>
          <MessageHTMLContent textContent={description} />
        </Description>
      )}
    </>
  );
  return (
    <Tooltip ref={ref} title={content}>
      <div>{children}</div>
    </Tooltip>
  );
}

const Title = styled(T6)`
  display: block;
  margin: 0.25rem 0;
`;

/** Overrides the page's link colour, which is unreadable on a tooltip. */
const Description = styled(T7)`
  && a {
    color: inherit !important;
  }
`;
