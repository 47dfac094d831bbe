/*
 * Shows an error banner with the props from `useFieldMessage`, which the caller's own props
 * override because they are spread last.
 */
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import type { ComponentProps } from 'react';
import { useFieldMessage } from './useFieldMessage';

/** What is wrong with the field above. */
export const ErrorLine = (props: ComponentProps<typeof ErrorBanner>) => (
  <Line {...useFieldMessage()} {...props} />
);

const Line = styled(ErrorBanner)`
  margin-top: 0.5rem;
  text-align: left;
`;
