/*
 * Edits when a newsletter is sent: how often, on which day and at what time. The option lists are
 * built once from label tables, and each control writes its own setting back to the shared context
 * through one merging helper.
 */
import { Container } from 'app/_components/FormElements/Container';
import { TimePicker } from 'app/_components/FormElements/DateTime/TimePicker';
import { Select } from 'app/_components/FormElements/Select';
import {
  formatTime,
  NEWSLETTER_DAY_LABELS,
  NEWSLETTER_FREQUENCY_LABELS,
  todayAt,
} from 'app/_components/Newsletter/schedule';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { NewsletterSettings } from 'app/vantor/hooks/newsletters/Newsletter';
import { styled } from 'lib/styling';
import { useNewsletterSettingsContext } from './NewsletterSettingsContext';

/**
 * The keys become the stored values and the phrases the visible labels. Since each label is an
 * element, it is translated when rendered, so the lists can be built once at module level.
 */
const optionsOf = (labels: Record<string, PhraseId>) =>
  Object.entries(labels).map(([value, id]) => ({ value, label: <Translate id={id} /> }));

const NEWSLETTER_FREQUENCY_OPTIONS = optionsOf(NEWSLETTER_FREQUENCY_LABELS);
const NEWSLETTER_DAY_OPTIONS = optionsOf(NEWSLETTER_DAY_LABELS);

export function NewsletterTimeSettings() {
  const { translate } = useTranslation();
  const { newsletter, edit } = useNewsletterSettingsContext();
  const { settings } = newsletter;
  // Merges a partial change into the current settings: { frequency: 'weekly' } leaves the time,
  // the time zone and the attachments choice as they are.
  const change = (changes: Partial<NewsletterSettings>) =>
    edit({ settings: { ...settings, ...changes } });
  // The day is asked for only with a weekly frequency. Hiding the field does not clear dayOfWeek,
  // so the earlier day is there again when the user returns to weekly. The time is stored as text,
  // so it becomes a date for the picker and text again on change.
  return (
    <Container padded label={translate('newsletter_how_often')}>
      <Select
        padded
        label={translate('newsletter_frequency')}
        options={NEWSLETTER_FREQUENCY_OPTIONS}
        value={settings.frequency}
        onChange={({ target }) => change({ frequency: String(target.value) })}
      />
      <Columns>
        {settings.frequency === 'weekly' && (
          <Select
            label={translate('newsletter_day', { zone: settings.timeZone })}
            options={NEWSLETTER_DAY_OPTIONS}
            value={settings.dayOfWeek}
            onChange={({ target }) => change({ dayOfWeek: String(target.value) })}
          />
        )}
        <TimePicker
          label={translate('time_of_day')}
          value={todayAt(settings.time)}
          onChange={(date) => change({ time: formatTime(date) })}
        />
      </Columns>
    </Container>
  );
}

/**
 * Two fields stand side by side from 28.5rem (14 + 14 + 0.5 for the gap) and stack below that. A
 * single field fills the row, and the inner min() keeps a column from overflowing a container
 * narrower than 14rem.
 */
const Columns = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(min(14rem, 100%), 1fr));
  gap: 0.5rem;
`;
