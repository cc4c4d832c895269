/**
 * English texts for recovering a password, grouped by the steps of the process. The user picks
 * email or SMS, confirms the address or number on the account, types the code received and then
 * sets a new password; the help texts stand outside these steps. The email and sms branches mirror
 * each other, so a step can use the chosen channel as part of the key. An account that has no
 * password yet goes through the same choice with register_password_description in place of the
 * recovery wording.
 */
export const web = {
  password_recovery: {
    title: 'Recover password',
    forms: {
      recovery_channels: {
        recovery_password_description: 'Choose where to receive the code to recover your password.',
        register_password_description:
          "Your account doesn't have a password yet. Choose where to receive the code to create one.",
        email: {
          label: 'Send the code to the email',
          button: {
            label: 'Receive by email',
            accessibility_label: 'Receive the recovery code by email',
          },
        },
        sms: {
          label: 'Send the code to the mobile number',
          button: {
            label: 'Receive by SMS',
            accessibility_label: 'Receive the recovery code by SMS',
          },
        },
      },
      confirm_channel: {
        email: {
          description: "Confirm your account's email:",
          email_field: {
            label: 'Email:',
            placeholder: 'mary@example.com',
            accessibility_label: 'Enter the email',
            validation: {
              required: 'Enter your email.',
              invalid: 'Invalid email.',
              incorrect: "This email doesn't match your account.",
            },
          },
          action_link: {
            label: 'This is not my email',
            accessibility_label: 'This is not my email, recover another way',
          },
          button: {
            label: 'Next {{ time }}',
            accessibility_label: 'Send the code by email',
          },
        },
        sms: {
          description: "Confirm your account's mobile number:",
          sms_field: {
            label: 'Mobile number:',
            placeholder: '(99) 99999-9999',
            accessibility_label: 'Enter the mobile number',
            validation: {
              required: 'Enter your mobile number.',
              invalid: 'Invalid mobile number.',
              incorrect: "This mobile number doesn't match your account.",
              message_not_sent:
                'You sent a request not too long ago, please wait {{retryAfter}} seconds to try again.',
            },
          },
          action_link: {
            label: 'This is not my mobile number',
            accessibility_label: 'This is not my mobile number, recover another way',
          },
          button: {
            label: 'Next {{ time }}',
            accessibility_label: 'Send the code by SMS',
          },
        },
      },
      confirm_token: {
        email: {
          description: 'We send a security code to the email **{{ email }}**',
        },
        sms: {
          description: 'We send a security code to the cell phone **{{ sms }}**',
        },
        label: 'Type the code you received:',
        validation: {
          required: 'Type the 6 digits of the code.',
          invalid_code: 'Wrong code. Check it and try again.',
          expired_code: 'This code has expired. Ask for a new one.',
          unexpected_error: "We couldn't confirm the code. Please try again.",
        },
        button: {
          label: 'Resend code {{ time }}',
          accessibility_label: 'Resend recovery code after {{ time }} seconds',
        },
      },
      new_password: {
        description: 'Create a new password',
        new_password_field: {
          label: 'New password:',
          placeholder: 'Type the new password',
          accessibility_label: 'Enter the new password',
          validation: {
            no_white_space: "The password can't contain spaces.",
            required: 'Enter the new password.',
            required_rules: 'The password must have at least 8 characters.',
          },
          toggle_visibility: {
            show_accessibility_label: 'Show password',
            hide_accessibility_label: 'Hide password',
          },
        },
        confirm_password_field: {
          label: 'Confirm the new password:',
          placeholder: 'Type the new password again',
          accessibility_label: 'Confirm the new password',
          validation: {
            required: 'Confirm the new password.',
            does_not_match: "The passwords don't match.",
          },
          toggle_visibility: {
            show_accessibility_label: 'Show password',
            hide_accessibility_label: 'Hide password',
          },
        },
        button: {
          label: 'Save password',
          accessibility_label: 'Save the new password',
        },
      },
    },
    help_info: {
      having_problems: 'Having problems?',
      help_contacts_link: {
        label: 'Contact the store',
        accessibility_label: "See the store's contacts",
      },
    },
    help_contacts: {
      description: 'Need help? Talk to us through one of these channels:',
    },
  },
};
