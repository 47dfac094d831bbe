import { deviceZoneAt } from 'app/_helpers/hooks/formatTime';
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

/** The device's time zone: spelled out for the US zones, abbreviated for all others. */
export function zoneName(now: Dayjs) {
  const abbreviation = deviceZoneAt(now);
  return abbreviations[abbreviation] ?? abbreviation;
}
