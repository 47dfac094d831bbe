import { type PhraseId, Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';
import type { RoomSectionContext } from '../roomState';
import { PostAlphaSortSelect } from './PostAlphaSortSelect';
import type { RoomFlag } from './roomOptions';
import { SettingCheckbox } from './SettingCheckbox';

type Flags = [RoomFlag, PhraseId][];

const adminFlags: Flags = [
  ['doNotHideFromHomefeed', 'loop_option_home_feed_changable'],
  ['doNotAllowLeaving', 'loop_members_unleavable'],
  ['allowRoomOwnersToFeaturePosts', 'allow_room_owners_feature_posts'],
];

const ownerFlags: Flags = [
  ['subscribeAllMembers', 'loop_option_auto_sub_all'],
  ['hidePostsFromHomefeed', 'loop_option_default_hide_from_home_feed'],
  ['onlyOwnersPost', 'loop_option_only_owners_create'],
  ['prohibitComments', 'loop_option_prohibit_comments'],
  ['requestRoom', 'loop_option_request_loop'],
  ['wiki', 'loop_option_wiki_room'],
];

interface OptionGroupsProps {
  context: RoomSectionContext & { isAdminOptionsVisible: boolean };
}

/** The room's on/off options and its sort order. The first group is for administrators only. */
export function OptionGroups({ context }: OptionGroupsProps) {
  const checkboxes = (flags: Flags) =>
    flags.map(([name, id]) => (
      <SettingCheckbox key={name} name={name} label={<Translate id={id} />} context={context} />
    ));
  return (
    <>
      {context.isAdminOptionsVisible && (
        <SettingsGroup labelId="admin_options">{checkboxes(adminFlags)}</SettingsGroup>
      )}
      <SettingsGroup labelId="loop_options">
        {checkboxes(ownerFlags)}
        <PostAlphaSortSelect context={context} />
      </SettingsGroup>
    </>
  );
}

/** Settings under a heading. */
export const SettingsGroup = ({
  labelId,
  children,
}: {
  labelId: PhraseId;
  children: ReactNode;
}) => (
  <Group>
    <Heading>
      <Translate id={labelId} />
    </Heading>
    {children}
  </Group>
);

const Group = styled.div`
  & + & {
    margin-top: 1rem;
  }
`;

const Heading = styled(T6.withComponent('h3'))`
  margin: 0 0 0.5rem;
  font-weight: 700;
`;
