export const ENGLISH = { value: 'en', label: 'English' };
export const SPANISH = { value: 'es', label: 'Español' };

/** What readers are offered until an administrator has chosen languages. */
export const DEFAULT_LANGUAGES = [ENGLISH, SPANISH];
