/*
 * Draws the app's icons, images and illustrations with their keys, and lets the outcome animations
 * be played again. The grids are built from the keys of the resource objects, so a new entry shows
 * up without a change here, apart from the few pictures that need their own props. One Animation
 * is mounted beside the gallery, and the buttons reach it through the static show method rather
 * than through props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Animation } from '~/components/kit/Animation/Animation';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { Icons, ImageResources } from '~/resources';
import { ErrorAnimation } from '~/resources/animations/ErrorAnimation';
import { SuccessAnimation } from '~/resources/animations/SuccessAnimation';
import { PointsCart } from '~/resources/illustrations/PointsCart';
import { PointsMachine } from '~/resources/illustrations/PointsMachine';
import { PointsQuestion } from '~/resources/illustrations/PointsQuestion';
import { PointsTicket } from '~/resources/illustrations/PointsTicket';
import { PointsVoucher } from '~/resources/illustrations/PointsVoucher';
import type { Picture } from '~/resources/picture';
import { themeOf } from '~/theme/theme';
import { ThemeContext, useTheme } from '~/theme/ThemeContext';
import { Gallery, Row, Section } from './Gallery';
import { retailers } from './retailers';

/**
 * Arrow, Store and Ticket are taken out because ShopIcons draws them with their own props, and
 * Icons because that set has its own section. What remains goes through the generic grid.
 */
const { Arrow, Store, Ticket, Icons: _icons, ...pictures } = ImageResources;
const pomarim = themeOf(retailers.Pomarim);
const scenes = { PointsCart, PointsTicket, PointsVoucher, PointsMachine, PointsQuestion };
/**
 * Names the entries of Icons that are shown at 64 instead of 24, as they hold too much detail for
 * icon size.
 */
const isDrawing = (name: string) => ['navbar', 'splash', 'offer_placeholder'].includes(name);

type NamedProps = { name: string; picture?: Picture; size?: number; width?: number };

/**
 * The picture is renamed to a capitalised variable because JSX reads a lowercase tag as a built-in
 * element. Without a picture the result is undefined and nothing is drawn, not even the name.
 */
const Named = ({ name, picture: Drawing, size, width }: NamedProps) =>
  Drawing && (
    <Container alignItems="center" width={width} mb="t2">
      <Drawing size={size} />
      <Text raw fontSize="xs" color="gray.600" textAlign="center" numberOfLines={1}>
        {name}
      </Text>
    </Container>
  );

function Outcomes() {
  // Used as the key of both animations: a press changes it, React throws the old ones away and
  // mounts new ones, and so they play from the start.
  const [round, setRound] = useState(0);
  const { colors } = useTheme();
  // Hides the module's scenes inside this function. The ground colour doubles as the React key, so
  // the two colours must differ within a theme.
  const scenes = [
    { image: SuccessAnimation, ground: colors.client.primaryLight.backgroundColor },
    { image: ErrorAnimation, ground: colors.danger.backgroundColor },
  ];
  return (
    <Touchable accessibilityLabel="Repetir" onPress={() => setRound(round + 1)}>
      {scenes.map(({ image: Outcome, ground }) => (
        <View key={ground} style={{ aspectRatio: 1, backgroundColor: ground }}>
          <Outcome key={round} still={false} />
        </View>
      ))}
    </Touchable>
  );
}

/**
 * The arrow needs a fill from the current theme, so this is a component and not a constant
 * element: useTheme may only be called while rendering.
 */
const ShopIcons = () => (
  <>
    <Arrow width={10} height={24} fill={useTheme().colors.client.secondary.backgroundColor} />
    <Store />
    <Ticket width={28} height={28} />
  </>
);

function LogoOnColor() {
  // Background and logo colour come from the same theme entry, so the logo is seen on the ground
  // it is meant for.
  const { backgroundColor, color } = useTheme().colors.client.primary;
  return (
    <View style={{ backgroundColor, alignItems: 'center', padding: 24 }}>
      <Icons.splash color={color} width={200} height={153} />
    </View>
  );
}

/** Every picture of the app, with its key. */
export default function Pictures() {
  // The Animation sits outside the Gallery with a fixed theme of its own, so it keeps Pomarim's
  // colours whichever theme the gallery applies inside. It has to be mounted for its ref to be
  // registered before a button calls show.
  return (
    <>
      <Gallery title="Figuras">
        <Section title="Icons">
          <Row>
            {Object.keys(Icons).map((name) => (
              <Named
                key={name}
                name={name}
                picture={Icons[name]}
                size={isDrawing(name) ? 64 : 24}
                width={82}
              />
            ))}
          </Row>
        </Section>
        <LogoOnColor />
        <Section title="ImageResources">
          <Row>
            <ShopIcons />
            {Object.entries(pictures).map(([name, picture]) => (
              <Named key={name} name={name} picture={picture} />
            ))}
          </Row>
        </Section>
        <Section title="Pontos">
          <Row>
            {Object.entries(scenes).map(([name, picture]) => (
              <Named key={name} name={name} picture={picture} size={160} />
            ))}
          </Row>
        </Section>
        <Section title="Animation">
          <Row>
            {['success', 'error', 'loading'].map((type) => (
              <Touchable key={type} accessibilityLabel={type} onPress={() => Animation.show(type)}>
                <Text raw>{type}</Text>
              </Touchable>
            ))}
          </Row>
          <Outcomes />
        </Section>
      </Gallery>
      <ThemeContext value={pomarim}>
        <Animation ref={Animation.setRef} />
      </ThemeContext>
    </>
  );
}
