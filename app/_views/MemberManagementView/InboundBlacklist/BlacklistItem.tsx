import { faEnvelope, faGlobe, faTimes } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useRemoveFromBlacklist } from 'app/vantor/hooks/blacklist/mutations/useRemoveFromBlacklist';
import type { BlacklistEntry } from 'app/vantor/hooks/blacklist/query/useBlacklist';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';

export function BlacklistItem({ id, text, type }: BlacklistEntry) {
  const { removeFromBlacklist, loading } = useRemoveFromBlacklist({ id });
  const removeLabel = useTranslate({ id: 'remove' });
  return (
    <Row>
      <Icon icon={type === 'email' ? faEnvelope : faGlobe} />
      <Text>{text}</Text>
      <Icon
        icon={faTimes}
        title={`${removeLabel}: ${text}`}
        onClick={() => !loading && removeFromBlacklist()}
      />
    </Row>
  );
}

const Row = styled.li`
  display: flex;
  align-items: center;
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  @media (hover: hover) {
    &:hover {
      background: ${({ theme }) => theme.color.neutral[50]};
    }
    &:not(:hover) button:not(:focus-visible) {
      opacity: 0;
    }
  }
`;

const Text = styled(T6)`
  flex: 1;
  min-width: 0;
  overflow-wrap: anywhere;
`;
