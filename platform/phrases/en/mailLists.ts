/** The member table, the blocked senders and the suppressed addresses. */
export const mailLists = {
  blacklist_add_button: 'Block',
  blacklist_input_placeholder: 'name@example.com or @example.com',
  email_suppression_explanation:
    'Mails to these addresses came back, so notifications are no longer sent there. Read more',
  email_suppression_list_empty: 'There are no emails on the suppression list for this application',
  filter_members: 'Find a member',
  reactivate: 'Reactivate',
  total_users: '%{smart_count} member in total |||| %{smart_count} members in total',
  users_found: '%{smart_count} member found |||| %{smart_count} members found',
};
