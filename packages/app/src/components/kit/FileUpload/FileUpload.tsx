/*
 * Attaches one document to a form field. A press on the dashed box runs the pick, which checks the
 * size, reads the content as base64 and writes name and content together into the form. The box
 * draws itself from the form's value, so the component keeps no copy of the file. While busy it
 * shows a spinner, then either the file's name with a delete button or the two prompt texts. The
 * pressable area is a sibling that fills the box behind these, so the styles at the end decide
 * which presses reach it.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { useController, type FieldValues } from 'react-hook-form';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { pickDocument } from '~/platform/pickDocument';
import { radius, space } from '~/theme/tokens';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Container } from '../Container/Container';
import { Field, type FormField } from '../Field/Field';
import { useSnackBar } from '../SnackBar/useSnackBar';
import { Spinner } from '../Spinner/Spinner';
import { Text, textOf } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

export type Attachment = { name: string; base64: string };

type FileUploadProps<Values extends FieldValues, Output = Values> = FormField<Values, Output> & {
  label: string;
  title: string;
  subtitle: string;
};

const types = ['application/pdf', 'image/*'];
/**
 * Compared with `document.size` before encoding: 26,214,400, and a document of exactly this size
 * passes. Base64 adds about a third, so the string in the form can reach some 35 million
 * characters.
 */
const largestSize = 25 * 1024 * 1024;
/**
 * Written on delete, so that the form's value keeps the shape of an attachment and doesn't become
 * undefined.
 */
const noAttachment: Attachment = { name: '', base64: '' };

/** A box for one document; the form holds its name and its content. */
export function FileUpload<Values extends FieldValues, Output = Values>({
  control,
  name,
  label,
  title,
  subtitle,
}: FileUploadProps<Values, Output>) {
  const { field } = useController({ control, name });
  const { showSnackbar } = useSnackBar();
  const id = useId();
  // A form without a default for this field has no value yet, hence the optional chaining. The
  // name alone decides between the chosen file and the prompts.
  const fileName = (field.value as Attachment | undefined)?.name;

  const [pick, isBusy] = useOneAtATime(async () => {
    try {
      const document = await pickDocument(types);
      if (!document) return;
      // Tested before the read, so that a document over the limit is not turned into a long string
      // in memory first.
      if (document.size > largestSize) {
        showSnackbar(textOf('screen.store_forms.form.attachment.validation.max'), 'danger');
        return;
      }
      // the server expects this beginning for every document, a PDF too
      const base64 = `data:image;base64,${await document.readBase64()}`;
      // Reached only after the read has succeeded: a pick without a document, one over the limit
      // or a failed one leaves the former attachment in the form.
      field.onChange({ name: document.name, base64 });
    } catch {
      // Failures of the picker and of the read both end here, so they show this message and don't
      // reject the press.
      showSnackbar(textOf('screen.store_forms.form.attachment.validation.extension'), 'danger');
    }
  });

  return (
    <Field
      id={id}
      label={textOf(label)}
      LabelProps={{ fontSize: 'md', fontWeight: '700' }}
      testID={name}
      ContainerProps={{ mb: 't8' }}
    >
      <Container borderWidth={1} borderRadius={radius.card} borderStyle="dashed" borderColor="gray.400">
        <Touchable
          id={id}
          testID={name}
          accessibilityLabel={`${textOf(label)} ${fileName || textOf(title)}`}
          busy={isBusy}
          hitSlop={0}
          onPress={pick}
          style={StyleSheet.absoluteFill}
        />
        {isBusy ? (
          <Spinner style={styles.busy} />
        ) : fileName ? (
          <Container alignItems="center" py="t2" style={styles.content}>
            <Container alignItems="center" width="100%" px="t2" style={styles.seen}>
              <Text raw fontSize="md" textAlign="center" mb="t1">
                {fileName}
              </Text>
              <Container width="60%" height={1} bg="gray.300" my="t2" />
            </Container>
            <Touchable
              accessibilityLabel="screen.store_forms.form.file_upload.delete_file"
              onPress={() => field.onChange(noAttachment)}
              style={styles.delete}
            >
              <AwesomeIcon icon="trash" size="md" color="danger.color" />
              <Text color="danger.color" ml="t1">
                screen.store_forms.form.file_upload.delete_file
              </Text>
            </Touchable>
          </Container>
        ) : (
          <Container py="t5/2" px="t2" style={styles.seen}>
            <Text textAlign="center">{title}</Text>
            <Text fontSize="xs" textAlign="center">
              {subtitle}
            </Text>
          </Container>
        )}
      </Container>
    </Field>
  );
}

const styles = StyleSheet.create({
  busy: { marginVertical: space.t4, pointerEvents: 'none' },
  // presses go through the texts to the button behind them
  content: { pointerEvents: 'box-none' },
  seen: { pointerEvents: 'none' },
  delete: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
