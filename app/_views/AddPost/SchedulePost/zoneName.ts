import { deviceZoneAt } from 'app/_helpers/hooks/formatTime';
import { isEnglish, pageLanguage } from 'app/_helpers/localDate';
import type { Dayjs } from 'dayjs';

const abbreviations: Record<string, string> = {
  EST: 'Eastern Standard Time',
  EDT: 'Eastern Daylight Time',
  CST: 'Central Standard Time',
  CDT: 'Central Daylight Time',
  MST: 'Mountain Standard Time',
  MDT: 'Mountain Daylight Time',
  PST: 'Pacific Standard Time',
  PDT: 'Pacific Daylight Time',
};

/** The device's time zone. English spells out the US zones and abbreviates all others. */
export function zoneName(now: Dayjs) {
  if (!isEnglish()) {
    const format = new Intl.DateTimeFormat(pageLanguage(), { timeZoneName: 'long' });
    const parts = format.formatToParts(now.toDate());
    return parts.find(({ type }) => type === 'timeZoneName')?.value;
  }
  const abbreviation = deviceZoneAt(now);
  return abbreviations[abbreviation] ?? abbreviation;
}
