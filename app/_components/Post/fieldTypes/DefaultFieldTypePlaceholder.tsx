import { styled, T7 } from 'lib/styling';

/** Fallback for a field type that this client doesn't support. */
export const DefaultFieldTypePlaceholder = ({ type }: { type: string }) => (
  <Notice>FieldType: "{type}" not implemented yet</Notice>
);

const Notice = styled(T7)`
  color: ${({ theme }) => theme.color.errorColor || theme.color.primary};
`;
