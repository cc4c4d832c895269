/*
 * Shows one store: its name and address, buttons to its club and shop, ways to contact it, and its
 * opening hours. The hook decides what is on offer, and a button or card whose value is missing
 * isn't drawn. The weekday of today goes into the opening hours, and contact presses open the
 * address the hook has prepared. Until the store is found, the name and address stay blank.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Screen } from '~/components/frame/Screen/Screen';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { AppStore } from '~/graphql/stores/storesList';
import { useToday } from '~/hooks/useToday';
import { openAddress } from '~/platform/openAddress';
import { openingHours } from '~/rules/openingHours';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { useStoreDetails } from './useStoreDetails';

/**
 * Missing parts drop out together with their separators, except the number, which gets a text of
 * its own. Street "Rua das Flores" without a number, in "Centro" and the city "Campinas", gives
 * "Rua das Flores, Sem Número, Centro - Campinas".
 */
const addressLine = ({ street, number, neighborhood, city }: NonNullable<AppStore['address']>) =>
  [[street, number || 'Sem Número', neighborhood].filter(Boolean).join(', '), city?.name]
    .filter(Boolean)
    .join(' - ');

/** A store with its address, its opening hours and its contacts, and the way to its club and its shop. */
export function Details() {
  // `onOpenClub` and `onOpenShop` are falsy when the app or the store doesn't offer that half, so
  // they serve both as the condition and as the handler. `opened` names the button pressed last,
  // which then shows as loading.
  const { store, opened, onOpenClub, onOpenShop, contacts } = useStoreDetails();
  // A number from 0 for Sunday to 6 for Saturday, as `Date` counts.
  const today = useToday().getDay();
  return (
    <Screen
      bgStatusBar="client.primary.backgroundColor"
      ScrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <Text raw role="heading" fontSize="2xl" fontWeight="700" textAlign="center">
        {store?.name}
      </Text>
      <Card>
        <Heading>screen.store_details.info_header</Heading>
        <Container flexDirection="row" alignItems="center" gap="t3">
          <AwesomeIcon icon="store" size="md" color="gray.600" />
          <Text raw flex={1} fontSize="md">
            {store?.address ? addressLine(store.address) : ''}
          </Text>
        </Container>
        {(onOpenClub || onOpenShop) && (
          <Container flexDirection="row" flexWrap="wrap" gap="t2" mt="t4">
            {onOpenClub && (
              <Button {...half} testID="button_club_cta" loading={opened === 'club_cta'} onPress={onOpenClub}>
                screen.store_details.club_cta
              </Button>
            )}
            {onOpenShop && (
              <Button
                {...half}
                variant="primary"
                testID="button_ecommerce_cta"
                loading={opened === 'ecommerce_cta'}
                onPress={onOpenShop}
              >
                screen.store_details.ecommerce_cta
              </Button>
            )}
          </Container>
        )}
      </Card>
      {contacts.length > 0 && (
        <Card>
          <Heading>screen.store_details.contacts.title</Heading>
          <Container flexDirection="row" flexWrap="wrap" gap="t2">
            {contacts.map(({ address, ...contact }) => (
              <ContactButton key={contact.name} {...contact} onPress={() => void openAddress(address)} />
            ))}
          </Container>
        </Card>
      )}
      {store?.officeHours && (
        <Card>
          <Heading>screen.store_details.hours_title</Heading>
          {openingHours(store.officeHours, today).map(({ day, hours }) => (
            <View key={day} style={styles.day}>
              <Text fontSize="md">{`date.weekdays.${day}`}</Text>
              <View style={styles.line} />
              <Text fontSize="md" color={hours ? undefined : 'gray.600'} textAlign="right" flexShrink={1}>
                {hours || 'screen.store_details.closed'}
              </Text>
            </View>
          ))}
        </Card>
      )}
    </Screen>
  );
}

/** Two buttons side by side, or one above the other if large text needs the space. */
const half = { flexGrow: 1, flexBasis: 124, px: 't2' } as const;

/**
 * Level 2, below the store's name, which is the heading of the screen. The child is a text key,
 * unlike the name, which is drawn `raw`.
 */
const Heading = ({ children }: { children: ReactNode }) => (
  <Text role="heading" aria-level={2} fontSize="lg" fontWeight="600" mb="t3">
    {children}
  </Text>
);

/**
 * The address is left out because the parent opens it; the button only reports the press.
 * `iconType` is optional, since the phone contact comes without one.
 */
type ContactButtonProps = Omit<ReturnType<typeof useStoreDetails>['contacts'][number], 'address'> & {
  iconType?: 'brands' | 'regular';
  onPress: () => void;
};

/**
 * `name` picks both the label's text and the test id, so a new kind of contact needs a text under
 * `screen.store_details.contacts`.
 */
function ContactButton({ name, icon, iconType, onPress }: ContactButtonProps) {
  // Resolved once here, because the accessibility label and the visible text must be the same;
  // hence `raw` on the text below.
  const label = textOf(`screen.store_details.contacts.${name}`);
  // The basis grows with the system's font size: 88 at scale 1, 132 at scale 1.5. As the row
  // wraps, buttons that no longer fit move to the next line.
  return (
    <Touchable
      accessibilityLabel={label}
      testID={`button_${name}`}
      onPress={onPress}
      // with larger text, fewer fit side by side
      style={[useContactStyles().button, { flexBasis: 88 * useWindowDimensions().fontScale }]}
    >
      <AwesomeIcon icon={icon} type={iconType} size="sm" />
      <Text raw fontWeight="500" flexShrink={1} textAlign="center">
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * The buttons of a row grow to share its free width, and the minimum height keeps a short label
 * easy to press.
 */
const useContactStyles = makeStyles(({ colors }) => ({
  button: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.t1,
    minHeight: 44,
    paddingHorizontal: 2,
    borderWidth: 1,
    borderColor: colors.client.secondary.backgroundColor,
    borderRadius: radius.control,
  },
}));

/**
 * In a row of the opening hours, `line` takes the space left between the day and the hours, which
 * pushes the hours to the right edge.
 */
const styles = StyleSheet.create({
  content: { gap: space.t3, padding: space.t4, paddingTop: space.t5 },
  day: { flexDirection: 'row', alignItems: 'center', gap: space.t2, minHeight: 32 },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: '#CBD5E0' },
});
