import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled, T7, useTheme } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import type { MemberBadge } from './memberRules';

const labels: Record<Exclude<MemberBadge, ''>, PhraseId> = {
  Disabled: 'member_disabled',
  External: 'member_external',
  Owner: 'member_owner',
};

/** The status chip of a member's row. */
export function Badge({ badge }: { badge: MemberBadge }) {
  const { primary, neutral, white } = useTheme().color;
  const { translate } = useTranslation();
  if (!badge) return null;
  const background = badge === 'Owner' ? readableOn(white, primary) : neutral[600];
  return <Chip style={{ background }}>{translate(labels[badge])}</Chip>;
}

const Chip = styled(T7)`
  flex: none;
  padding: 0.125rem 0.5rem;
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.white};
`;
