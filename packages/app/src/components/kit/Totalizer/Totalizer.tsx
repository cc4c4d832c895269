/*
 * Shows a list of amounts, an optional note, a total and an optional warning, in that order, with
 * room for a button below. Hidden lines are removed first, and what is left feeds both the visible
 * rows and the number of placeholder rows. Loading swaps everything except the button for the
 * placeholder. The row components hold no state and take their line heights from the theme, a few
 * points above the font size.
 */
import type { ReactNode } from 'react';
import { translate } from '~/i18n/translate';
import { useTheme } from '~/theme/ThemeContext';
import { radius } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Card } from '../Card/Card';
import { Container, type ContainerProps } from '../Container/Container';
import { IconButton } from '../IconButton/IconButton';
import { Separator } from '../Separator/Separator';
import { Text } from '../Text/Text';
import { ShimmerTotalizer } from './ShimmerTotalizer';

export type TotalizerLine = {
  /** A text, not a key, like all texts here. */
  label: string;
  /** An amount in reais, or a text in its place. */
  value: number | string;
  /** Explains the line. With it, the line has an information button. */
  action?: () => void;
  /**
   * Only writes a minus in front and leaves the value alone: 5 becomes "-  R$ 5,00", while -5
   * would show two signs. It also applies to a text.
   */
  showMinusSign?: boolean;
  hide?: boolean;
};

export type TotalizerInfo = {
  totals?: readonly TotalizerLine[];
  /**
   * Null, 0 and negative amounts show no total, and no separator either.
   */
  total?: number | null;
  disclaimerText?: string | false | null;
  warningText?: string | null;
};

type TotalizerProps = Omit<ContainerProps, 'children'> & {
  totalizerInfo: TotalizerInfo;
  isLoading?: boolean;
  /** Calls the last line the total in place of the subtotal. */
  showTotal?: boolean;
  /** Shown below the amounts, also while they load. */
  NestedButton?: ReactNode;
};

/** The card with the amounts of a cart, a step of the checkout or an order. */
export function Totalizer({
  totalizerInfo,
  isLoading,
  showTotal = false,
  NestedButton,
  ...props
}: TotalizerProps) {
  const { totals = [], total, disclaimerText, warningText } = totalizerInfo;
  // Filtering comes before numbering and counting: with the first of two lines hidden, the other
  // gets position 0 and one placeholder row. With none left, `lineCount` becomes undefined, so
  // that the placeholder falls back to its own default instead of drawing no rows.
  const lines = totals.filter(({ hide }) => !hide);
  return (
    <Card {...props}>
      <ShimmerTotalizer visible={!isLoading} lineCount={lines.length || undefined}>
        {lines.map((line, position) => (
          <Line key={position} {...line} position={position} />
        ))}
        {disclaimerText ? <Note text={disclaimerText} colors="info" /> : null}
        {total && total > 0 ? <Total amount={total} isFinal={showTotal} /> : null}
        {warningText ? <Note text={warningText} colors="warning" /> : null}
      </ShimmerTotalizer>
      {NestedButton ? <Container mt="t2">{NestedButton}</Container> : null}
    </Card>
  );
}

function Line({ label, value, action, showMinusSign, position }: TotalizerLine & { position: number }) {
  const lineHeight = useTheme().fontSizes.sm + 4;
  // A text such as "Grátis" skips the currency format, and 0 is still written as an amount.
  const amount = typeof value === 'number' ? currency(value) : value;
  return (
    <Container
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="space-between"
      alignItems="center"
      columnGap="t2"
      mb="t2"
    >
      <Container flexDirection="row" alignItems="center" flexShrink={1}>
        <Text fontSize="sm" lineHeight={lineHeight} color="gray.500" mr="t1" flexShrink={1} minWidth={0}>
          {label}
        </Text>
        {action ? (
          <IconButton
            iconName="circle-exclamation"
            iconSize="sm"
            color="black"
            accessibilityLabel={`${label}: ${translate('accessibility.component.tooltip.button')}`}
            testID={`action-${position}`}
            onPress={action}
          />
        ) : null}
      </Container>
      <Text raw fontSize="sm" lineHeight={lineHeight} color="gray.800" flexShrink={0} ml="auto">
        {`${showMinusSign ? '- ' : ''} ${amount}`}
      </Text>
    </Container>
  );
}

function Total({ amount, isFinal }: { amount: number; isFinal: boolean }) {
  // Shared by label and amount so that both have the same line height. `as const` keeps "md" and
  // "600" as literal types instead of widening them to string.
  const text = { fontSize: 'md', fontWeight: '600', lineHeight: useTheme().fontSizes.md + 5 } as const;
  return (
    <>
      <Separator />
      <Container flexDirection="row" flexWrap="wrap" columnGap="t2" mt="t4" mb="t2">
        <Text {...text} flexShrink={1}>
          {isFinal ? 'component.totalizer.total' : 'component.totalizer.subtotal'}
        </Text>
        <Text {...text} raw flexShrink={0} ml="auto">
          {currency(amount)}
        </Text>
      </Container>
    </>
  );
}

/**
 * `colors` is the first half of a theme colour name: "info" gives "info.color" for border, icon
 * and text, and "info.backgroundColor" behind them.
 */
const Note = ({ text, colors }: { text: string; colors: 'info' | 'warning' }) => (
  <Container
    flexDirection="row"
    alignItems="center"
    my="t2"
    p="t2"
    borderRadius={radius.control}
    borderWidth={1}
    borderColor={`${colors}.color`}
    bg={`${colors}.backgroundColor`}
  >
    <AwesomeIcon icon="circle-exclamation" size="sm" color={`${colors}.color`} />
    <Text
      fontSize="sm"
      fontWeight="500"
      lineHeight={useTheme().fontSizes.sm + 4}
      color={`${colors}.color`}
      ml="t2"
      flexShrink={1}
    >
      {text}
    </Text>
  </Container>
);
