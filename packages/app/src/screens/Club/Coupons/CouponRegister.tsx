/*
 * Asks for a coupon's code and sends it, by the button or by the keyboard's send key; both call
 * the same `onSubmit`. `useCouponRegister` owns the form and the state, and any state but `Idle`
 * replaces the form with a notice from `registerNotices`.
 */
import { Button } from '~/components/kit/Button/Button';
import { Input } from '~/components/kit/Input/Input';
import { Text } from '~/components/kit/Text/Text';
import { textsIn } from '~/i18n/textsIn';
import { translate } from '~/i18n/translate';
import { MembersOnly } from './components/MembersOnly';
import { ModalScreen } from './components/ModalScreen';
import { Notice } from './components/Notice';
import { StateIcon } from './components/StateIcon';
import { registerNotices } from './couponNotices';
import { useCouponRegister } from './useCouponRegister';

const texts = textsIn('screen.coupon_register.idle');

/** Adds a coupon to the wallet by its code. */
export const CouponRegister = () => (
  <MembersOnly bgStatusBar="white">
    <Register />
  </MembersOnly>
);

function Register() {
  // The hook is called here, above the choice between form and notice, so the form object outlasts
  // a notice that takes the input's place.
  const { form, state, onSubmit, ...actions } = useCouponRegister();
  // Past this line the state is `Idle`, and `actions` serves only the notices.
  if (state !== 'Idle') return <Notice notice={registerNotices[state]} actions={actions} />;
  return (
    <ModalScreen
      buttons={
        <Button disabled={!form.formState.isValid} onPress={() => void onSubmit()}>
          {texts('button')}
        </Button>
      }
    >
      <StateIcon name="coupon" />
      <Text role="heading" fontSize="2xl" fontWeight="700" textAlign="center" mt="t2">
        {texts('title')}
      </Text>
      <Text fontSize="md" color="gray.600" textAlign="center" mt="t2" mb="t5">
        {texts('subtitle')}
      </Text>
      <Input
        control={form.control}
        name="code"
        accessibilityLabel={translate(texts('title'))}
        placeholder={translate(texts('placeholder'))}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="send"
        onSubmitEditing={() => void onSubmit()}
      />
    </ModalScreen>
  );
}
