import type { ComponentType } from 'react';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { Separator } from '~/components/kit/Separator/Separator';
import { usePaymentMethod } from '../PaymentMethodProvider';

interface MethodRowProps {
  id: string;
  /** A translation key or, with `raw`, the server's own name. */
  title: string;
  raw?: boolean;
  Icon: ComponentType;
  isLast: boolean;
  onPress: () => void;
}

const Forward = () => <AwesomeIcon icon="caret-right" size="2xl" color="client.secondary.backgroundColor" />;

export function MethodRow({ id, title, raw, Icon, isLast, onPress }: MethodRowProps) {
  const { stateOf } = usePaymentMethod();
  return (
    <>
      <ListItem
        {...stateOf(id)}
        title={title}
        raw={raw}
        PrefixComponent={Icon}
        SuffixComponent={Forward}
        testID={`paymentType${id}`}
        minHeight={60}
        onPress={onPress}
      />
      {!isLast && <Separator color="gray.100" />}
    </>
  );
}
