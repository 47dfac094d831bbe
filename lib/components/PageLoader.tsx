import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import { neutral } from 'lib/theme/themed';
import { Skeleton } from './Skeleton';

const PARAGRAPHS = [
  ['100%', '92%', '60%'],
  ['96%', '100%', '45%'],
  ['100%', '88%', '70%'],
];

/** Stands in for a screen while its code loads; a screen that comes at once is not announced. */
export const PageLoader = () => (
  <Place role="status" aria-label="Loading...">
    <Column aria-hidden>
      <Line width="40%" height="1.75rem" />
      {PARAGRAPHS.map((lines) => (
        <Paragraph key={lines.join()}>
          {lines.map((width) => (
            <Line key={width} width={width} />
          ))}
        </Paragraph>
      ))}
    </Column>
  </Place>
);

const appear = keyframes`from { opacity: 0; }`;

/** Without a background of its own: the screen has the one that is there already. */
const Place = styled.div`
  box-sizing: border-box;
  padding: 1.5rem 1rem;
  width: 100%;
  height: 100%;
  overflow: hidden;
  animation: ${appear} 300ms ease-in 200ms backwards;
`;

const Column = styled.div`
  display: flex;
  flex-direction: column;
  gap: 2rem;
  margin: 0 auto;
  max-width: 45rem;
`;

/** Stands out a little from any of the light shades. */
const Line = styled(Skeleton)`
  background: ${neutral(300)};
  opacity: 0.5;
`;

const Paragraph = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
`;
