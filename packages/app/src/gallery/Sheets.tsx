/*
 * Tries out the app's bottom sheets with sample content of various lengths. `OwnSheets` renders
 * its sheets itself and keeps the name of the open one in its state. `SharedSheets` renders none:
 * it asks for them through `useBottomSheet`, passing a component to show or an action to confirm.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '~/components/kit/BottomSheet/BottomSheet';
import { ContentSheet, Input, ScrollView } from '~/components/kit/BottomSheet/ContentSheet';
import { SheetList } from '~/components/kit/BottomSheet/lists';
import { useBottomSheet } from '~/components/kit/BottomSheetProvider/BottomSheetProvider';
import { Button } from '~/components/kit/Button/Button';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { Text } from '~/components/kit/Text/Text';
import { useAvailableHeight } from '~/hooks/useAvailableHeight';
import { Row, Section } from './Gallery';

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const variations = ['Inteiro', 'Metade', 'Fatiado'];

/**
 * Takes no props, because `SharedSheets` passes the component itself as `content`, not an element
 * with props.
 */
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

/** Sheets that belong to a screen. */
export function OwnSheets() {
  // A single name for all the sheets, so at most one is open; undefined means none.
  const [shown, setShown] = useState<SheetName>();
  // The height that the 'tall' sheet reports for its header, 0 until then. With a header of 50,
  // its list asks `useAvailableHeight` for the room beside 110. That hook is called within the
  // JSX, so the list must not be rendered conditionally: hooks have to run in the same order at
  // each render.
  const [headerHeight, setHeaderHeight] = useState(0);
  // The props that tie a sheet to the state. While `shown` is 'list', only `sheet('list')` has
  // `open: true`.
  const sheet = (name: SheetName) => ({
    open: shown === name,
    // Clears the state only if this sheet is still the one shown. If 'list' is opened while
    // 'content' is closing, a late `onClose` of 'content' finds 'list' and leaves it open. The
    // updater function is needed for this, as `shown` could be out of date by then.
    onClose: () => setShown((current) => (current === name ? undefined : current)),
  });
  // The buttons in the 'terms' and 'field' sheets close them by clearing the state directly. The
  // 200 cities and 30 paragraphs are there to give the list and the terms something to scroll.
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

/** The app's shared sheet and its question before an action. */
export function SharedSheets() {
  // `isBottomSheetOpen` appears in the section's title, which makes the provider's state visible.
  const { showBottomSheet, showBottomSheetAction, isBottomSheetOpen } = useBottomSheet();
  const { showSnackbar } = useSnackBar();
  // The promise settles only after 1.5 seconds, so the question can be seen with an action that
  // takes time. The message comes after the wait, as it would after a real deletion.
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

const styles = StyleSheet.create({
  field: { borderWidth: 1, borderColor: '#CBD5E0', borderRadius: 16, padding: 14, fontSize: 16 },
});
