/*
 * Checks the GraphQL documents and the public names of this folder against the gateway's schema.
 * Documents are collected from the index and from other source files that call graphql. One test
 * validates them, one compares the enumerations, and one derives the expected export names from
 * each document's operation name, with the lists below holding the exceptions.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  isEnumType,
  specifiedRules,
  validate,
  type DocumentNode,
  type FragmentDefinitionNode,
  type OperationDefinitionNode,
} from 'graphql';
import { schemaWithOtherNames } from '../../../gateway/src/schema';
import { schema } from '~/testing/schema';
import * as api from '.';

// Jest hoists this above the imports, so loading me.ts doesn't create the real client. Nothing
// here calls writeMeCache; only its name is checked.
jest.mock('~/client/client', () => ({}));

/**
 * Object() wraps null and primitives, so reading kind from any export gives undefined instead of
 * throwing.
 */
const documentsIn = (exported: object) =>
  Object.entries(exported).filter(
    (entry): entry is [string, DocumentNode] => Object(entry[1]).kind === 'Document',
  );
const documents = documentsIn(api);

/** Some screens have a document of their own. */
const source = join(__dirname, '..');
/**
 * The search goes by source text: a space, then graphql and an opening bracket. Matching files are
 * then loaded, and just their exported documents are found.
 */
const others = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter((file) => !file.startsWith('graphql') && /\.tsx?$/.test(file))
  .filter((file) => / graphql\(/.test(readFileSync(join(source, file), 'utf8')))
  .flatMap((file) => documentsIn(require(join(source, file))));

const words = (text: string) => text.trim().split(/\s+/);
/**
 * Queries without a useQuery hook. They are repeated in the next list, because namesOf looks at
 * each list separately.
 */
const withoutHooks = words('StoresSlugs Tenants');
/**
 * Queries without a lazy hook. A lazy hook added for one of them requires removing its name here.
 */
const withoutLazyHook = words(`
  StoresSlugs Tenants CurrentFlyer Tutorial Configuration CheckUpdate BasicConfigs CartDeliveryTypes
  ProductDetails SimilarProducts ClubBanner Points Vouchers ActiveVoucher PointsHistory GetUserCashback
  GetRecentAndOngoingRaffles GetRaffleById GetUserLuckyNumber AppSalesHome AppSales GetDepartments
  ShoppingListDetails ClubShoppingList ClubShoppingLists GreenCouponAchievements GreenCouponUserCoupons
  Combo Economizometer EconomizometerItems RetailerFlags WalletBenefits BenefitInWallet CouponStatus
`);
/**
 * Queries that also have an ssr runner, such as Tenants, which has ssrTenantsQuery and no hooks.
 */
const withRunner = words(`
  DepartmentsCarousel DepartmentsWithSubdepartments EcommerceBanners EcommerceProductCarousels GetAllStores
  StoresSlugs CheckConsumerHasLoginAndPassword PasswordRecoveryChannels BasicConfigs ProductsList
  ProductDetails SimilarProducts Tenants Combo
`);
/**
 * Maps a name derived from the operation to the one really exported, where they differ. Changing
 * an operation's name changes the key, too.
 */
const irregular: Record<string, string> = {
  CREATE_ADDRESS_MUTATION: 'CREATE_ADDRESS',
  SAVE_CART_PICK_UP_SCHEDULE_MUTATION: 'SAVE_CART_PICKUP_SCHEDULE_MUTATION',
  CART_PICK_UP_SCHEDULE_QUERY: 'PICKUP_SCHEDULE_QUERY',
  APP_MENU_BUTTONS_QUERY: 'GET_MENU_BUTTONS_QUERY',
  VOUCHERS_QUERY: 'VOUCHER_QUERY',
  SEND_EMAIL_TO_THE_COMPANY_MUTATION: 'SEND_EMAIL_TO_COMPANY_MUTATION',
  APP_GEOCODE_MUTATION: 'APP_GEO_CODE_MUTATION',
  useCreateAddressMutation: 'useAddressMutation',
  useAddressesQuery: 'useAddressQuery',
  useAddressesLazyQuery: 'useAddressLazyQuery',
  useRemoveCartCouponMutation: 'useRemoveCartCoupon',
  useRemoveCartItemMutation: 'useRemoveCartItem',
  useSaveCartPickUpScheduleMutation: 'useSaveCartPickupScheduleMutation',
  useCartPickUpScheduleQuery: 'usePickupScheduleQuery',
  useCartPickUpScheduleLazyQuery: 'usePickupScheduleLazyQuery',
  useSendEmailToTheCompanyMutation: 'useSendEmailMutation',
  useAppGeocodeMutation: 'useGeoCodeMutation',
  ssrGetAllStoresQuery: 'ssrAllStoresQuery',
};

/**
 * Splits only where a lower-case letter meets a capital: ConfirmSmsPasswordRecover becomes
 * CONFIRM_SMS_PASSWORD_RECOVER, while a run of capitals stays together.
 */
const constantCase = (name: string) => name.replace(/(?<=[a-z])(?=[A-Z])/g, '_').toUpperCase();

function namesOf(document: DocumentNode) {
  // Relies on the document's own operation or fragment coming first, before those it includes.
  const definition = document.definitions[0] as OperationDefinitionNode | FragmentDefinitionNode;
  const name = definition.name!.value;
  // ConsumerFragment gives CONSUMER_FRAGMENT and no accessor.
  if (definition.kind === 'FragmentDefinition') return [constantCase(name)];
  if (definition.operation === 'mutation') return [`${constantCase(name)}_MUTATION`, `use${name}Mutation`];
  // Me, which is in none of the lists, gives ME_QUERY, useMeQuery and useMeLazyQuery.
  return [
    `${constantCase(name)}_QUERY`,
    ...(withoutHooks.includes(name) ? [] : [`use${name}Query`]),
    ...(withoutLazyHook.includes(name) ? [] : [`use${name}LazyQuery`]),
    ...(withRunner.includes(name) ? [`ssr${name}Query`] : []),
  ];
}

test('every document is valid, with its fragments, even if the gateway calls its types otherwise', () => {
  // Without this, a search that finds no files would let the test pass unnoticed.
  expect(others.length).toBeGreaterThan(0);
  const otherSchema = schemaWithOtherNames();
  // A document that consists of a fragment alone never uses it, so this rule would reject it.
  const rules = specifiedRules.filter(({ name }) => name !== 'NoUnusedFragmentsRule');
  const errors = [...documents, ...others].flatMap(([name, document]) =>
    validate(otherSchema, document, rules).map(({ message }) => `${name}: ${message}`),
  );
  // Comparing with an empty list shows all messages at once, each with its document's name.
  expect(errors).toEqual([]);
});

// Leaves out the introspection enumerations, whose names start with two underscores, as they have
// no export.
test('every enumeration has the members of the schema, each named as its value', () => {
  const enumerations = Object.values(schema.getTypeMap())
    .filter(isEnumType)
    .filter(({ name }) => !name.startsWith('__'));
  for (const enumeration of enumerations) {
    const members = enumeration.getValues().map(({ name }) => [name, name]);
    // Compares the whole object, so an extra member fails as well as a missing one.
    expect(api).toHaveProperty(enumeration.name, Object.fromEntries(members));
  }
});

test('documents and accessors are exported under the names that callers know', () => {
  const expected = documents.flatMap(([, document]) => namesOf(document));
  // Enumerations are named like schema types and have their own test, so they are dropped here.
  const names = Object.keys(api).filter((name) => !schema.getType(name));
  // Sorting makes the order of exports irrelevant. writeMeCache is added by hand because it
  // doesn't follow from a document.
  expect(names.sort()).toEqual([...expected.map((name) => irregular[name] ?? name), 'writeMeCache'].sort());
});
