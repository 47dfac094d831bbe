import { faExclamationCircle } from '@fortawesome/free-solid-svg-icons';
import { type PhraseId, Translate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { iconInStyle } from 'lib/icons/iconStyle';
import { styled, T6 } from 'lib/styling';
import { Section } from './Section';

const icon = iconInStyle('regular', faExclamationCircle);

/** Says why a page has nothing to show. */
export const NoContent = ({ language }: { language: PhraseId }) => (
  <Section>
    <Notice>
      <Icon icon={icon} />
      <T6>
        <Translate id={language} />
      </T6>
    </Notice>
  </Section>
);

const Notice = styled.div`
  display: flex;
  align-items: center;
  margin-bottom: 0.5rem;
  padding-right: 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[500]};
`;
