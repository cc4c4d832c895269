/**
 * Holds the sign-in texts, grouped by form: username, password, choice of recovery method,
 * confirmation of the contact, security code and new password. In the recovery groups the email
 * and sms branches sit side by side, so the chosen channel can serve as the key. Double asterisks
 * mark bold text and show as plain characters unless the component that draws the string handles
 * them. Slots here have spaces inside the braces, but the name is still the bare word: with time
 * 00:30, the button reads "Resend code 00:30". The code messages keep a wrong code apart from an
 * expired one, since only the latter calls for a new code.
 */
export const auth = {
  login_biometric: 'Log in with biometrics',
  username_form: {
    login_message: '**Log in** or **register** to get the most out of the app.',
    login_message_redirecting: '**Log in** or **register** to continue.',
    username_label: 'CPF, CNPJ or email:',
    username_placeholder: 'Type your CPF, CNPJ or email',
    button_label: 'Continue',
    validation: {
      invalid_username: 'Enter a valid CPF, CNPJ or email.',
      invalid_CPF: 'Invalid CPF.',
      invalid_CNPJ: 'Invalid CNPJ.',
    },
    invalid_biometric: "We couldn't log you in with biometrics. Use your password.",
  },
  password_form: {
    username_found_prefix: 'We found a record for \n **{{ username }}** \n Enter password to continue.',
    forgot_password_button: 'Forgot my password',
    login_button: 'Log in',
  },
  password_recovery_method_form: {
    forgot_password: {
      title: 'How would you like to recover your password?',
    },
    register_password: {
      title: 'Create your password',
      subtitle: "Your account doesn't have a password yet. Choose where to receive the security code.",
    },
    email: {
      label: 'Send the code to the email',
      button_label: 'Receive by email',
    },
    sms: {
      label: 'Send the code to the mobile number',
      button_label: 'Receive by SMS',
    },
  },
  password_recovery_confirm_method_form: {
    email: {
      title: "Confirm your account's email:",
      label: 'Email:',
      placeholder: 'mary@example.com',
      action_link: 'This is not my email',
    },
    sms: {
      title: "Confirm your account's mobile number:",
      label: 'Mobile number:',
      placeholder: '(99) 99999-9999',
      action_link: 'This is not my mobile number',
    },
    validation: {
      email: {
        invalid: 'Invalid email.',
        required: 'Enter your email.',
        does_not_match: "This email doesn't match your account.",
      },
      sms: {
        invalid: 'Invalid mobile number.',
        required: 'Enter your mobile number.',
        does_not_match: "This mobile number doesn't match your account.",
      },
    },
    button_label: 'Continue',
  },
  confirm_token_form: {
    email: {
      title: 'We sent a security code to your email **{{ email }}**',
    },
    sms: {
      title: 'We sent a security code to your phone **{{ sms }}**',
    },
    subtitle: 'Type the code you received:',
    button_label: 'Resend code {{ time }}',
    validation: {
      required: 'Type the 6 digits of the code.',
      invalid_code: 'Wrong code. Check it and try again.',
      expired_code: 'This code has expired. Ask for a new one.',
      unexpected_error: "We couldn't confirm the code. Please try again.",
    },
  },
  new_password_form: {
    title: 'Create a new password',
    button_label: 'Save and log in',
  },
  store_contacts: {
    title: 'Need help?',
    button_back_to_password: 'Back to password',
    button_back_to_username: 'Back to login',
    button_back: 'Back',
  },
  common_form: {
    having_problems: 'Having problems?',
    contact_store: 'Contact the store',
  },
  update_sheet: {
    title: 'Complete your registration',
    description: 'Your registration is missing some details. Update it now to continue.',
    confirm: 'Update my details',
  },
};
