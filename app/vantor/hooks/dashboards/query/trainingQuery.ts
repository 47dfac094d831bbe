export const TrainingStatusType = {
  all: 'all',
  incomplete: 'incomplete',
  complete: 'complete',
} as const;
export type TrainingStatusType = keyof typeof TrainingStatusType;

export interface CourseFilter {
  query: string;
  completeness: TrainingStatusType;
}

export interface LearnerFilter extends CourseFilter {
  /** Search texts by profile field name. */
  fieldFilters: Record<string, string>;
}

/** Other members change the figures at any time, and lists overwrite each other's counts. */
export const ALWAYS_FRESH = {
  fetchPolicy: 'network-only',
  notifyOnNetworkStatusChange: true,
} as const;
