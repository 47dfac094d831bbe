import german from 'emoji-picker-element-data/de/cldr/data.json?url';
import english from 'emoji-picker-element-data/en/iamcal/data.json?url';

/** Pass one of these as `dataSource` to the emoji picker or database; their default is a CDN. */
export const EMOJI_DATA_URL = english;
export const GERMAN_EMOJI_DATA_URL = german;
