/*
 * Renders one translated, centred paragraph and needs no props, so it can fill a panel by itself.
 */
import { Translate } from 'app/_translate';
import { styled, T5 } from 'lib/styling';

/** Placeholder for forms that aren't implemented yet. */
export const NotAvailableYet = () => (
  <Message as="p">
    <Translate id="panel_not_available_yet" />
  </Message>
);

const Message = styled(T5)`
  padding: 4rem 1rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  text-align: center;
`;
