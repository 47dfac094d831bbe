import { formatDate } from 'app/_helpers/localDate';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { ScreenType } from 'app/vantor/hooks/plugins/query/MenuLinkOptions';
import { getSearchUserGroupEntity } from 'app/vantor/hooks/search/searchEntities';
import dayjs from 'dayjs';

type Fields = Record<string, unknown>;

/** The server sends any part of a record's JSON as null, or leaves it out. */
const fieldsOf = (value: unknown): Fields => Object(value) as Fields;
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
/** Lists come as arrays, or as objects keyed by id. */
const listOf = (value: unknown): unknown[] => Object.values(fieldsOf(value));

/** The resources of a mini app. */
export function resourcesOf({ metadata }: Pick<MiniApp, 'metadata'>) {
  const fields = fieldsOf(metadata);
  return {
    appUrl: textOf(fields.app_url),
    imageUrl: textOf(fields.ecr_image_url),
    roomCount: listOf(fields.rooms).length,
    groups: listOf(fields.groups).map((group) => {
      const { group_id: id, group_name: name } = fieldsOf(group);
      return getSearchUserGroupEntity({ id: Number(id), name: textOf(name) });
    }),
    /** The server names the database's fields even while there is none. */
    hasDatabaseFields: 'mysql_database_info' in fields,
    hasDatabase: Boolean(fields.mysql_database_info),
    database: fieldsOf(fields.mysql_database_info),
  };
}

/** How a mini app is shown to members. */
export function displayOf({ name, pluginDetails }: Pick<MiniApp, 'name' | 'pluginDetails'>) {
  const [first] = listOf(pluginDetails);
  const { title, iconUrl, screenType } = fieldsOf(fieldsOf(first).custom_config_code);
  return {
    savedName: textOf(title) || name,
    savedIcon: textOf(iconUrl),
    savedScreenType: Object.values(ScreenType).find((type) => type === screenType),
  };
}

const DOMAIN_END = 'com/';

/** The path in a mini app's URL, as the endpoint field shows it. */
export function endpointOf(appUrl: string): string {
  const at = appUrl.indexOf(DOMAIN_END);
  if (at < 0) return '';
  const path = appUrl.slice(at + DOMAIN_END.length);
  return path.startsWith('/') ? path : `/${path}`;
}

/** An event such as "[2021-03-04T09:05:00Z] Running", with its time as the member writes it. */
export function formatEvent(event: string): string {
  const [, time = '', text = ''] = /\[([^\]]*)\]([^[]*)/.exec(event) ?? [];
  const date = dayjs(time);
  return time && date.isValid() ? formatDate(date, 'MM/DD/YYYY h:mm A') + text : event;
}
