import url from 'emoji-picker-element-data/en/iamcal/data.json?url';

/** Pass this as `dataSource` to the emoji picker or database; their default is a CDN. */
export const EMOJI_DATA_URL = url;
