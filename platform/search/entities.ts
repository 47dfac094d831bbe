import type { SearchEntityType } from '../generated/resolvers';
import { plainText } from '../plainText';
import type { Badge } from '../store/badges';
import type { DataSet, DataSetRow } from '../store/dataSets';
import type { FormFieldTemplate } from '../store/forms';
import type { Group } from '../store/groups';
import { type Member, shownTo } from '../store/members';
import type { Post } from '../store/posts';
import type { Room } from '../store/rooms';

/** A picker item of any kind: member, group, room and so on. */
export interface Entity {
  /** Unique across all kinds. */
  id: string;
  type: SearchEntityType;
  label: string;
  typeSpecificProps: Record<string, unknown>;
}

/** Includes an email address only if the viewer may see it. */
export function memberEntity(member: Member, viewer: Member): Entity {
  const { id, displayName, avatarSrc, alias, username } = member;
  const emails = shownTo(viewer, member, member.emails);
  const email = (emails.find(({ primary }) => primary) ?? emails[0])?.address ?? null;
  return {
    id: `user-${id}`,
    type: 'user',
    label: displayName,
    typeSpecificProps: { id, displayName, avatarSrc, alias, username, email },
  };
}

export const groupEntity = ({ id, name }: Group): Entity => ({
  id: `group-${id}`,
  type: 'group',
  label: name,
  typeSpecificProps: { id, name },
});

export const roomEntity = ({ id, name, iconUrl, svgIcon }: Room): Entity => ({
  id: `room-${id}`,
  type: 'room',
  label: name,
  typeSpecificProps: { id, name, iconUrl, svgIcon },
});

export const badgeEntity = (badge: Badge): Entity => ({
  id: `badge-${badge.id}`,
  type: 'badge',
  label: badge.name,
  typeSpecificProps: { ...badge },
});

export const dataEntity = ({ id, name, value }: DataSetRow): Entity => ({
  id: `data-${value}-${name}`,
  type: 'data',
  label: name,
  typeSpecificProps: { id: `data-${id}`, name, value },
});

export const hashtagEntity = (tag: string): Entity => ({
  id: `hashtag-${tag}`,
  type: 'hashtag',
  label: tag,
  typeSpecificProps: {},
});

export const altPostIdEntity = (altPostId: string): Entity => ({
  id: `altpostid-${altPostId}`,
  type: 'altPostId',
  label: altPostId,
  typeSpecificProps: { altPostId },
});

export const postEntity = ({ id, title }: Post): Entity => ({
  id: `post-${id}`,
  type: 'post',
  label: plainText(title),
  typeSpecificProps: { id, title },
});

export const dataSetEntity = ({ id, name }: DataSet): Entity => ({
  id: `dataSetName-${id}`,
  type: 'dataSetName',
  label: name,
  typeSpecificProps: { id },
});

export function fieldTemplateEntity(template: FormFieldTemplate): Entity {
  const { templateName, templateDescription: _, ...field } = template;
  return {
    id: `formFieldTemplate-${field.id}`,
    type: 'formFieldTemplate',
    label: templateName,
    typeSpecificProps: field,
  };
}
