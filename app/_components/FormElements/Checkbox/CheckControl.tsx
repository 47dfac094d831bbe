import { styled } from 'lib/styling';
import type { ComponentProps } from 'react';
import { ControlSlot } from './ControlSlot';

/** A check box in the colour of the text around it. */
export const CheckControl = (props: ComponentProps<'input'>) => (
  <ControlSlot>
    <Square {...props} type="checkbox" />
  </ControlSlot>
);

const Square = styled.input`
  appearance: none;
  display: grid;
  place-items: center;
  box-sizing: border-box;
  margin: 0;
  width: 1.25rem;
  height: 1.25rem;
  border: 2px solid currentColor;
  border-radius: 0.25rem;
  color: inherit;
  cursor: inherit;

  &:checked::before {
    content: '';
    width: 0.25rem;
    height: 0.625rem;
    border: solid currentColor;
    border-width: 0 2px 2px 0;
    transform: translateY(-0.0625rem) rotate(45deg);
  }
`;
