/*
 * Shows the list-like components with made-up data: carousels, rows, a long store list,
 * pagination, totals and a tutorial. The data is built once at module level, so it keeps its
 * identity between renders. Each section that changes on touch holds its own state, while the
 * refresh flag of the store list lives in the page itself. No section fetches records; only the
 * picture addresses point to the server.
 */
import { useState } from 'react';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { CheckboxBase } from '~/components/kit/Checkbox/CheckboxBase';
import { DropdownButton } from '~/components/kit/DropdownButton/DropdownButton';
import { Card } from '~/components/kit/Card/Card';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Container } from '~/components/kit/Container/Container';
import { Image } from '~/components/kit/Image/Image';
import { List } from '~/components/kit/List/List';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { Pagination } from '~/components/kit/Pagination/Pagination';
import { RoundedIcon } from '~/components/kit/RoundedIcon/RoundedIcon';
import { SnapCarousel } from '~/components/kit/SnapCarousel/SnapCarousel';
import { Swiper } from '~/components/kit/Swiper/Swiper';
import { Tag } from '~/components/kit/Tag/Tag';
import { Text } from '~/components/kit/Text/Text';
import { Totalizer } from '~/components/kit/Totalizer/Totalizer';
import { Button } from '~/components/kit/Button/Button';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { endpoint } from '~/client/endpoint';
import { Gallery, Section } from './Gallery';

/**
 * One shared handler for controls that must be pressable but have no effect here.
 */
const nothing = () => {};

/**
 * Every third store, starting with the first, gets the long address, so short and long subtitles
 * mix as the list scrolls: index 0 is "Loja 1" with the long one, indexes 1 and 2 have the short
 * one.
 */
const stores = Array.from({ length: 500 }, (_, index) => ({
  id: `${index}`,
  name: `Loja ${index + 1}`,
  address: index % 3 ? 'Centro, Campinas - SP' : 'Rua das Acácias, 900, Jardim das Palmeiras, Campinas - SP',
}));

/**
 * The leading slash makes the path start at the root of the endpoint's host, so any path in the
 * endpoint itself is dropped.
 */
const picture = (name: string) => new URL(`/pictures/pomarim/${name}.svg`, endpoint).href;

const banners = ['feira', 'cafe', 'churrasco'];

const departments = ['Hortifrúti', 'Padaria', 'Açougue', 'Frios', 'Bebidas', 'Limpeza', 'Pet', 'Bebê'];

/**
 * Ids run from "1" to "40" and prices from 7.9 to 46.9, one apart.
 */
const products = Array.from({ length: 40 }, (_, index) => ({ id: `${index + 1}`, price: 7.9 + index }));

/**
 * Each pair is a title and the last part of a picture name, so 'cesta' becomes the picture
 * tutorial-cesta. Only the third step, index 2, carries the closing button; the others get false,
 * which React renders as nothing. The index test has to move if a step is added after the last.
 */
const steps = [
  ['A feira vai até você', 'cesta'],
  ['Ou passe e retire', 'retirada'],
  ['Por onde começamos?', 'inicio'],
].map(([title, name], index) => ({
  title,
  image: picture(`tutorial-${name}`),
  text: 'Escolha frutas, verduras e tudo da despensa. A gente separa com cuidado e entrega no horário que você marcar.',
  addInContent: index === 2 && (
    <Button size="lg" variant="primary" onPress={nothing}>
      Finalizar tutorial
    </Button>
  ),
}));

/**
 * These are components, not elements, because ListItem takes its prefix and suffix as component
 * types. Defining them at module level keeps their identity stable; made inside a render, they
 * would be new types each time and React would remount them.
 */
const CreditCard = () => <AwesomeIcon icon="credit-card" size="2xl" />;
const StorePin = () => <RoundedIcon name="store" />;
const Go = () => <AwesomeIcon icon="caret-right" size="2xl" color="client.secondary.backgroundColor" />;

/**
 * Takes an object with an item field, the shape in which List hands over its entries. Being
 * defined outside the page, it stays the same function when the refresh flag renders the page
 * again.
 */
const StoreRow = ({ item }: { item: (typeof stores)[number] }) => (
  <ListItem
    title={item.name}
    subtitle={item.address}
    raw
    PrefixComponent={StorePin}
    py="t3"
    testID="store"
    onPress={nothing}
  />
);

function Rows() {
  // Pressing the second row sets this and nothing sets it back, so the row stays in its loading
  // state until the page is mounted again.
  const [isLoading, setLoading] = useState(false);
  return (
    <Section title="Linhas">
      <Card py="t2">
        <ListItem
          title="Cartão de crédito"
          PrefixComponent={CreditCard}
          SuffixComponent={Go}
          onPress={nothing}
        />
        <ListItem
          title="Loja Estação"
          subtitle="Toque para carregar"
          loading={isLoading}
          onPress={() => setLoading(true)}
        />
        <ListItem title="Loja Lago" subtitle="Sem entrega hoje" SuffixComponent={Go} disabled />
        <ListItem
          title="Arroz integral"
          controlBefore={<CheckboxBase accessibilityLabel="Arroz integral" />}
          controlAfter={<DropdownButton menuOptions={[{ label: 'Excluir', onClick: nothing }]} />}
          onPress={nothing}
        />
        <ListItem title="Dinheiro" justifyContent="space-between" SuffixComponent={Go} onPress={nothing} />
      </Card>
    </Section>
  );
}

function Pages() {
  // Starts at 4 of 10, so there are pages on both sides of the current one. Pagination gets the
  // number as a prop and reports presses; the page changes only through this state.
  const [page, setPage] = useState(4);
  return (
    <Section title="Páginas">
      <Pagination
        currentPage={page}
        totalPages={10}
        onPressPrevButton={() => setPage(page - 1)}
        onPressNextButton={() => setPage(page + 1)}
        onPressPageButton={setPage}
      />
    </Section>
  );
}

/**
 * The figures agree with each other: 2% of 111.43 is 2.23, 10% is 11.14, and 111.43 + 2.23 - 11.14
 * = 102.52. The discount is passed as a positive number with showMinusSign, and the freight shows
 * that a value may also be text.
 */
const Amounts = () => (
  <Section title="Valores">
    <Totalizer
      totalizerInfo={{
        totals: [
          { label: 'Valor dos itens', value: 111.43 },
          { label: 'Taxa de serviço(2%)', value: 2.23 },
          { label: 'Cupom de desconto(10%)', value: 11.14, showMinusSign: true, action: nothing },
          { label: 'Frete', value: 'Grátis' },
        ],
        total: 102.52,
        disclaimerText: 'O frete será calculado na próxima etapa.',
        warningText: 'Faltam somente R$ 12,40 para o valor mínimo',
      }}
      NestedButton={<Button onPress={nothing}>Avançar</Button>}
    />
  </Section>
);

export default function Lists() {
  const [isRefreshing, setRefreshing] = useState(false);
  // Stands in for a reload: the flag goes up at once and comes down after 1.5 seconds, while the
  // stores stay the same.
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1500);
  };
  // In the departments carousel, currentIndex 6 points at 'Pet', counted from zero, which is also
  // the one tag drawn as primary; reordering the departments would part the two. Product prices
  // are rounded to two decimals before the point becomes a comma, so 7.9 reads "R$ 7,90". The
  // featured combo has its own renderer because it has no price or number like the entries in
  // products.
  return (
    <Gallery title="Listas">
      <Container mx={-16} mt="t4" gap="t4">
        <SnapCarousel
          data={banners}
          keyExtractor={(name) => name}
          renderItem={(name) => (
            <Touchable accessibilityLabel={`Banner ${name}`} onPress={nothing} flex={1}>
              <Image source={{ uri: picture(`banner-${name}`) }} alt="" flex={1} />
            </Touchable>
          )}
        />
        <Carousel
          data={departments}
          keyExtractor={(name) => name}
          paddingHorizontal="t4"
          currentIndex={6}
          renderItem={(name) => <Tag variant={name === 'Pet' ? 'primary' : undefined}>{name}</Tag>}
        />
        <Carousel
          data={products}
          keyExtractor={({ id }) => id}
          slidesPerView={2.35}
          paddingHorizontal="t4"
          featuredItem={{ id: 'combo' }}
          renderFeaturedItem={() => (
            <Container flex={1} width={210} p="t4" borderRadius={8} colorScheme="PRIMARY" schemeMode="light">
              <Text raw fontWeight="700">
                Café completo
              </Text>
            </Container>
          )}
          renderItem={({ id, price }) => (
            <Touchable accessibilityLabel={`Produto ${id}`} testID="product" onPress={nothing}>
              <Card height={224} alignItems="center" justifyContent="center" borderRadius={8} gap="t2">
                <AwesomeIcon icon="apple-whole" size={72} color="client.primary.backgroundColor" />
                <Text raw fontSize="md" fontWeight="500">
                  Produto {id}
                </Text>
                <Text raw fontSize="lg" fontWeight="700">
                  R$ {price.toFixed(2).replace('.', ',')}
                </Text>
              </Card>
            </Touchable>
          )}
        />
      </Container>
      <Rows />
      <Section title="500 lojas">
        <Card height={420} py="t0">
          <List
            data={stores}
            keyExtractor={({ id }) => id}
            renderItem={StoreRow}
            header={<Text my="t4">Todas as lojas da rede</Text>}
            pinnedHeader={
              <Container bg="white" py="t2">
                <Text fontWeight="700">Lojas</Text>
              </Container>
            }
            onRefresh={refresh}
            isRefreshing={isRefreshing}
            testID="stores"
          />
        </Card>
      </Section>
      <Pages />
      <Amounts />
      <Section title="Tutorial">
        <Container height={640} mx={-16}>
          <Swiper steps={steps} controlsProps={{ dotsTouchable: true }} />
        </Container>
      </Section>
    </Gallery>
  );
}
