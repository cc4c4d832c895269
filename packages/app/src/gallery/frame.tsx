import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BackButton } from '~/components/kit/BackButton/BackButton';
import { BottomSheet } from '~/components/kit/BottomSheet/BottomSheet';
import { SheetList } from '~/components/kit/BottomSheet/lists';
import { ContentSheet, Input, ScrollView } from '~/components/kit/BottomSheet/ContentSheet';
import {
  BottomSheetProvider,
  useBottomSheet,
} from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { Button } from '~/components/kit/Button/Button';
import { Card } from '~/components/kit/Card/Card';
import { Container } from '~/components/kit/Container/Container';
import { DropdownButton } from '~/components/kit/DropdownButton/DropdownButton';
import { ErrorModal } from '~/components/kit/ErrorModal/ErrorModal';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { SnackBarProvider } from '~/components/kit/SnackBar/SnackBarProvider';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { Text } from '~/components/kit/Text/Text';
import { Tooltip } from '~/components/kit/Tooltip/Tooltip';
import { ConnectionProvider } from '~/contexts/connection/ConnectionProvider';
import { useAvailableHeight } from '~/hooks/useAvailableHeight';
import { GestureRoot } from '~/platform/GestureRoot';
import { useFontsReady } from '~/theme/fonts';
import { themeOf } from '~/theme/theme';
import { ThemeContext } from '~/theme/ThemeContext';
import { NavigationContainer } from '~/navigation/navigators';
import { OverlayHost } from '~/platform/overlay';
import { enlarged, Row, Section } from './Gallery';
import { retailers } from './retailers';

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const variations = ['Inteiro', 'Metade', 'Fatiado'];

const Variations = () => (
  <>
    <Text color="gray.600">Queijo minas frescal</Text>
    {variations.map((name) => (
      <Text key={name} fontSize="lg" fontWeight="600" my="t3">
        {name}
      </Text>
    ))}
  </>
);

type SheetName = 'content' | 'fixed' | 'list' | 'terms' | 'field' | 'tall';

function OwnSheets() {
  const [shown, setShown] = useState<SheetName>();
  const [headerHeight, setHeaderHeight] = useState(0);
  const sheet = (name: SheetName) => ({
    open: shown === name,
    onClose: () => setShown((current) => (current === name ? undefined : current)),
  });
  return (
    <Section title="Folhas de uma tela">
      <Row>
        <Button onPress={() => setShown('content')}>Variação</Button>
        <Button onPress={() => setShown('fixed')}>Altura fixa</Button>
        <Button onPress={() => setShown('list')}>Lista</Button>
        <Button onPress={() => setShown('terms')}>Termos</Button>
        <Button onPress={() => setShown('field')}>Campo</Button>
        <Button onPress={() => setShown('tall')}>Mais alta que a tela</Button>
      </Row>
      <ContentSheet {...sheet('content')} title="Escolha a variação">
        <Variations />
      </ContentSheet>
      <BottomSheet {...sheet('fixed')} title="Escolha a variação" description="Queijos">
        <Variations />
      </BottomSheet>
      <BottomSheet {...sheet('list')} title="Cidade">
        <SheetList
          data={Array.from({ length: 200 }, (_, index) => `Cidade ${index + 1}`)}
          renderItem={({ item }: { item: string }) => (
            <Text fontSize="md" my="t3">
              {item}
            </Text>
          )}
        />
      </BottomSheet>
      <BottomSheet
        {...sheet('terms')}
        title="Termos e condições"
        snapPoints={['95%']}
        scrollable
        isClosable={false}
      >
        {Array.from({ length: 30 }, (_, index) => (
          <Text key={index} mb="t3">
            {index + 1}. Ao usar o aplicativo, você concorda com as regras do clube e com a entrega das
            compras.
          </Text>
        ))}
        <Button onPress={() => setShown(undefined)}>Aceitar</Button>
      </BottomSheet>
      <ContentSheet {...sheet('field')} title="Observação" skipKeyboardClose>
        <Input placeholder="Bem maduro, por favor" aria-label="Observação" style={styles.field} />
        <Button mt="t4" onPress={() => setShown(undefined)}>
          Salvar
        </Button>
      </ContentSheet>
      <ContentSheet {...sheet('tall')} title="Muitas variações" onHeaderLayout={setHeaderHeight}>
        <ScrollView style={{ maxHeight: useAvailableHeight(headerHeight + 60) }}>
          {Array.from({ length: 12 }, (_, index) => (
            <Variations key={index} />
          ))}
        </ScrollView>
      </ContentSheet>
    </Section>
  );
}

function SharedSheets() {
  const { showBottomSheet, showBottomSheetAction, isBottomSheetOpen } = useBottomSheet();
  const { showSnackbar } = useSnackBar();
  const remove = async () => {
    await wait(1500);
    showSnackbar('Lista excluída', 'success');
  };
  return (
    <Section title={`Folhas do aplicativo (${isBottomSheetOpen ? 'aberta' : 'fechada'})`}>
      <Row>
        <Button
          onPress={() =>
            showBottomSheet({ content: Variations, title: 'Escolha a variação', snapPoints: ['50%'] })
          }
        >
          Compartilhada
        </Button>
        <Button
          onPress={() =>
            showBottomSheetAction({
              title: 'Excluir a lista "Churrasco de domingo"?',
              buttonTitle: 'component.button.delete',
              action: remove,
            })
          }
        >
          Pergunta
        </Button>
      </Row>
    </Section>
  );
}

const nothing = () => {};

const cartMenu = [
  { label: 'Adicionar à lista', onClick: nothing },
  { label: 'Editar observação', onClick: nothing },
  { label: 'Escondida', onClick: nothing, hideOption: true },
];

const Popups = () => (
  <Section title="Menus e dicas">
    <Container flexDirection="row" alignItems="center" justifyContent="space-between">
      <DropdownButton menuOptions={cartMenu} toRight />
      <DropdownButton menuOptions={cartMenu} iconName="list-ul" label="Minhas listas" showArrow />
      <Tooltip.Root>
        <Tooltip.Trigger iconName="circle-info" size="md" />
        <Tooltip.Content>
          <Text fontSize="xs" fontWeight="500">
            component.tooltip.sales_price
          </Text>
        </Tooltip.Content>
      </Tooltip.Root>
      <DropdownButton menuOptions={cartMenu} />
    </Container>
  </Section>
);

function Messages() {
  const first = useSnackBar();
  const second = useSnackBar();
  return (
    <Section title="Avisos">
      <Row>
        <Button onPress={() => first.showSnackbar('Produto adicionado à lista', 'success')}>Sucesso</Button>
        <Button onPress={() => first.showSnackbar('Oferta limitada a 3 unidades', 'danger')}>Erro</Button>
        <Button onPress={() => second.showSnackbar('Vendas pausadas nesta loja', 'warning')}>Atenção</Button>
        <Button
          onPress={() =>
            second.showSnackbar(
              'Seu pedido saiu para entrega e chega entre 14h e 16h. Acompanhe na tela de pedidos.',
              'info',
            )
          }
        >
          Informação
        </Button>
      </Row>
    </Section>
  );
}

function Screens({ onChoose }: { onChoose: (name: ScreenName) => void }) {
  const [hasFailed, setFailed] = useState(false);
  return (
    <Section title="Telas">
      <Row>
        <Button onPress={() => onChoose('scroll')}>Com rolagem</Button>
        <Button onPress={() => onChoose('empty')}>Vazia</Button>
        <Button onPress={() => setFailed(true)}>Erro inesperado</Button>
      </Row>
      <ErrorModal show={hasFailed} onClose={() => setFailed(false)} />
    </Section>
  );
}

type ScreenName = 'parts' | 'scroll' | 'empty';

type FrameProps = { onRetailer: (name: string) => void; onLarge: () => void };

function Frame({ onRetailer, onLarge }: FrameProps) {
  const [shown, setShown] = useState<ScreenName>('parts');
  const [pages, setPages] = useState(1);
  const back = () => setShown('parts');

  if (shown === 'empty') {
    return (
      <Screen noScroll backgroundColor="white">
        <BackButton onPress={back} />
        <NegativeScreen
          title="Nada por aqui"
          subtitle="Nenhum produto com esse nome. Tente outra palavra."
          afterComponent={<Button onPress={back}>Ver os departamentos</Button>}
        />
      </Screen>
    );
  }
  if (shown === 'scroll') {
    return (
      <Screen
        title="Meus endereços"
        refreshControlEnable
        onRefreshScrollView={() => setPages(1)}
        onEndReached={() => setPages(pages + 1)}
        Footer={
          <Container p="t5" bg="white">
            <Button size="lg" onPress={back}>
              component.button.back
            </Button>
          </Container>
        }
      >
        {Array.from({ length: pages * 12 }, (_, index) => (
          <Card key={index} mb="t3">
            <Text fontWeight="600">Rua das Acácias, {index + 1}</Text>
          </Card>
        ))}
      </Screen>
    );
  }
  return (
    <Screen>
      <Row>
        {Object.keys(retailers).map((name) => (
          <Button key={name} size="sm" variant="cancel" onPress={() => onRetailer(name)}>
            {name}
          </Button>
        ))}
        <Button size="sm" variant="cancel" onPress={onLarge}>
          200 %
        </Button>
      </Row>
      <OwnSheets />
      <SharedSheets />
      <Messages />
      <Popups />
      <Screens onChoose={setShown} />
    </Screen>
  );
}

const themes = Object.fromEntries(Object.entries(retailers).map(([name, colors]) => [name, themeOf(colors)]));

/** Screens, sheets, messages and menus, to be opened and closed by hand. */
export default function FramePage() {
  const [retailer, setRetailer] = useState('Pomarim');
  const [isLarge, setLarge] = useState(false);
  const theme = themes[retailer];
  useFontsReady();
  return (
    <GestureRoot style={styles.page}>
      <SafeAreaProvider>
        <ConnectionProvider>
          <ThemeContext value={isLarge ? enlarged(theme) : theme}>
            <SnackBarProvider>
              <NavigationContainer>
                <OverlayHost>
                  <BottomSheetProvider>
                    <Frame onRetailer={setRetailer} onLarge={() => setLarge(!isLarge)} />
                  </BottomSheetProvider>
                </OverlayHost>
              </NavigationContainer>
            </SnackBarProvider>
          </ThemeContext>
        </ConnectionProvider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f5f5f5' },
  field: { borderWidth: 1, borderColor: '#CBD5E0', borderRadius: 16, padding: 14, fontSize: 16 },
});
