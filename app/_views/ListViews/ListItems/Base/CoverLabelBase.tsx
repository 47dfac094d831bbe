import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';
import { CoverBox } from './CoverBox';

/** A cover image with a title beside it. */
export const CoverLabelBase = ({
  cover,
  title = <Translate id="post_title" />,
}: {
  cover?: ReactNode;
  title?: ReactNode;
}) => (
  <Row>
    <CoverBox>{cover}</CoverBox>
    <T6>{title}</T6>
  </Row>
);

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;
