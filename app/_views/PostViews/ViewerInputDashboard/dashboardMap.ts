import { NOT_ANSWERED } from 'app/_components/Post/fieldTypes/ViewerInput/responses';
import type { PhraseId } from 'app/_translate';
import { ATTENDING } from 'app/vantor/hooks/posts/mutations/withAnswer';

export interface Management {
  title: PhraseId;
  placeholder?: PhraseId;
  addCheckIn?: boolean;
  /** The answer that a member returns to when their check-in is undone. */
  checkInReverseStatus?: string;
  addDisabledFilter?: boolean;
}

interface Preset {
  title: PhraseId;
  progress?: { progressText: PhraseId; completionResponseFilter: string | number };
  management?: Management;
  hideDownloadButton?: boolean;
  addNoResponseOption?: boolean;
  showReminders?: boolean;
  /** The answer whose members can be reminded. */
  renotifyOption: string | number;
}

export const defaultDashboard: Preset = {
  title: 'answers_panel',
  progress: { progressText: 'answers_completed', completionResponseFilter: 'completed' },
  management: { title: 'answers_members' },
  renotifyOption: NOT_ANSWERED,
};

/** By post type. */
export const dashboardMap: Partial<Record<string, Preset>> = {
  event: {
    title: 'answers_event_panel',
    management: {
      title: 'answers_attendees',
      placeholder: 'answers_find_attendee',
      addCheckIn: true,
      checkInReverseStatus: ATTENDING,
      addDisabledFilter: true,
    },
    addNoResponseOption: true,
    showReminders: true,
    renotifyOption: NOT_ANSWERED,
  },
  task: {
    title: 'answers_task_panel',
    progress: { progressText: 'answers_tasks_completed', completionResponseFilter: 'Completed' },
    management: { title: 'answers_assignees', placeholder: 'answers_find_assignee' },
    renotifyOption: 'Not Started',
  },
  policy: { title: 'answers_policy_panel', hideDownloadButton: true, renotifyOption: 0 },
  training: {
    title: 'answers_training_panel',
    progress: { progressText: 'answers_completed', completionResponseFilter: 1 },
    management: { title: 'answers_trainees', placeholder: 'answers_find_trainee' },
    hideDownloadButton: true,
    renotifyOption: 0,
  },
};
