/*
 * Explains cashback with texts and a worked example, and remembers in the Apollo cache whether the
 * customer has finished reading. That flag, `tutorialCashbackDone`, decides how the screen can be
 * left: before it is set, by the button at the end, and afterwards by the back button. The end
 * date of the campaign comes from the app's configuration and is left out if there is none.
 */
import { View } from 'react-native';
import { client } from '~/client/client';
import { TUTORIAL_CASHBACK_DONE_QUERY } from '~/client/localState';
import { useCached } from '~/client/useCached';
import { Screen } from '~/components/frame/Screen/Screen';
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { useApp } from '~/contexts/app/AppProvider';
import { textsIn } from '~/i18n/textsIn';
import { useNavigator } from '~/navigation/useNavigator';
import { PointsQuestion } from '~/resources/illustrations/PointsQuestion';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { currency } from '~/utils/currency';
import { dateHelper } from '~/utils/dates';
import { CashbackSum, CoinGround, OnCoin, Question } from './components/CashbackSum';

const texts = textsIn('screen.cashback_tutorial');

/** Explains cashback. On the first visit, only the button at its end closes it. */
export function CashbackTutorial() {
  const styles = useStyles();
  const { back } = useNavigator();
  // An empty cache counts as a first visit, so a customer whose flag was lost sees the closing
  // button again.
  const isDone = useCached(TUTORIAL_CASHBACK_DONE_QUERY)?.tutorialCashbackDone ?? false;
  const endDate = useApp().configuration?.cashback?.end_date;
  // Exactly one of the two ways out is visible: the back button if `isDone`, and otherwise the
  // button that calls `handleDoneTutorial`. Changing one condition without the other could leave
  // the customer with no way out, or with two.
  useGoBack(back, { hideBackButton: !isDone });

  function handleDoneTutorial() {
    // The flag is written before leaving, so that the next visit already finds it. Leaving in any
    // other way doesn't set it.
    client.writeQuery({ query: TUTORIAL_CASHBACK_DONE_QUERY, data: { tutorialCashbackDone: true } });
    back();
  }
  // The line of help with its illustration appears only on the first visit, like the closing
  // button. The example and the other texts are there on each visit.
  return (
    <Screen
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
      ScrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <View style={styles.texts}>
        <Text role="heading" fontSize="lg" fontWeight="700" textAlign="center">
          {texts('header')}
        </Text>
        <Text fontSize="md" textAlign="center">
          {texts('infoSale')}
        </Text>
      </View>
      <CashbackTutorialExample />
      <View style={styles.texts}>
        <Text fontSize="md" textAlign="center">
          {texts('info')}
        </Text>
        <View style={styles.box}>
          <Text i18nProps={{ value: currency(1) }}>{texts('info_box')}</Text>
        </View>
        {!isDone && (
          <View style={styles.help}>
            <View style={styles.question}>
              <PointsQuestion width="100%" height={80} aria-hidden />
            </View>
            <Text fontSize="lg" flex={1}>
              {texts('help')}
            </Text>
          </View>
        )}
        <Text role="heading" fontWeight="700" textAlign="center">
          {texts('extra.title')}
        </Text>
        {endDate ? (
          <Text fontSize="xs" textAlign="center" i18nProps={{ date: dateHelper.convert(endDate) }}>
            {texts('extra.one')}
          </Text>
        ) : null}
        {!isDone && (
          <Button variant="primary" testID="cashbackTutorial" onPress={handleDoneTutorial}>
            {texts('button')}
          </Button>
        )}
      </View>
    </Screen>
  );
}

/**
 * Kept as a number because `Question` formats its amount itself, while `CashbackSum` expects
 * formatted text. Both get this value, so the example can't contradict itself.
 */
const example = 20;

/** An example of a balance. Its button can't be pressed. */
function CashbackTutorialExample() {
  // Uses the same parts as the real cashback header, so a change to those shows up here too. The
  // button is a plain `View` with a text and has no press handler.
  const styles = useStyles();
  return (
    <CoinGround>
      <OnCoin>
        <CashbackSum amount={currency(example)} />
      </OnCoin>
      <Question amount={example}>{texts('money.question')}</Question>
      <View style={styles.button}>
        <Text fontSize="lg" fontWeight="600" textAlign="center" color="client.secondary.color">
          {texts('money.activated')}
        </Text>
      </View>
    </CoinGround>
  );
}

/**
 * The content has no padding at its sides, which lets the coloured block of the example reach the
 * edges. The texts bring their own padding instead. The illustration fills its box, so the 20% set
 * here determines its width.
 */
const useStyles = makeStyles(({ colors }) => ({
  content: { padding: 0, paddingBottom: space.t8 },
  texts: { gap: space.t4, padding: space.t4, paddingVertical: space.t6 },
  box: { padding: space.t4, borderWidth: 1, borderColor: colors.gray[300], borderRadius: radius.control },
  help: { flexDirection: 'row', alignItems: 'center', gap: space.t4 },
  question: { width: '20%' },
  button: {
    padding: space.t3,
    borderRadius: radius.control,
    backgroundColor: colors.client.secondary.backgroundColor,
  },
}));
