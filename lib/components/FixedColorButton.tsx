import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import type { IconDefinition } from './Glyph';
import { Icon } from './Icon';

interface FixedColorButtonProps {
  icon: IconDefinition;
  onClick: () => void;
  children: ReactNode;
}

/** The button of failure screens, which are drawn before any theme is known. */
export function FixedColorButton({ icon, onClick, children }: FixedColorButtonProps) {
  return (
    <Row>
      <Look type="button" onClick={onClick}>
        {children}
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
  background: #9e3c84;
  color: #ffffff;
  font: 600 0.875rem / 1.25rem 'Assistant', sans-serif;
  cursor: pointer;
`;
