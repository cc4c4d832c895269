/*
 * Provides the parts that the cashback header and the tutorial's example share: the coloured
 * ground, the area on the coin, the sum and the question below it. `OnCoin` belongs first inside
 * `CoinGround`, because the coin is at the top, and whatever follows is placed beneath it.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { useIsCramped } from '~/hooks/useIsCramped';
import { CashbackCoins } from '~/resources/illustrations/CashbackCoins';
import { column } from '~/theme/column';
import { makeStyles } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';

/** A block in the retailer's colour with a big coin at its top. */
export function CoinGround({ children }: PropsWithChildren) {
  const styles = useStyles();
  return (
    <View style={styles.ground}>
      <CashbackCoins />
      <View style={column}>{children}</View>
    </View>
  );
}

/** Places its children on the coin. */
export function OnCoin({ children }: PropsWithChildren) {
  const styles = useStyles();
  return <View style={styles.coin}>{children}</View>;
}

interface CashbackSumProps {
  /** Formatted with its currency. */
  amount: string;
  /** Whether the amount has become a discount on the next purchase. */
  isLocked?: boolean;
}

const color = 'client.primaryDark.color';

/**
 * From large to small, indexed by the number of reasons to shrink. There are two such reasons, so
 * three sizes are needed, and a third reason would call for a fourth size.
 */
const amountSizes = ['5xl', '4xl', '3xl'] as const;

/** "Você tem R$ 20,00 em cashback" */
export function CashbackSum({ amount, isLocked = false }: CashbackSumProps) {
  const styles = useStyles();
  // "R$ 100,00" has 9 characters and keeps the largest size, while "R$ 1.000,00" goes one step
  // down. On a cramped screen each takes one more step, so the longer one ends at `3xl`.
  const stepsDown = Number(amount.length > 9) + Number(useIsCramped());
  // Only the amount is dimmed when locked, and the lock beside it keeps its full colour. The
  // amount may shrink within the row, which leaves room for the lock.
  return (
    <>
      <Text fontSize="md" color={color}>
        screen.cashback_main.header.cashback_top
      </Text>
      <View style={styles.amount}>
        <Text
          raw
          fontSize={amountSizes[stepsDown]}
          fontWeight="700"
          textAlign="center"
          color={color}
          flexShrink={1}
          style={isLocked && styles.locked}
        >
          {amount}
        </Text>
        {isLocked && <AwesomeIcon icon="lock" size="lg" color={color} />}
      </View>
      <Text fontSize="md" color={color}>
        screen.cashback_main.header.cashback_bottom
      </Text>
    </>
  );
}

/** Asks whether the amount shall become a discount. */
export const Question = ({ children, amount }: { children: string; amount: number }) => (
  <Text
    fontSize="md"
    textAlign="center"
    color="client.primary.color"
    mt="t3"
    mb="t4"
    i18nProps={{ value: currency(amount) }}
  >
    {children}
  </Text>
);

/**
 * `overflow` cuts off whatever of the illustration reaches beyond the block. The coin's area is at
 * least 276 high with its content centred, and it grows if the content needs more.
 */
const useStyles = makeStyles(({ colors: { client } }) => ({
  ground: {
    overflow: 'hidden',
    paddingHorizontal: space.t4,
    paddingBottom: space.t6,
    backgroundColor: client.primary.backgroundColor,
  },
  coin: { minHeight: 276, alignItems: 'center', justifyContent: 'center' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: space.t2, maxWidth: '100%' },
  locked: { opacity: 0.6 },
}));
