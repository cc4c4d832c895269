/**
 * English texts for the browser login and registration forms, assembled from small constants into
 * the one exported object, web. The three registration steps are placed inside login, and login
 * inside web.forms.auth. The constants are read while the module loads, so each must be declared
 * above the object that uses it, or loading fails with a reference error.
 */
const showOrHide = { show_accessibility_label: 'Show password', hide_accessibility_label: 'Hide password' };

/**
 * The document typed first decides the branch: a CNPJ leads to the company fields, a CPF to the
 * personal ones. An asterisk in a label goes with a required message in that field's validation,
 * so the two should change together; state registration and contact phone have neither. The
 * placeholders show the expected length: 11 digits for a CPF, 14 for a CNPJ and 11 for a mobile
 * number with area code. years is filled in by the caller, so 18 gives "Minimum 18 years".
 */
const step1 = {
  title: 'My data',
  cpf_or_cnpj: {
    title: 'CPF or CNPJ',
    description: 'We need to know if you are a person or a company.',
    document_field: {
      label: 'CPF/CNPJ:',
      placeholder: 'CPF or CNPJ',
      accessibility_label: 'Enter the CPF or CNPJ',
      validation: { invalid: 'Invalid document.', already_in_use: 'This document is already in use.' },
    },
    button: { label: 'Next', accessibility_label: 'Confirm document' },
  },
  cnpj: {
    cnpj_field: {
      label: 'CNPJ*:',
      placeholder: '00.000.000/0001-00',
      accessibility_label: 'Enter the CNPJ',
      validation: {
        required: 'Enter the CNPJ.',
        invalid: 'Invalid CNPJ.',
        already_in_use: 'This CNPJ is already in use.',
      },
    },
    state_registration_field: {
      label: 'State registration:',
      placeholder: 'Enter your state registration',
      accessibility_label: 'Enter the state registration',
    },
    social_reason_field: {
      label: 'Company name*:',
      placeholder: 'Trade name',
      accessibility_label: 'Enter the company name',
      validation: { required: 'Enter the company name.', invalid: 'Invalid company name.' },
    },
    email_field: {
      label: 'E-mail*:',
      placeholder: 'mary@example.com',
      accessibility_label: 'Enter the e-mail',
      validation: {
        required: 'Enter the e-mail.',
        invalid: 'Invalid e-mail.',
        already_in_use: 'This e-mail is already in use.',
      },
    },
    telephone_field: {
      label: 'Contact phone:',
      placeholder: '(99) 9 9999-9999',
      accessibility_label: 'Enter the phone number',
      validation: { invalid: 'Invalid phone number.' },
    },
    cell_field: {
      label: 'Mobile*:',
      placeholder: '(99) 9 9999-9999',
      accessibility_label: 'Enter the mobile number',
      validation: { required: 'Enter the mobile number.', invalid: 'Invalid mobile number.' },
    },
    button: { label: 'Next', accessibility_label: 'Confirm company data' },
  },
  cpf: {
    cpf_field: {
      label: 'CPF*:',
      placeholder: '000.000.000-00',
      accessibility_label: 'Enter the CPF',
      validation: {
        required: 'Enter the CPF.',
        invalid: 'Invalid CPF.',
        already_in_use: 'This CPF is already in use.',
      },
    },
    complete_name_field: {
      label: 'Full name*:',
      placeholder: 'Your name',
      accessibility_label: 'Enter the full name',
      validation: {
        required: 'Enter the full name.',
        invalid: 'The full name must have at least two words.',
        complete_name_no_numbers: 'The full name must not contain numbers.',
      },
    },
    birth_date_field: {
      label: 'Date of birth*:',
      placeholder: 'day/month/year',
      accessibility_label: 'Enter the date of birth',
      validation: {
        required: 'Enter the date of birth.',
        invalid: 'Invalid date.',
        min: 'Minimum {{ years }} years',
        not_allowed: 'Date not allowed.',
      },
    },
    gender_field: {
      label: 'Gender*:',
      accessibility_label: 'Enter the gender',
      validation: { required: 'Enter the gender.' },
    },
    email_field: {
      label: 'E-mail*:',
      placeholder: 'mary@example.com',
      accessibility_label: 'Enter the e-mail',
      validation: {
        required: 'Enter the e-mail.',
        invalid: 'Invalid e-mail.',
        already_in_use: 'This e-mail is already in use.',
      },
    },
    phone_number_field: {
      label: 'Mobile (WhatsApp)*:',
      placeholder: '(99) 9 9999-9999',
      accessibility_label: 'Enter the mobile number',
      validation: { required: 'Enter the mobile number.', invalid: 'Invalid mobile number.' },
    },
    button: { label: 'Next', accessibility_label: 'Confirm personal data' },
  },
  already_registration: {
    label: 'Already registered?',
    link: 'Access your account',
    accessibility_label: 'Access your account',
  },
};

/**
 * The postal code has two failures: invalid for a code that is malformed, not_found for one that
 * yields no address. The same asterisk rule holds here, which leaves complement as the one
 * optional field. The house number is limited in characters, not in value: max 10 gives "Maximum
 * 10 characters." The map confirmation has a button text of its own, apart from the one that
 * confirms the typed address.
 */
const step2 = {
  title: 'Address',
  postal_code_field: {
    label: 'Postal code*:',
    placeholder: '00000-000',
    accessibility_label: 'Enter the postal code',
    validation: {
      required: 'Enter the postal code.',
      invalid: 'Invalid postal code.',
      not_found: 'Postal code not found.',
    },
  },
  city_field: {
    label: 'City*:',
    placeholder: 'Your city',
    accessibility_label: 'Enter the city',
    validation: { required: 'Enter the city.' },
  },
  state_field: {
    label: 'State*:',
    placeholder: 'Your state',
    accessibility_label: 'Enter the state',
    validation: { required: 'Enter the state.' },
  },
  neighborhood_field: {
    label: 'Neighborhood*:',
    placeholder: 'Enter your neighborhood',
    accessibility_label: 'Enter the neighborhood',
    validation: { required: 'Enter the neighborhood.' },
  },
  street_field: {
    label: 'Street/Avenue*:',
    placeholder: 'Street or avenue',
    accessibility_label: 'Enter the street or avenue',
    validation: { required: 'Enter the street or avenue.' },
  },
  number_field: {
    label: 'No.*:',
    placeholder: '123',
    accessibility_label: 'Enter the number',
    validation: { required: 'Enter the number.', max: 'Maximum {{ max }} characters. ' },
  },
  complement_field: {
    label: 'Complement:',
    placeholder: 'E.g. Dead-end street',
    accessibility_label: 'Enter the complement',
  },
  type_field: {
    label: 'Mark this address as*:',
    home_type: { label: 'Home', accessibility_label: 'Mark as home' },
    work_type: { label: 'Work', accessibility_label: 'Mark as work' },
    other_type: { label: 'Other', accessibility_label: 'Mark as other' },
    validation: { required: 'Choose the type of address.' },
  },
  button: { label: 'Next', accessibility_label: 'Confirm address' },
  confirm_address_map: {
    button: { label: 'Confirm location', accessibility_label: 'Confirm your location on the map' },
  },
};

/**
 * rules packs two requirements into one string with a semicolon between them. Splitting on it
 * gives "Contain at least 8 characters" and "Contain a number, a letter and a special character.",
 * so a semicolon inside a requirement would break it in two. required_rules does not say which
 * requirement failed, so the user depends on this list to find out. The terms box has separate
 * headings for the online store and the club, but a single acceptance covers both.
 */
const step3 = {
  title: 'Password',
  rules: 'Contain at least 8 characters;Contain a number, a letter and a special character.',
  password_field: {
    label: 'Password*:',
    placeholder: 'Enter your password',
    accessibility_label: 'Enter the password',
    validation: {
      no_white_space: 'It is not possible to add blanks.',
      required: 'Enter the new password.',
      required_rules: 'Password must meet minimum requirements.',
    },
    toggle_visibility: showOrHide,
  },
  confirm_password_field: {
    label: 'Confirm password*:',
    placeholder: 'Confirm your password',
    accessibility_label: 'Enter the password',
    validation: { required: 'Confirm the password.', does_not_match: "Passwords don't match." },
    toggle_visibility: showOrHide,
  },
  loyalty_terms: {
    title: 'Terms and conditions',
    terms_box: { ecommerce_title: 'Online store terms:', club_title: 'Club terms:' },
  },
  accept_terms_field: {
    label: 'I have read and accept the terms.',
    accessibility_label: 'Accept the terms',
    validation: { required: 'Accept the terms to continue.' },
  },
  button: { label: 'Create account', accessibility_label: 'Create account' },
};

/**
 * Login takes two screens: a username, which may be an e-mail, a CPF or a CNPJ, and then the
 * password. The username step therefore has only a general invalid message, while the password
 * step tells an empty field from a wrong password. step1, step2 and step3 enter register by
 * shorthand, so their constant names are also the keys; renaming a constant changes the path used
 * to look up its texts.
 */
const login = {
  update_user_message: 'Please update your details so that you can use all our features.',
  username: {
    title: 'Log in or sign up',
    username_field: {
      label: 'Enter your username:',
      placeholder: 'e-mail, CPF or CNPJ',
      accessibility_label: 'Enter your username',
      validation: { invalid_username: 'Invalid username.' },
    },
    button: { label: 'Next', accessibility_label: 'Confirm username' },
  },
  password: {
    title: 'Enter your password',
    password_field: {
      label: 'Password:',
      placeholder: 'Enter your password',
      accessibility_label: 'Enter your password',
      validation: { required: 'Enter the password.', invalid: 'Incorrect password.' },
      toggle_visibility: showOrHide,
    },
    forgot_password: { label: 'I forgot my password' },
    button: { label: 'Log in', accessibility_label: 'Confirm your password' },
  },
  // never shown: only browsers have the registration forms, and they only load the Portuguese texts
  register: {
    title: 'Create your account',
    create_user_message: 'Welcome, {{ name }}',
    leave: 'Do you want to leave this page? What you typed will be lost.',
    step1,
    step2,
    step3,
  },
};

/**
 * The nesting is the lookup path: web.forms.auth.login.register.step1.title leads to "My data".
 * The password recovery texts are also exported under the name web from screen/web.ts, so a module
 * that needs both must rename or merge them; re-exporting both by wildcard would clash.
 */
export const web = {
  modal: { back_button: { accessibility_label: 'Back' } },
  missing_page: {
    title: 'We couldn’t find this page',
    subtitle: 'Check the address, or go back to the shop’s start.',
    home: 'Go to the start',
  },
  forms: { auth: { back_button: { accessibility_label: 'Back' }, login } },
};
