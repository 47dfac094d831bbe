/*
 * Maps each statistic type to the phrase and the icon that `OverviewStat` draws for it. Both maps
 * are full records over `OverviewStatType`, so a new type fails to compile until it has an entry
 * in each. Icons imported from the regular set are used as they are, while those from the solid
 * set first pass through `iconInStyle`.
 */
import {
  faCheckSquare,
  faClock,
  faComment,
  faFile,
  faFileExcel,
  faUser,
} from '@fortawesome/free-regular-svg-icons';
import {
  faDesktop,
  faFeather,
  faGraduationCap,
  faHeadset,
  faMobileScreenButton,
  faPaperclip,
  faPen,
  faSignIn,
  faTicketAlt,
} from '@fortawesome/free-solid-svg-icons';
import type { PhraseId } from 'app/_translate';
import { iconInStyle, type StyledIcon } from 'lib/icons/iconStyle';
import type { OverviewStatType } from './OverviewStatType';

/**
 * `OverviewStat` passes its count to whichever phrase is chosen here as `smart_count`, so a phrase
 * can vary with the number.
 */
export const labelMap: Record<OverviewStatType, PhraseId> = {
  posts: 'posts_smart_count',
  lessonPosts: 'lesson_smart_count',
  lessons: 'lessons_smart_count',
  courses: 'courses_smart_count',
  learners: 'learners_smart_count',
  comments: 'comments_smart_count',
  attachments: 'attachments_smart_count',
  openTickets: 'opened_tickets',
  closedTickets: 'closed_tickets',
  averageFirstResponse: 'average_first_response',
  averageCloseTime: 'average_close_time',
  members: 'members_smart_count',
  policies: 'policies_smart_count',
  activeUsers: 'active_users',
  loggedInUsers: 'logged_in',
  contentCreators: 'content_creators',
  trainingRooms: 'course_smart_count',
  desktopUsers: 'desktop_users',
  desktopOnlyUsers: 'desktop_only_users',
  mobileUsers: 'mobile_users',
  mobileOnlyUsers: 'mobile_only_users',
};

/**
 * Built once because two types share it; the same goes for `cap`.
 */
const pen = iconInStyle('regular', faPen);
const cap = iconInStyle('regular', faGraduationCap);

/**
 * Desktop and mobile use one glyph each for two types, so only the style tells them apart: 'light'
 * for the users, 'dualTone' for the "only" variant.
 */
export const iconMap: Record<OverviewStatType, StyledIcon> = {
  posts: pen,
  lessonPosts: pen,
  lessons: faFileExcel,
  courses: cap,
  learners: faComment,
  comments: faComment,
  attachments: iconInStyle('regular', faPaperclip),
  openTickets: iconInStyle('regular', faTicketAlt),
  closedTickets: faCheckSquare,
  averageFirstResponse: iconInStyle('regular', faHeadset),
  averageCloseTime: faClock,
  members: faUser,
  policies: faFile,
  activeUsers: faUser,
  loggedInUsers: iconInStyle('regular', faSignIn),
  contentCreators: iconInStyle('regular', faFeather),
  trainingRooms: cap,
  desktopUsers: iconInStyle('light', faDesktop),
  desktopOnlyUsers: iconInStyle('dualTone', faDesktop),
  mobileUsers: iconInStyle('light', faMobileScreenButton),
  mobileOnlyUsers: iconInStyle('dualTone', faMobileScreenButton),
};
