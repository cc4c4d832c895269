import { useState } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { UnitSelectViewContainer } from '~/components/store/UnitSelect/UnitSelectViewContainer';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useGetUnitsQuery } from '~/graphql/stores/getUnits';
import { Gallery, Section } from './Gallery';
import { WholeApp } from './WholeApp';

/** Each press goes on to the next unit. */
function UnitLines() {
  const { data } = useGetUnitsQuery();
  const { favoriteUnit, handleChangeFavoriteUnit } = useConsumer();
  const [isLoading, setLoading] = useState(false);
  const units = data?.units ?? [];
  const next = () => {
    const index = units.findIndex(({ _id }) => _id === favoriteUnit?._id);
    if (units.length) handleChangeFavoriteUnit(units[(index + 1) % units.length]);
  };
  return (
    <Section title="Loja do clube">
      <UnitSelectViewContainer loading={isLoading} onTouch={next} />
      <UnitSelectViewContainer loading={isLoading} records={12} onTouch={next} />
      <Button size="sm" onPress={() => setLoading(!isLoading)}>
        {isLoading ? 'Mostrar' : 'Carregar'}
      </Button>
    </Section>
  );
}

/** What the club's screens are made of. */
export default () => (
  <WholeApp>
    <Gallery title="Clube">
      <UnitLines />
    </Gallery>
  </WholeApp>
);
