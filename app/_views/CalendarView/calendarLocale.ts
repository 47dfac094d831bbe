/** The page's language, for month and day names. An organisation's own code may not be valid. */
export function calendarLocale() {
  try {
    return Intl.DateTimeFormat.supportedLocalesOf(document.documentElement.lang)[0] ?? 'en';
  } catch {
    return 'en';
  }
}
