import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

/** The member's name as the heading of the page, or the label of the dialog. */
export const ProfileHeading = ({ children }: { children: ReactNode }) => (
  <Heading id={useDialogTitleId()}>{children}</Heading>
);

const Heading = styled.h1`
  margin: 0;
  font: inherit;
  user-select: text;
`;
