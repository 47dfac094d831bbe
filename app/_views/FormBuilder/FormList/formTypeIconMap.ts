import {
  faBug,
  faCalendar,
  faCalendarCheck,
  faComment,
  faFile,
  faFileLines,
  faGraduationCap,
  faPersonChalkboard,
  faSignsPost,
  faSquareCheck,
  faTicket,
  faUser,
  faVideo,
} from '@fortawesome/free-solid-svg-icons';
import type { StyledIcon } from 'lib/icons/iconStyle';

const formTypeIconMap = new Map<string, StyledIcon>([
  ['profile', faUser],
  ['discussion', faComment],
  ['task', faSquareCheck],
  ['help_desk', faTicket],
  ['video', faVideo],
  ['policy', faFileLines],
  ['training', faGraduationCap],
  ['event', faCalendarCheck],
  ['event_vo', faCalendar],
  ['pocket_listing', faSignsPost],
  ['bug', faBug],
  ['speaker', faPersonChalkboard],
]);

/** The icon of a form's type; a file for types that we don't know. */
export const getFormIcon = (type?: string | null) => formTypeIconMap.get(type ?? '') ?? faFile;
