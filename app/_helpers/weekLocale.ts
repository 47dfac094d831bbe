import { dayjs } from 'app/_helpers/dayjs';
import 'dayjs/locale/de';
import { pageLanguage } from './localDate';

/** The dayjs locale for the page's language. It decides on which day the weeks of calendars start. */
export function weekLocale() {
  // With a region, as in "de-CH", dayjs would change its default locale too.
  const [language] = pageLanguage().split('-');
  return dayjs()
    .locale(language ?? 'en')
    .locale();
}
