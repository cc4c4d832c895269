/*
 * Shows StoreBottomSheet in two forms, one plain and one with isClub. A single `open` value
 * decides which is visible, so the two can't be open together, and both write the picked name into
 * the section title.
 */
import { useState } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { StoreBottomSheet } from '~/components/store/StoreBottomSheet/StoreBottomSheet';
import { Row, Section } from './Gallery';

/** The sheets that list the shop's stores and the club's units. */
export function StoreSheets() {
  const [open, setOpen] = useState<'stores' | 'units'>();
  const [chosen, setChosen] = useState('nenhuma');
  // Records the name only; hiding the sheet is left to onClose, as this handler doesn't touch
  // `open`.
  const choose = ({ name }: { name: string }) => setChosen(name);
  const close = () => setOpen(undefined);
  return (
    <Section title={`Loja: ${chosen}`}>
      <Row>
        <Button onPress={() => setOpen('stores')}>Lojas de retirada</Button>
        <Button onPress={() => setOpen('units')}>Unidades do clube</Button>
      </Row>
      <StoreBottomSheet isOpen={open === 'stores'} onClose={close} onChange={choose} />
      <StoreBottomSheet isOpen={open === 'units'} onClose={close} onChange={choose} isClub />
    </Section>
  );
}
