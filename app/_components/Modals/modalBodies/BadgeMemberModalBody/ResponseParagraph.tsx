import { styled, T6 } from 'lib/styling';

interface Receiver {
  userId?: number | null;
  email?: string | null;
}

/** Members whom a badge was awarded to, or was not. */
export const ResponseParagraph = ({
  list,
  label,
}: {
  list: readonly Receiver[];
  label: string;
}) => (
  <>
    <T6 as="h3" style={{ margin: 0 }}>
      {label}:
    </T6>
    <ScrollBox>
      {list.map(({ userId, email }) => (
        // A file may list a member by id and by email.
        <div key={`${userId} ${email}`}>
          {userId && `ID: ${userId}`}
          {email && ` - ${email}`}
        </div>
      ))}
    </ScrollBox>
  </>
);

export const ScrollBox = styled.div`
  max-height: 5rem;
  overflow-y: auto;
  overflow-wrap: anywhere;
`;
