/*
 * Renders one found organisation as a button that moves the client to its server.
 */
import { faChevronRight } from '@fortawesome/free-solid-svg-icons';
import type { FoundApp } from 'app/vantor/hooks/session/query/useFindMyApp';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useHandleAppRedirect } from './useHandleAppRedirect';

export function SelectAppButton({ domain }: { domain: FoundApp }) {
  const { redirectApp } = useHandleAppRedirect();
  // Shown in the form "Name (domain)", which tells organisations with the same name apart.
  const text = `${domain.app_name} (${domain.domain_name})`;
  return (
    <Button
      secondary
      title={text}
      rightIcon={faChevronRight}
      onClick={(event) => redirectApp({ event, domain })}
    >
      <Text>{text}</Text>
    </Button>
  );
}

/**
 * Cuts a long name to one line; the button's `title` still holds all of it.
 */
const Text = styled.span`
  overflow: hidden;
  line-height: 1.5rem;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
