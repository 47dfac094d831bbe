import styled from '@emotion/styled';
import { faSpinner } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { neutral } from './defaults';
import { Glyph } from './Glyph';

interface SpinnerProps {
  /** The glyph is half as large, in pixels. */
  size?: number;
  /** Stands in the flow instead of over the middle of its place. */
  isRelative?: boolean;
  noPadding?: boolean;
  text?: ReactNode;
  className?: string;
}

export function Spinner({ size = 150, isRelative, noPadding, text, ...rest }: SpinnerProps) {
  const Place = isRelative ? InFlow : Centred;
  return (
    <Place
      role="status"
      style={{ padding: isRelative && !noPadding ? '1rem 0' : undefined }}
      {...rest}
    >
      <span style={{ fontSize: size / 2, lineHeight: 1 }}>
        <Glyph icon={faSpinner} spin />
      </span>
      {text ? <Text>{text}</Text> : null}
    </Place>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  color: ${neutral(600)};
`;

const InFlow = Row;

const Centred = styled(Row)`
  position: absolute;
  top: 50%;
  left: 50%;
  transform: translate(-50%, -50%);
  z-index: 15;
`;

const Text = styled.span`
  margin-left: 0.5rem;
  font-weight: 600;
  font-size: 0.875rem;
`;
