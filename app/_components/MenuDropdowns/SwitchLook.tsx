import { styled } from 'lib/styling';

/** How a switch looks; the menu row around it is the control. */
export const SwitchLook = styled('span', {
  shouldForwardProp: (name) => name !== 'isOn',
})<{ isOn?: boolean }>`
  position: relative;
  width: 1.75rem;
  height: 1rem;
  border-radius: 0.5rem;
  background: ${({ isOn, theme }) => (isOn ? theme.color.primary : theme.color.neutral[400])};

  &::after {
    content: '';
    position: absolute;
    top: 0.125rem;
    left: ${({ isOn }) => (isOn ? '0.875rem' : '0.125rem')};
    width: 0.75rem;
    height: 0.75rem;
    border-radius: 50%;
    background: ${({ theme }) => theme.color.white};
  }
`;
