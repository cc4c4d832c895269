/*
 * Turns a `CouponNotice` from plain data into a full screen. The notice only names an action for
 * each button, and the caller passes the functions in `actions`, so texts and behaviour stay
 * apart. Buttons go to the foot of `ModalScreen`, the icon and texts into its scrolling content. A
 * notice without `buttons` passes undefined on, and the frame then has no foot.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { space, touchSize } from '~/theme/tokens';
import type { CouponNotice } from '../couponNotices';
import { ModalScreen } from './ModalScreen';
import { StateIcon } from './StateIcon';

/**
 * `Action` ties the two props together: a notice with an action that `actions` lacks doesn't
 * compile.
 */
interface NoticeProps<Action extends string> {
  /**
   * The texts of the buttons serve as React keys, and so do the entries of `texts`, so each must
   * be unique within its list.
   */
  notice: CouponNotice<Action>;
  actions: Record<Action, () => unknown>;
}

/** A message that fills the screen: an icon, texts and buttons. */
export const Notice = <Action extends string>({ notice, actions }: NoticeProps<Action>) => (
  <ModalScreen
    buttons={notice.buttons?.map(({ text, action, look }) =>
      look === 'link' ? (
        <Touchable
          key={text}
          accessibilityLabel={text}
          onPress={() => void actions[action]()}
          style={styles.link}
        >
          <Text fontSize="md" fontWeight="500" textDecoration="underline" textAlign="center">
            {text}
          </Text>
        </Touchable>
      ) : (
        <Button
          key={text}
          variant={look === 'strong' ? 'secondary' : 'cancel'}
          needsLook={notice.icon === 'question'}
          onPress={() => void actions[action]()}
        >
          {text}
        </Button>
      ),
    )}
  >
    <View style={styles.notice} aria-live="polite">
      <StateIcon name={notice.icon} />
      <Text role="heading" fontSize="2xl" fontWeight="700" textAlign="center" mt="t6" letterSpacing={-0.3}>
        {notice.title}
      </Text>
      {notice.lead && (
        <Text fontSize="lg" textAlign="center" mt="t2">
          {notice.lead}
        </Text>
      )}
      {notice.texts.map((text) => (
        <Text key={text} fontSize="md" color="gray.600" textAlign="center" mt="t2">
          {text}
        </Text>
      ))}
    </View>
  </ModalScreen>
);

const styles = StyleSheet.create({
  notice: { paddingTop: space.t9, paddingHorizontal: space.t2 },
  link: { minHeight: touchSize, justifyContent: 'center' },
});
