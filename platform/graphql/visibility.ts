import {
  defaultFieldResolver,
  type GraphQLField,
  type GraphQLSchema,
  getNamedType,
  isNonNullType,
  isObjectType,
} from 'graphql';
import type { Context } from '../context';
import { notFound } from '../guards';
import { maySeeAttachment } from '../posts/attachmentAccess';
import type { Attachment } from '../store/attachments';
import { type ChatMessage, isInChat } from '../store/chat';
import { type Collection, maySeeCollection } from '../store/collections';
import { type Comment, isOpenTo } from '../store/comments';
import type { Folder } from '../store/folders';
import { mayKnowOfPost, maySeePost, type Post } from '../store/posts';
import { maySeeRoom, type Room } from '../store/rooms';

type Rule = (record: never, context: Context) => boolean;

/** Who may see a record, by GraphQL type. Types without a rule are visible to every member. */
const RULES: Record<string, Rule> = {
  Attachment: ({ id }: Attachment, { store, member }) => maySeeAttachment(store, id, member),
  ChatMessage: ({ roomId }: ChatMessage, { store, member }) => isInChat(store, roomId, member),
  Collection: (collection: Collection, { member }) => maySeeCollection(collection, member),
  Folder: ({ roomId }: Folder, { store, member }) => {
    const room = store.rooms.get(roomId);
    return !!room && maySeeRoom(room, member);
  },
  Post: (post: Post, { store, member }) => mayKnowOfPost(store, post, member),
  PostComment: (comment: Comment, { store, member }) => {
    const post = store.posts.get(comment.postId);
    return !!post && maySeePost(store, post, member) && isOpenTo(store, comment, member);
  },
  Room: (room: Room, { member }) => maySeeRoom(room, member),
};

/**
 * Types whose fields are not checked. A mutation returns the record that it was allowed to change,
 * even if the change ended the caller's access. Content is as visible as its post or comment.
 */
const UNCHECKED = new Set(['Mutation', 'PostContent', 'PostCommentContent']);

/**
 * Applies the rules to every field that returns such a type, at any depth. A hidden record is left
 * out of a list; on its own it is null, or "not found" if the field is non-null.
 */
export function enforceVisibility(schema: GraphQLSchema): void {
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || UNCHECKED.has(type.name)) continue;
    for (const field of Object.values(type.getFields())) {
      const rule = RULES[getNamedType(field.type).name];
      if (rule) guard(field, rule);
    }
  }
}

function guard(field: GraphQLField<unknown, Context>, rule: Rule): void {
  const resolve = field.resolve ?? defaultFieldResolver;
  field.resolve = (source, args, context, info) => {
    const isVisible = (record: unknown) => !record || rule(record as never, context);
    const check = (value: unknown) => {
      if (Array.isArray(value)) return value.filter(isVisible);
      if (isVisible(value)) return value;
      if (isNonNullType(field.type)) throw notFound(getNamedType(field.type).name);
      return null;
    };
    const result = resolve(source, args, context, info);
    return result instanceof Promise ? result.then(check) : check(result);
  };
}
