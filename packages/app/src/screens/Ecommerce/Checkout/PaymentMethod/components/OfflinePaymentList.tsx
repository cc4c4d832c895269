/*
 * Lists the methods paid on delivery, each with the store's image and its name as the store gives
 * it. A press hands the whole method to the context, which decides whether a sheet comes first.
 */
import { useCallback } from 'react';
import { Card } from '~/components/kit/Card/Card';
import { Image } from '~/components/kit/Image/Image';
import { usePaymentMethod } from '../PaymentMethodProvider';
import type { OfflineMethod } from '../usePaymentMethods';
import { MethodRow } from './MethodRow';

function OfflineRow({ method, isLast }: { method: OfflineMethod; isLast: boolean }) {
  const { onOfflinePaymentMethodPress } = usePaymentMethod();
  const { id, name, image } = method;
  // React remounts a component whose type changes. Memoizing by image keeps the icon mounted while
  // the row re-renders, for instance when its loading state changes.
  const Icon = useCallback(
    () => <Image source={{ uri: image ?? '' }} resizeMode="contain" width={32} height={24} />,
    [image],
  );
  return (
    <MethodRow
      id={id}
      title={name}
      Icon={Icon}
      isLast={isLast}
      onPress={() => onOfflinePaymentMethodPress(method)}
    />
  );
}

export function OfflinePaymentList() {
  const { offlinePaymentMethods: methods } = usePaymentMethod();
  return (
    <Card py="t1">
      {methods.map((method, index) => (
        <OfflineRow key={method.id} method={method} isLast={index === methods.length - 1} />
      ))}
    </Card>
  );
}
