/*
 * Lists the online payment methods under a heading, with an icon and a translated title derived
 * from each method's name. A press passes the method to the context, which opens the card form or
 * saves the choice directly.
 */
import { useCallback } from 'react';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { textNamed } from '~/i18n/textNamed';
import { PicPay } from '~/resources/illustrations/PicPay';
import { usePaymentMethod } from '../PaymentMethodProvider';
import type { OnlineMethod } from '../usePaymentMethods';
import { MethodRow } from './MethodRow';

/**
 * Names other than picpay and pix fall back to the card icon, which covers credit_card and
 * debit_card as well as a method that has no icon of its own here.
 */
function iconOf(name: string) {
  if (name === 'picpay') return <PicPay size={24} aria-hidden />;
  if (name === 'pix') return <AwesomeIcon icon="pix" type="brands" size="2xl" color="gray.700" />;
  return <AwesomeIcon icon="credit-card" size="2xl" color="gray.700" />;
}

const OnlinePaymentIcon = ({ name }: { name: string }) => (
  <Container width={32} alignItems="center">
    {iconOf(name)}
  </Container>
);

function OnlineRow({ method, isLast }: { method: OnlineMethod; isLast: boolean }) {
  const { onOnlinePaymentMethodPress } = usePaymentMethod();
  const { id, name } = method;
  // Keeps the same component type until the name changes; a new function on each render would make
  // React remount the icon.
  const Icon = useCallback(() => <OnlinePaymentIcon name={name} />, [name]);
  return (
    <MethodRow
      id={id}
      title={textNamed('screen.checkout.payment_method', name)}
      Icon={Icon}
      isLast={isLast}
      onPress={() => onOnlinePaymentMethodPress(method)}
    />
  );
}

export function OnlinePaymentList() {
  const { onlinePaymentMethods: methods } = usePaymentMethod();
  return (
    <Card pb="t1">
      <Text role="heading" fontWeight="600" mb="t1">
        screen.checkout.payment_method.new_payment
      </Text>
      {methods.map((method, index) => (
        <OnlineRow key={method.id} method={method} isLast={index === methods.length - 1} />
      ))}
    </Card>
  );
}
