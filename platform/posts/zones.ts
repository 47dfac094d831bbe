/** Testing a zone takes a third of a millisecond, and each calendar has thousands of events. */
const testedZones = new Map<string, boolean>();
const MOST_TESTED = 1000;

export function isZone(timeZone = '') {
  const known = testedZones.get(timeZone);
  if (known !== undefined) return known;
  let isValid = false;
  try {
    isValid = Boolean(timeZone && new Intl.DateTimeFormat('en', { timeZone }));
  } catch {
    // Not a zone.
  }
  if (testedZones.size >= MOST_TESTED) testedZones.clear();
  testedZones.set(timeZone, isValid);
  return isValid;
}
