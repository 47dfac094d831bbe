import { NO_RESPONSE_OPTION } from 'app/_components/Post/fieldTypes/ViewerInput/responses';
import { ATTENDING } from 'app/vantor/hooks/posts/mutations/withAnswer';

export interface Management {
  title: string;
  placeholder?: string;
  addCheckIn?: boolean;
  /** The answer that a member returns to when their check-in is undone. */
  checkInReverseStatus?: string;
  addDisabledFilter?: boolean;
}

interface Preset {
  title: string;
  progress?: { progressTextSuffix: string; completionResponseFilter: string | number };
  management?: Management;
  hideDownloadButton?: boolean;
  addNoResponseOption?: boolean;
  showReminders?: boolean;
  /** The answer whose members can be reminded. */
  renotifyOption: string | number;
}

export const defaultDashboard: Preset = {
  title: 'Admin Panel',
  progress: { progressTextSuffix: 'completed', completionResponseFilter: 'completed' },
  management: { title: 'Manage Users' },
  renotifyOption: NO_RESPONSE_OPTION.value,
};

/** By post type. */
export const dashboardMap: Partial<Record<string, Preset>> = {
  event: {
    title: 'Admin Event Panel',
    management: {
      title: 'Manage attendees',
      placeholder: 'Find an attendee',
      addCheckIn: true,
      checkInReverseStatus: ATTENDING,
      addDisabledFilter: true,
    },
    addNoResponseOption: true,
    showReminders: true,
    renotifyOption: NO_RESPONSE_OPTION.value,
  },
  task: {
    title: 'Completion Tracking',
    progress: { progressTextSuffix: 'Tasks completed', completionResponseFilter: 'Completed' },
    management: { title: 'Manage Assignees', placeholder: 'Find an assignee' },
    renotifyOption: 'Not Started',
  },
  policy: { title: 'Policy Admin Panel', hideDownloadButton: true, renotifyOption: 0 },
  training: {
    title: 'Training Admin Panel',
    progress: { progressTextSuffix: 'completed', completionResponseFilter: 1 },
    management: { title: 'Manage Trainees', placeholder: 'Find trainee' },
    hideDownloadButton: true,
    renotifyOption: 0,
  },
};
