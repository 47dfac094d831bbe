/*
 * Draws a centred button with its text first and a square icon box after it. The background comes
 * from a constant, not from the theme in context. `Icon` gets no click handler, so it renders a
 * plain box instead of a button within the button.
 */
import styled from '@emotion/styled';
import { T6 } from 'lib/theme/textStyles';
import { defaultPrimaryColor } from 'lib/theme/theme';
import type { ReactNode } from 'react';
import type { IconDefinition } from './Glyph';
import { Icon } from './Icon';

interface FixedColorButtonProps {
  icon: IconDefinition;
  /**
   * Handed to the button as it is, so at run time it receives the click event.
   */
  onClick: () => void;
  children: ReactNode;
}

/** Button for error screens. Its colours are fixed, so it works without a theme. */
export function FixedColorButton({ icon, onClick, children }: FixedColorButtonProps) {
  return (
    <Row>
      <Look type="button" onClick={onClick}>
        <T6>{children}</T6>
        <Icon icon={icon} />
      </Look>
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  justify-content: center;
  margin: 0.5rem;
`;

const Look = styled.button`
  display: flex;
  align-items: center;
  padding: 0 0 0 0.5rem;
  border: 0;
  border-radius: 0.375rem;
  background: ${defaultPrimaryColor};
  color: #ffffff;
  cursor: pointer;
`;
