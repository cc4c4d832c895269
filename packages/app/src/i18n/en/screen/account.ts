/**
 * Holds the texts for settings, password change, profile, notifications and the "more" screen, one
 * constant for each, which the screen index publishes under snake_case keys. The version line
 * takes two values: version 2.1 with build 40 reads "Version 2.1 (40)".
 */
export const config = {
  title: 'Settings',
  version: 'Version {{version}} ({{build}})',
  not_logged: 'YOU ARE NOT LOGGED IN',
  log_out_button: 'Log out',
  menu_options: {
    tutorial: 'How the app works',
    ecommerce_terms: 'Ecommerce terms',
    club_terms: 'Club terms',
    contact_us: 'Talk to us',
    work_us: 'Work with us',
    my_data: 'My data',
    my_addresses: 'My addresses',
    change_password: 'Change password',
    remove_data: 'Delete my data',
  },
};

export const changePassword = {
  title: 'My data',
  subtitle: 'Enter the current password and then enter the new password.',
  button_label: 'Redefine password',
  changed_password: 'Password changed successfully.',
};

/**
 * Deletion is worded as a request that the store answers later, so delete_success_msg confirms
 * that the request was made and not that the data is gone. invalid_delete_request covers a second
 * request while one is still pending.
 */
export const myProfile = {
  title: 'My data',
  title_web: 'Personal data',
  message: 'Touch the field, to edit the information.',
  success_save_msg: 'Data saved successfully',
  delete_account: 'Account deletion request',
  delete_account_msg:
    'When requesting the deletion of data, your registration may be deleted and you will no longer have access to it.',
  delete_success_title: 'Request made!',
  delete_success_msg:
    '{{store}} should respond to your data deletion request in the next few days. You will receive a confirmation email.',
  invalid_delete_request: 'This user already has a pending delete data request',
};

export const notifications = {
  title: 'Notifications',
  no_notifications_found: {
    title: 'No notifications found.',
    description: "But don't worry, we'll have news soon.",
  },
};

export const more = {
  title: 'More',
};
