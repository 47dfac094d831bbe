/*
 * Shows a turning icon with optional text, announced as a status. By default the row is centred in
 * its nearest positioned ancestor; with `isRelative` it takes part in the normal flow. Other div
 * props go to the row and can override its role and label.
 */
import { css } from '@emotion/react';
import styled from '@emotion/styled';
import { faSpinner } from '@fortawesome/free-solid-svg-icons';
import { usePhrase } from 'lib/phrases/usePhrase';
import { T6 } from 'lib/theme/textStyles';
import { neutral } from 'lib/theme/themed';
import type { ComponentProps, ReactNode } from 'react';
import { Glyph } from './Glyph';

interface Placement {
  /** Renders in the normal flow instead of absolutely centred in its container. */
  isRelative?: boolean;
  /**
   * Matters only with `isRelative`, since the centred row sets no padding.
   */
  noPadding?: boolean;
}

interface SpinnerProps extends Placement, ComponentProps<'div'> {
  /** In pixels; the icon is half this size. */
  size?: number;
  text?: ReactNode;
}

/**
 * The default size of 150 gives an icon 75 pixels high. If `text` is set it serves as the
 * announcement, so the label is left out.
 */
export function Spinner({ size = 150, text, ...rest }: SpinnerProps) {
  const label = usePhrase('list_loading');
  return (
    <Row role="status" aria-label={text ? undefined : label} {...rest}>
      <Glyph icon={faSpinner} spin style={{ height: size / 2 }} />
      {text ? <Text>{text}</Text> : null}
    </Row>
  );
}

const centered = css`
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
    if (!isRelative) return centered;
    return { padding: noPadding ? 0 : '1rem 0' };
  }}
`;

const Text = styled(T6)`
  margin-left: 0.5rem;
`;
