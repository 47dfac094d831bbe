import { css } from '@emotion/react';
import styled from '@emotion/styled';
import { faSpinner } from '@fortawesome/free-solid-svg-icons';
import { T6 } from 'lib/theme/textStyles';
import { neutral } from 'lib/theme/themed';
import type { ComponentProps, ReactNode } from 'react';
import { Glyph } from './Glyph';

interface Placement {
  /** Stands in the flow instead of over the middle of its place. */
  isRelative?: boolean;
  noPadding?: boolean;
}

interface SpinnerProps extends Placement, ComponentProps<'div'> {
  /** The glyph is half as large, in pixels. */
  size?: number;
  text?: ReactNode;
}

export function Spinner({ size = 150, text, ...place }: SpinnerProps) {
  return (
    <Row role="status" aria-label={text ? undefined : 'Loading...'} {...place}>
      <Glyph icon={faSpinner} spin style={{ height: size / 2 }} />
      {text ? <Text>{text}</Text> : null}
    </Row>
  );
}

const overThePlace = css`
  position: absolute;
  top: 50%;
  left: 50%;
  z-index: 15;
  transform: translate(-50%, -50%);
`;

const Row = styled.div<Placement>`
  display: flex;
  align-items: center;
  justify-content: center;
  color: ${neutral(600)};
  ${({ isRelative, noPadding }) => {
    if (!isRelative) return overThePlace;
    return { padding: noPadding ? 0 : '1rem 0' };
  }}
`;

const Text = styled(T6)`
  margin-left: 0.5rem;
`;
