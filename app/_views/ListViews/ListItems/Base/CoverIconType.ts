/** The kinds of item that have a fallback cover icon. */
export const CoverIconType = {
  discussion: 'discussion',
  training: 'training',
  task: 'task',
  ticketing: 'ticketing',
  helpdesk: 'helpdesk',
  event: 'event',
  policy: 'policy',
  realestate: 'realestate',
  room: 'room',
  post: 'post',
  search: 'search',
  miniApp: 'miniApp',
} as const;
export type CoverIconType = keyof typeof CoverIconType;

/** The fallback icon for a missing cover image. */
export const iconTypeToIconNameMap: Record<CoverIconType, string> = {
  discussion: 'faCommentAltLines',
  training: 'faGraduationCap',
  task: 'faCheckSquare',
  ticketing: 'faTicketAlt',
  helpdesk: 'faTicketAlt',
  event: 'faCalendar',
  policy: 'faScroll',
  realestate: 'faBuilding',
  room: 'faDoorClosed',
  post: 'faCommentAltLines',
  search: 'faSearch',
  miniApp: 'faDatabase',
};
