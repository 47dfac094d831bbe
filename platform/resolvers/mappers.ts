/**
 * For codegen: the store record that resolvers return for a GraphQL type, and receive as its
 * parent. Types that aren't listed are returned in the shape that the schema gives them.
 */
export const mappers = {
  Attachment: '../store/attachments#Attachment',
  Badge: '../store/badges#Badge',
  ChatMessage: '../store/chat#ChatMessage',
  Collection: '../store/collections#Collection',
  CollectionConfig: '../store/collections#CollectionConfig',
  CollectionGroup: '../store/groups#Group',
  CollectionItem: '../store/collections#CollectionItem',
  CollectionUser: '../store/members#Member',
  Folder: '../store/folders#Folder',
  Form: '../store/forms#Form',
  FormField: '../store/forms#FormField',
  Group: '../store/groups#Group',
  Newsletter: '../store/newsletters#Newsletter',
  Notification: '../store/inbox#InboxEntry',
  OrgChart: '../store/members#Member',
  Plugin: '../store/plugins#Plugin',
  Post: '../store/posts#Post',
  PostComment: '../store/comments#Comment',
  PostCommentContent: '../store/comments#Comment',
  PostContent: '../store/posts#Post',
  PostSignal: '../store/posts#Post',
  Room: '../store/rooms#Room',
  RoomTemplateFolder: '../store/rooms#RoomTemplateFolder',
  SavedSearch: '../store/savedSearches#SavedSearch',
  User: '../store/members#Member',
  UserBadge: '../store/members#UserBadge',
};
