/**
 * Texts for training progress, by course, lesson and learner. In the progress texts the last
 * percent sign is literal and follows the placeholder, so 3, 4 and 75 give "3 of 4 courses
 * completed (75%)". Two ids share the wording about lessons; rewording one leaves the other as it
 * was.
 */
export const training = {
  add_filter: 'Add a filter',
  complete: 'Complete',
  complete_courses_desc: '%{complete} of %{total} courses completed (%{percent}%)',
  // Counts learners in some rows and lessons in others.
  complete_learners_desc: '%{complete} of %{total} completed (%{percent}%)',
  complete_learners_lessons_desc: '%{complete} of %{total} lessons completed (%{percent}%)',
  complete_lessons_desc: '%{complete} of %{total} lessons completed (%{percent}%)',
  courses: 'Courses',
  find_learners_in_this_list: 'Find learners in this list',
  hide_courses: 'Hide courses',
  hide_lessons: 'Hide lessons',
  individual_progress: 'Individual progress',
  learners: 'Learners',
  my_training: 'My training',
  profile_field: 'Profile field',
  show_courses: 'Show courses',
  show_lessons: 'Show lessons',
};
