/** Choosing, cropping and designing images, icons and colours. */
export const imagePickers = {
  add_image: 'Add image',
  crop_image: 'Crop image',
  drag_files: 'Drag files here',
  from_url: 'From URL',
  glyphset_icon_picker_more_message: 'Search by name to find many more icons.',
  image_crop_size_warning: 'The selection is smaller than the target size.',
  image_too_small: 'This image is too small.',
  recommended: 'recommended',
  reset_image_tool_tip: 'Show the default %{type} again',
  revert_to_original: 'Revert to original',
  select_different_image: 'Select a different image',
  upload: 'Upload',
  upload_file: 'Upload file',
  use_it: 'Use it',
};
