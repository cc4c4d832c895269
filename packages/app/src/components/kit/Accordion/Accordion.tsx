/*
 * Draws a bordered box whose title row shows or hides the content below it. The open state lives
 * inside the component, so a caller can neither read nor set it, and neighbouring accordions open
 * independently of each other.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProps } from '~/theme/styleProps';
import { useTheme } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Container } from '../Container/Container';
import { Touchable } from '../Touchable/Touchable';

/**
 * Spacing props go to the outer box, so a margin moves the whole accordion and not its title.
 */
type AccordionProps = StyleProps<'spacing'> & {
  title: ReactNode;
  children?: ReactNode;
  /** Accordions under each other look like one box: the first has round corners at the top, the last at the bottom. */
  roundTop?: boolean;
  /**
   * Independent of the flag for the top: an accordion that stands alone needs both, and one in the
   * middle of a group needs neither.
   */
  roundBottom?: boolean;
};

export function Accordion({ title, children, roundTop, roundBottom, ...props }: AccordionProps) {
  // Starts closed. The content is mounted only while this is true, so any state inside the
  // children is lost when the accordion closes.
  const [open, setOpen] = useState(false);
  const { accordion } = useTheme().components;
  return (
    <Container
      {...props}
      style={[
        styles.box,
        accordion,
        roundTop ? styles.roundTop : styles.below,
        roundBottom && styles.roundBottom,
      ]}
    >
      <Touchable
        accessibilityLabel={null}
        aria-expanded={open}
        testID="accessibility.component.accordion.title_container_button"
        onPress={() => setOpen(!open)}
        style={styles.title}
      >
        {title}
        <AwesomeIcon
          icon={open ? 'chevron-up' : 'chevron-down'}
          size="md"
          testID="accessibility.component.accordion.icon"
        />
      </Touchable>
      {open && (
        <View testID="accessibility.component.accordion.body_container" style={styles.body}>
          {children}
        </View>
      )}
    </Container>
  );
}

/**
 * The box's side padding of 11 and its border of 1 put the content 12 from the outer edge.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, paddingVertical: space.t4, paddingHorizontal: 11 },
  roundTop: { borderTopLeftRadius: radius.control, borderTopRightRadius: radius.control },
  /** Lies on the border of the accordion above, so that a single line shows between them. */
  below: { marginTop: -1 },
  roundBottom: { borderBottomLeftRadius: radius.control, borderBottomRightRadius: radius.control },
  title: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: space.t2 },
  body: { marginTop: space.t4 },
});
