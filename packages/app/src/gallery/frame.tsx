/*
 * Tries out screens, sheets, messages and menus under different retailer themes. FramePage holds
 * the retailer and the text scale and supplies the resulting theme; Frame asks for changes through
 * its callbacks. Frame in turn switches between three screens by its own state, without the
 * navigator, and its Screens section tells it which to show.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BackButton } from '~/components/kit/BackButton/BackButton';
import { BottomSheetProvider } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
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
import { GestureRoot } from '~/platform/GestureRoot';
import { useFontsReady } from '~/theme/fonts';
import { themeOf } from '~/theme/theme';
import { ThemeContext } from '~/theme/ThemeContext';
import { NavigationContainer } from '~/navigation/navigators';
import { OverlayHost } from '~/platform/overlay';
import { enlarged, Row, Section } from './Gallery';
import { retailers } from './retailers';
import { OwnSheets, SharedSheets } from './Sheets';

const nothing = () => {};

/**
 * Used by all three dropdowns in Popups. The last entry sets hideOption, so the flag is exercised
 * in each of them.
 */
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

/**
 * Calls useSnackBar twice, so messages come from two separate callers: `first` sends success and
 * danger, `second` sends warning and info. Pressing buttons of both in a row shows how their
 * messages follow or replace one another. The long text tests wrapping.
 */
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

/**
 * The two screens are chosen in Frame through onChoose, which removes this section from view. The
 * error modal stays here, with a flag of its own.
 */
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

/**
 * 'parts' is the start page, to which `back` returns; the other two replace it.
 */
type ScreenName = 'parts' | 'scroll' | 'empty';

/**
 * Both callbacks change state in FramePage, above the theme context, so the whole page is drawn
 * anew with the new theme.
 */
type FrameProps = { onRetailer: (name: string) => void; onLarge: () => void };

function Frame({ onRetailer, onLarge }: FrameProps) {
  const [shown, setShown] = useState<ScreenName>('parts');
  // Number of blocks of 12 cards on the scrolling screen: 3 gives 36 cards. Refreshing sets it
  // back to 1. It lives in Frame, so going back and opening the screen again keeps the length
  // reached.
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
  // Reaching the end adds one block to the count of the current render, so two calls before the
  // next render still add just one.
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
  // The button names are the keys of retailers, the same keys that `themes` is built from, so each
  // press finds a theme.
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

/**
 * Worked out once on loading, one theme per retailer, so switching is a mere lookup and returns
 * the same object for the same name.
 */
const themes = Object.fromEntries(Object.entries(retailers).map(([name, colors]) => [name, themeOf(colors)]));

/** Screens, sheets, messages and menus, to be opened and closed by hand. */
export default function FramePage() {
  // Has to be a key of retailers; with another name the lookup below would give no theme.
  const [retailer, setRetailer] = useState('Pomarim');
  // Toggled by the 200 % button and independent of the retailer, so the larger size stays on when
  // the theme is switched.
  const [isLarge, setLarge] = useState(false);
  const theme = themes[retailer];
  // Called without using its result, so unlike WholeApp this page is drawn before the fonts are
  // ready.
  useFontsReady();
  // ThemeContext is placed outside the snack bar, navigation, overlay and sheet providers, so what
  // they draw can read the chosen theme too.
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
});
