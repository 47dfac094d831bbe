import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { Newsletter } from 'app/vantor/hooks/newsletters/Newsletter';
import { T6 } from 'lib/styling';

type Labels = Record<string, PhraseId>;

const NEWSLETTER_FREQUENCY_LABELS: Labels = {
  daily: 'newsletter_daily',
  weekly: 'newsletter_weekly',
};

const NEWSLETTER_DAY_LABELS: Labels = {
  MO: 'newsletter_monday',
  TU: 'newsletter_tuesday',
  WE: 'newsletter_wednesday',
  TH: 'newsletter_thursday',
  FR: 'newsletter_friday',
  SA: 'newsletter_saturday',
  SU: 'newsletter_sunday',
};

/** Names a newsletter by its schedule. */
export function NewsletterLabel({ newsletter }: { newsletter: Pick<Newsletter, 'settings'> }) {
  const { translate } = useTranslation();
  const { frequency, dayOfWeek, time } = newsletter.settings;
  const labelOf = (value: string, { [value]: id }: Labels) => (id ? translate(id) : value);
  return (
    <T6>
      {translate('newsletter_schedule', {
        frequency: labelOf(frequency, NEWSLETTER_FREQUENCY_LABELS),
        day: labelOf(dayOfWeek, NEWSLETTER_DAY_LABELS),
        time,
      })}
    </T6>
  );
}
