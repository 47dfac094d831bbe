/**
 * Texts for creating a room in steps: choose a template, adjust its folders and their forms, then
 * set options such as automatic archiving, with messages for the waits in between.
 */
export const roomCreator = {
  auto_archive_options: 'Automatic archiving',
  continue_normal: 'Continue',
  creating_new_room: 'Creating the room…',
  loading_room_templates: 'Loading templates…',
  pl_and_d_options: 'What the room opens with',
  room_creator_folder_form_blurb:
    'Folders sort the room’s posts. Each has a form, which decides what a post in it contains.',
  select_a_room_template_to_get_started:
    'Choose a template to start from. You can change its folders and options in the next steps.',
};
