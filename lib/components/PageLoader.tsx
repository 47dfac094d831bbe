import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import { usePhrase } from 'lib/phrases/usePhrase';
import { neutral } from 'lib/theme/themed';
import { Skeleton } from './Skeleton';

const PARAGRAPHS = [
  ['100%', '92%', '60%'],
  ['96%', '100%', '45%'],
  ['100%', '88%', '70%'],
];

/** Skeleton shown while a screen's code loads. It fades in late, so fast loads don't flash it. */
export const PageLoader = () => (
  <Container role="status" aria-label={usePhrase('list_loading')}>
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
  </Container>
);

const appear = keyframes`from { opacity: 0; }`;

/** Transparent, so that the existing background shows through. */
const Container = styled.div`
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

/** Stays visible on all of the light background shades. */
const Line = styled(Skeleton)`
  background: ${neutral(300)};
  opacity: 0.5;
`;

const Paragraph = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
`;
