import { faCalendar, faChartBar, faCheckSquare } from '@fortawesome/free-regular-svg-icons';
import {
  faChalkboardUser,
  faChartPie,
  faDatabase,
  faGraduationCap,
  faHouse,
  faInfoCircle,
  faLanguage,
  faScroll,
  faTachometerAltFast,
  faTicketAlt,
  faUsers,
} from '@fortawesome/free-solid-svg-icons';
import { iconInStyle, type StyledIcon } from 'lib/icons/iconStyle';
import type { DashboardHeaderType } from './DashboardPageType';

/** A collection has no entry: it brings its own icon. */
export const typeIconMap: Partial<Record<DashboardHeaderType, StyledIcon>> = {
  details: iconInStyle('regular', faInfoCircle),
  analytics: iconInStyle('regular', faTachometerAltFast),
  events: faCalendar,
  helpdesk: iconInStyle('regular', faTicketAlt),
  policy: iconInStyle('regular', faScroll),
  tasks: faCheckSquare,
  training: iconInStyle('regular', faGraduationCap),
  appAnalytics: iconInStyle('regular', faChartPie),
  trainingDashboard: faChartBar,
  miniAppManagement: iconInStyle('regular', faDatabase),
  groupManagement: iconInStyle('regular', faUsers),
  roomToGroup: iconInStyle('dualTone', faChalkboardUser),
  languages: iconInStyle('regular', faLanguage),
  homefeed: iconInStyle('regular', faHouse),
};
