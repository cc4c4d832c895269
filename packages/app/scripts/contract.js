// Writes src/client/contract.json. `npm run gql` runs it.
const { readFileSync, writeFileSync } = require('node:fs');
const {
  buildSchema,
  getNamedType,
  getNullableType,
  isListType,
  isNonNullType,
  isObjectType,
} = require('graphql');

const standIns = { Boolean: false, Float: 0, Int: 0, String: '' };

const fieldsOf = (record) => Object.values(record.getFields());
const isRequired = ({ type }) => isNonNullType(type);
const isId = ({ type }) => getNamedType(type).name === 'ID';

/** The types of the records in a field: none for a plain value, several for a union. */
function recordsIn({ type }) {
  const named = getNamedType(type);
  return isObjectType(named) ? [named] : (named.getTypes?.() ?? []);
}

/** Whether anything is promised in a record, or in those inside it. */
const holdsPromises = (record, outer = []) =>
  !outer.includes(record) &&
  fieldsOf(record).some(
    (field) =>
      (isRequired(field) && !isId(field)) ||
      recordsIn(field).some((inner) => holdsPromises(inner, [...outer, record])),
  );

function entryFor(field) {
  const { name } = getNamedType(field.type);
  const isList = isListType(getNullableType(field.type));
  const records = recordsIn(field);
  if (!records.length) {
    if (!isRequired(field) || isId(field)) return undefined;
    return isList ? [] : (standIns[name] ?? '!');
  }
  if (!isRequired(field)) return records.some((record) => holdsPromises(record)) ? name : undefined;
  if (isList) return `[${name}]`;
  return fieldsOf(records[0]).some((inner) => isRequired(inner) && isId(inner)) ? `${name}!` : `{${name}}`;
}

/**
 * Lists what the schema promises, by type and field. A text, a number, a switch or a list of such stands for itself: it
 * replaces a missing value. Other fields name the type of their records:
 * - "Cart": there may be none;
 * - "[OrderItem]": an empty list replaces a missing one;
 * - "{Channels}": a record of replacements replaces a missing one;
 * - "EcommerceProduct!": nothing can replace it, because it has an id. What holds it counts as missing, too.
 * The last holds for "!" as well, which is a value of a kind of its own. Ids are always sent, so they aren't listed.
 */
const contractOf = (schema) =>
  Object.fromEntries(
    Object.values(schema.getTypeMap())
      .filter((type) => isObjectType(type) && !type.name.startsWith('__') && holdsPromises(type))
      .map((type) => [
        type.name,
        Object.fromEntries(fieldsOf(type).map((field) => [field.name, entryFor(field)])),
      ]),
  );

module.exports = { contractOf };

if (require.main === module) {
  const schema = buildSchema(readFileSync(`${__dirname}/../../gateway/schema.graphql`, 'utf8'));
  const text = JSON.stringify(contractOf(schema), null, 2);
  writeFileSync(`${__dirname}/../src/client/contract.json`, `${text}\n`);
}
