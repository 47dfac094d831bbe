/*
 * Renders a `fieldset` that takes its accessible name from the field label context.
 */
import { styled } from 'lib/styling';
import type { ComponentProps } from 'react';
import { useFieldLabel } from '../FieldLabelContext';
import type { ControlProps } from '../withWrapper';

/** Groups controls under one label. */
export function Container({
  label,
  required,
  fullWidth,
  onError,
  ...rest
}: ComponentProps<'fieldset'> & ControlProps) {
  // The control props are taken out above so that they don't reach the DOM element.
  return <Box aria-labelledby={useFieldLabel()} {...rest} />;
}

const Box = styled.fieldset`
  margin: 0;
  padding: 0.5rem;
  min-width: 0;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 6px;
`;
