import { useMemo } from 'react';
import { useApp } from '~/contexts/app/AppProvider';
import { translate } from '~/i18n/translate';
import { Tag } from '~/components/kit/Tag/Tag';
import { useToday } from '~/hooks/useToday';
import { expiryOf } from '~/rules/expiry';

interface ProductExpirationTagProps {
  date?: string | null;
  qtInCart?: number;
  type: 'card' | 'detail';
}

/** A product's expiry date. On a card it disappears with the first press on plus: the open stepper needs the room. */
export function ProductExpirationTag({ date, qtInCart = 0, type }: ProductExpirationTagProps) {
  const threshold = useApp().company?.thresholdProductExpiration ?? 0;
  const today = useToday();
  const expiry = useMemo(() => expiryOf(date, threshold, today), [date, threshold, today]);
  if (!expiry || (type === 'card' && qtInCart > 0)) return null;
  return (
    <Tag
      size={type === 'card' ? 'xs' : 'sm'}
      mx={type === 'card' ? undefined : 't2'}
      {...(expiry.isUrgent && { bgColor: 'danger.color', color: 'white' })}
    >
      {translate('component.product_expiration_tag.tag', { date: expiry.day })}
    </Tag>
  );
}
