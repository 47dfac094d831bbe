import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { styled } from 'lib/styling';

/** The member's name as the heading of the page, or the label of the dialog. */
export function ProfileHeading({ children }: { children: string }) {
  const dialogTitleId = useDialogTitleId();
  return (
    <Heading id={dialogTitleId}>
      {!dialogTitleId && <title>{children}</title>}
      {children}
    </Heading>
  );
}

const Heading = styled.h1`
  margin: 0;
  font: inherit;
  user-select: text;
`;
