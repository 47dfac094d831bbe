import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { ComponentProps } from 'react';

/** A small button under an address. */
export const RowButton = (props: ComponentProps<typeof Button>) => (
  <Small tertiary withBorder width="auto" {...props} />
);

const Small = styled(Button)`
  height: 2rem;
  padding: 0 0.5rem;
  font-size: 0.75rem;
`;
