import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { PlaceContext, screenPlace } from 'app/_helpers/unsavedWork/places';
import { styled } from 'lib/styling';
import { use } from 'react';

/** The member's name as the heading of the page, or the label of the dialog. */
export function ProfileHeading({ children }: { children: string }) {
  const isOnScreen = use(PlaceContext) === screenPlace;
  return (
    <Heading id={useDialogTitleId()}>
      {isOnScreen && <title>{children}</title>}
      {children}
    </Heading>
  );
}

const Heading = styled.h1`
  margin: 0;
  font: inherit;
  user-select: text;
`;
