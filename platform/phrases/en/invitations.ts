/**
 * Texts for inviting people by e-mail: which role they get, where they are added, and what is said
 * when an address already belongs to a member or the invitations have gone out.
 */
export const invitations = {
  add_as_room_owner: 'Add as room owner',
  invite_account_role_info: 'The account role decides what a new member may administer.',
  invite_add_to: 'Add them to',
  invite_cont_four: 'Newcomers find a link to sign in with in their e-mails.',
  invite_email_error: 'This address already belongs to a member.',
  invite_four: 'Your invitations have been sent.',
  invite_room_owner_info:
    'Owners manage the members and the settings of the rooms that you choose below.',
  send_invites: 'Send invitations',
};
