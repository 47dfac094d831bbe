export interface Newsletter {
  id: number;
  settings: {
    /** Formatted as "hh:mm A". */
    time: string;
    timeZone: string;
    /** "MO" to "SU". */
    dayOfWeek: string;
    frequency: string;
    includeAttachments?: boolean;
  };
  htmlBodyDesignTemplate: unknown;
  subjectText: string;
  status: 'active' | 'deleted';
  roomIds: number[];
}
