/**
 * Holds the texts of the contact and résumé forms and of the screen that shows an external site.
 * The contact and work groups differ in their headings and introduction, while both rely on the
 * one form group for fields, so editing a field text changes it for both. Most fields share the
 * keys label, placeholder, accessibility and validation, but the rules under validation vary:
 * document_no has no required message, for example. Limits are written into the strings and have
 * no slots, so a changed limit must be changed here as well. The 18 characters for document_no fit
 * a CNPJ with its punctuation.
 */
export const storeForms = {
  contact: {
    header_title: 'Contact Us',
    text: 'Use the form to send us a message or contact us through one of our channels below',
    form_title: 'Send your message',
  },
  work: {
    header_title: 'Work with us',
    text: 'Use the form to send us your resume or contact us through one of our channels below',
    form_title: 'Send your resume',
  },
  form: {
    name: {
      label: 'Name',
      placeholder: 'Write your name',
      accessibility: 'Enter your name',
      validation: {
        max: 'Maximum 100 characters',
        regex: 'Type your name correctly',
        required: 'Enter your name',
      },
    },
    document_no: {
      label: 'CPF/CNPJ',
      placeholder: 'Write your CPF or CNPJ',
      accessibility: 'Enter your CPF or CNPJ',
      validation: {
        error: 'Enter a valid CPF or CNPJ',
        max: 'Maximum 18 characters',
      },
    },
    email: {
      label: 'Email',
      placeholder: 'Write your email',
      accessibility: 'Enter your email',
      validation: {
        required: 'Enter your email',
        error: 'Please enter a valid email',
        max: 'Maximum 100 characters',
      },
    },
    subject: {
      label: 'Subject',
      placeholder: 'Write the reason',
      accessibility: 'Enter the subject',
      validation: {
        required: 'Type the subject',
        max: 'Maximum 100 characters',
      },
    },
    message: {
      label: 'Message',
      placeholder: 'Write the note',
      accessibility: 'Write your message',
      validation: {
        required: 'Type your message',
        max: 'Maximum 5000 characters',
      },
    },
    attachment: {
      label: 'Attachment:',
      placeholder: 'Select a file',
      accessibility: 'Select a file to attach',
      validation: {
        max: 'Maximum file size 25MB',
        error: "We couldn't attach the file. Please try again.",
        extension: 'Invalid file type. Only PNG, JPEG, JPG and PDF files are allowed.',
      },
    },
    file_upload: {
      label: 'Attachment',
      title: 'Select a file or drag and drop here',
      title_web: 'Select a file or drag and drop here',
      subtitle: 'Upload .pdf, .png, .jpg or .jpeg files | Max. size: 25 MB.',
      delete_file: 'Delete attachment',
    },
    submit: {
      label: 'Send',
      accessibility: 'Send message',
    },
    success_message: 'Message sent successfully!',
    error_message: 'There was an error sending the message, please try again later.',
    unknown_message:
      'There was no answer: the message may have arrived. If you send it again, it may go twice.',
  },
  whatsapp_message: 'Hello! I found you in the app and would like to talk to you.',
};

/**
 * Leaving the external site has its own confirmation texts, which say that the user goes back to
 * the home screen. The location texts are kept apart for Android, where the app can explain why it
 * wants the permission as it asks for it.
 */
export const externalSite = {
  exit_button: 'EXIT',
  exit_confirmation_sheet: {
    title: 'Exit',
    text: 'Confirm to return to home screen',
    confirm_button: 'Confirm',
    cancel_button: 'Cancel',
  },
  android_fine_location_permission: {
    title: 'Grant access to your location',
    message: 'We would like to use your current location',
    button_positive: 'Ok',
  },
};
