import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import type { ReactNode } from 'react';

/** Replaces a screen or tab that the member may open but not use. */
export const Refusal = ({
  children = <Translate id="access_refused" />,
}: {
  children?: ReactNode;
}) => <Banner>{children}</Banner>;

const Banner = styled(ErrorBanner)`
  max-width: none;
  margin: 1rem;
`;
