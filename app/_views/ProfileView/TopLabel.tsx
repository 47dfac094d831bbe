import { styled, T4 } from 'lib/styling';
import type { ReactNode } from 'react';

/** The title of a profile tab. */
export const TopLabel = ({ label }: { label: ReactNode }) => <Title as="h2">{label}</Title>;

const Title = styled(T4)`
  margin: 0.5rem;
`;
