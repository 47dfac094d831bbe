import { isRecord } from 'lib/isRecord';
import type { PluginOptions } from './PluginOptions';
import type { PluginType } from './PluginType';

type Check = (value: unknown) => boolean;

const text: Check = (value) => typeof value === 'string';

/** A record whose named fields are text or unset. */
const record =
  (...names: string[]): Check =>
  (value) =>
    isRecord(value) && names.every((name) => text(value[name] ?? ''));

const listOf =
  (check: Check): Check =>
  (value) =>
    Array.isArray(value) && value.every(check);

/** Types that render and parse none of their options, or check them where they do. */
type Unchecked =
  | 'AdminOnlyEditPermissions'
  | 'CustomLikeIcon'
  | 'HomeFeedApps'
  | 'InjectableScript'
  | 'KeywordSearch'
  | 'LargeSchedulePostButton'
  | 'MemberListExport'
  | 'PostShareButton'
  | 'RoomDescriptionLinks'
  | 'RouteLinkRoomMemberExport'
  | 'SalesBoost'
  | 'ShowApproval'
  | 'SpecializedExtraAcknowledge'
  | 'UGCReporting';

/** The options that are rendered or parsed. Flags and ids are only compared, so any value is safe. */
const CHECKS: Partial<Record<string, Partial<Record<string, Check>>>> = {
  AlternateSearchLink: { linkText: text, linkUrl: text },
  CalendarDefaultView: {
    viewType: (value) => ['', 'month', 'week', 'day', 'list'].some((view) => view === value),
  },
  HeaderLeftLogo: { logoSrc: text },
  HomeBlurb: { html: text },
  HomePage: { content: listOf(isRecord) },
  HomeScreen: { url: text },
  MainPane: { url: text },
  MenuLink: {
    iconName: text,
    iconUrl: text,
    mobileUrl: text,
    params: listOf(record('name', 'value')),
    routeAlias: text,
    svgIcon: record('name'),
    title: text,
    url: text,
  },
  PostLanguageTranslator: { selectedLanguages: listOf(record('value', 'label')) },
  PostPrinter: { buttonLabel: text },
  SearchBlurb: { html: text },
  TermsAndConditions: { html: text },
  WhoViewedDownloader: { modalLabel: text },
} satisfies {
  [Type in Exclude<PluginType, Unchecked>]: { [Name in keyof PluginOptions<Type>]?: Check };
};

/**
 * The server stores any JSON as options. One of the wrong shape reads as unset, so that it can't
 * crash the screen around the plugin, or the form that could repair it. Unknown keys are kept.
 */
export function withoutMalformed(type: string, options: unknown): unknown {
  if (type === 'HomeFeedApps' && Array.isArray(options)) return options.filter(isRecord);
  if (!isRecord(options)) return options;
  const malformed = Object.entries(CHECKS[type] ?? {}).flatMap(([name, check]) =>
    (options[name] ?? null) === null || check?.(options[name]) ? [] : name,
  );
  if (malformed.length === 0) return options;
  return Object.fromEntries(Object.entries(options).filter(([name]) => !malformed.includes(name)));
}
