/*
 * Builds the validation schema for a message to the retailer. The base rules apply to what a
 * sender types; for each message they are adapted to whether a file is needed and which sender
 * fields are known already. The errors are text keys, not translated texts.
 */
import * as v from 'valibot';
import { textsIn } from '~/i18n/textsIn';
import { masks } from '~/utils/masks';
import { Validate } from '~/utils/validate';

const texts = textsIn('screen.store_forms.form');

const attachment = v.object({ name: v.string(), base64: v.string() });

/**
 * The order within a pipe matters, since the first issue is the one a reader of the errors meets:
 * an empty name reports `required` before the pattern gets its turn. The document number may stay
 * empty.
 */
const rules = v.object({
  name: v.pipe(
    v.string(),
    v.maxLength(100, texts('name.validation.max')),
    v.nonEmpty(texts('name.validation.required')),
    v.regex(masks.nameRegex, texts('name.validation.regex')),
  ),
  documentNo: v.pipe(
    v.string(),
    v.check((text) => !text || Validate.cpfOrCnpj(text), texts('document_no.validation.error')),
  ),
  email: v.pipe(
    v.string(),
    v.maxLength(100, texts('email.validation.max')),
    v.regex(masks.emailRegex, texts('email.validation.error')),
  ),
  subject: v.pipe(
    v.string(),
    v.maxLength(100, texts('subject.validation.max')),
    v.nonEmpty(texts('subject.validation.required')),
  ),
  message: v.pipe(
    v.string(),
    v.nonEmpty(texts('message.validation.required')),
    v.maxLength(5000, texts('message.validation.max')),
  ),
  file: attachment,
});

export type Message = v.InferOutput<typeof rules>;
/** What the retailer may know about the sender already. */
type Sender = Pick<Message, 'name' | 'documentNo' | 'email'>;

interface MessageKind {
  needsFile: boolean;
  /**
   * What the retailer knows already. It isn't checked: a stored name such as "Padaria 7 & Cia." may break the rules.
   */
  known: Partial<Sender>;
}

/**
 * An empty known value counts as unknown and keeps the full rule. A required file needs both its
 * name and its content.
 */
export function messageSchema({ needsFile, known }: MessageKind) {
  const { name, documentNo, email } = rules.entries;
  return v.object({
    ...rules.entries,
    name: known.name ? v.string() : name,
    documentNo: known.documentNo ? v.string() : documentNo,
    email: known.email ? v.string() : email,
    file: needsFile
      ? v.pipe(
          attachment,
          v.check((file) => Boolean(file.name && file.base64)),
        )
      : attachment,
  });
}
