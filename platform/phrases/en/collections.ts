/** A collection's page, and the administrators' list of collections. */
export const collections = {
  collection_custom_settings: 'Name and icon',
  collection_items: 'Rooms and links',
  collection_name: 'Collection name',
  collection_route: 'Address',
  collection_show_to_all: 'Show to all members',
  delete: 'Delete',
  delete_collection_confirmation: 'Delete %{collection}? Its rooms and links are not deleted.',
  filter_collections: 'Find a collection',
  global_hide_folders: 'Hide the folders of all rooms',
  hide_folders: 'Hide folders',
  new_collection: 'New collection',
  security_settings: 'Security settings',
  show_security_settings: 'Show security settings',
};
