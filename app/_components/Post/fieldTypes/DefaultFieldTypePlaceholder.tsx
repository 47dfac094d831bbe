import { styled, T7 } from 'lib/styling';

/** Stands in for a kind of field that this client doesn't know. */
export const DefaultFieldTypePlaceholder = ({ type }: { type: string }) => (
  <Notice>FieldType: "{type}" not implemented yet</Notice>
);

const Notice = styled(T7)`
  color: ${({ theme }) => theme.color.errorColor || theme.color.primary};
`;
