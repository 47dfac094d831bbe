import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { Newsletter } from 'app/vantor/hooks/newsletters/Newsletter';
import { T6 } from 'lib/styling';
import { NEWSLETTER_DAY_LABELS, NEWSLETTER_FREQUENCY_LABELS, timeInWords } from './schedule';

/** Names a newsletter by its schedule. */
export function NewsletterLabel({ newsletter }: { newsletter: Pick<Newsletter, 'settings'> }) {
  const { translate } = useTranslation();
  const { frequency, dayOfWeek, time } = newsletter.settings;
  const labelOf = (value: string, { [value]: id }: Record<string, PhraseId>) =>
    id ? translate(id) : value;
  return (
    <T6>
      {translate('newsletter_schedule', {
        frequency: labelOf(frequency, NEWSLETTER_FREQUENCY_LABELS),
        day: labelOf(dayOfWeek, NEWSLETTER_DAY_LABELS),
        time: timeInWords(time),
      })}
    </T6>
  );
}
