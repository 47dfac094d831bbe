import { type LessonEntry, Lessons } from 'app/_components/SharedDashboardComponents/Lessons';
import { Translate } from 'app/_translate';
import { useCallback } from 'react';

/** The footer of a progress row that folds out these lessons. */
export function useLessonsFooter(lessons: readonly LessonEntry[] | null | undefined) {
  return {
    showLabel: <Translate id="show_lessons" />,
    hideLabel: <Translate id="hide_lessons" />,
    Component: useCallback(() => <Lessons lessons={lessons} />, [lessons]),
  };
}
