import {
  createContext,
  useContext,
  useEffect,
  useMemo,
  useState,
  type ComponentType,
  type PropsWithChildren,
} from 'react';
import { Keyboard } from 'react-native';
import type { ColorValue } from '~/theme/colors';
import { BottomSheet } from '../BottomSheet/BottomSheet';
import { ContentSheet } from '../BottomSheet/ContentSheet';
import { ActionContent, type Question } from './ActionContent';

type SheetRequest = {
  content: ComponentType;
  title?: string;
  titleColor?: ColorValue;
  /** Without them the sheet keeps the last heights. */
  snapPoints?: (string | number)[];
  /** Runs when the sheet closes while it shows this content. */
  onClose?: () => void;
  isClosable?: boolean;
};

type BottomSheetContextValue = {
  /**
   * Shows a component in the app's shared sheet, or replaces the content of the open sheet. It is meant for hooks, which
   * render nothing themselves. The content is rendered outside of all screens, so it can't read their contexts.
   */
  showBottomSheet: (request: SheetRequest) => void;
  handleCloseBottomSheet: () => void;
  /** Asks before it runs an action. While a question shows, a second call only closes it. */
  showBottomSheetAction: (question: Question) => void;
  isBottomSheetOpen: boolean;
};

const nothing = () => {};

type Sheets = {
  mounted?: 'custom' | 'action';
  isOpen: boolean;
  isQuestionOpen: boolean;
  /** Counts the requests: each new number keeps a sheet open that had begun to close. */
  opening: number;
  title?: string;
  titleColor?: ColorValue;
  Content?: ComponentType;
  snapPoints: (string | number)[];
  isClosable: boolean;
  onClose: () => void;
  question?: Question;
};

const initialSheets: Sheets = {
  isOpen: false,
  isQuestionOpen: false,
  opening: 0,
  snapPoints: ['50%'],
  isClosable: false,
  onClose: nothing,
};

const withSheet = (
  sheets: Sheets,
  { content, isClosable = true, onClose = nothing, ...request }: SheetRequest,
): Sheets => ({
  ...sheets,
  mounted: 'custom',
  isOpen: true,
  opening: sheets.opening + 1,
  title: request.title || sheets.title,
  titleColor: request.titleColor,
  Content: content,
  snapPoints: request.snapPoints ?? sheets.snapPoints,
  isClosable,
  onClose,
});

const withoutSheet = (sheets: Sheets): Sheets => ({
  ...sheets,
  mounted: undefined,
  isOpen: false,
  isQuestionOpen: false,
  title: '',
  Content: undefined,
  onClose: nothing,
});

const withoutQuestion = (sheets: Sheets): Sheets => ({
  ...sheets,
  mounted: undefined,
  isQuestionOpen: false,
  title: '',
  question: undefined,
});

const withQuestion = (sheets: Sheets, question: Question): Sheets =>
  sheets.isQuestionOpen
    ? withoutQuestion(sheets)
    : {
        ...sheets,
        mounted: 'action',
        isQuestionOpen: true,
        opening: sheets.opening + 1,
        title: question.title,
        question,
      };

const BottomSheetContext = createContext({} as BottomSheetContextValue);

export const useBottomSheet = () => useContext(BottomSheetContext);

/** The app's shared sheet and its question before an action; one of the two shows at a time. */
export function BottomSheetProvider({ children }: PropsWithChildren) {
  const [sheets, setSheets] = useState(initialSheets);
  const { mounted, onClose, opening, Content, question } = sheets;
  const isBottomSheetOpen = sheets.isOpen || sheets.isQuestionOpen;

  const closeQuestion = () => setSheets(withoutQuestion);

  useEffect(() => {
    if (!isBottomSheetOpen) return;
    // a field that was pressed just before opens its keyboard late
    const timer = setTimeout(Keyboard.dismiss, 250);
    return () => clearTimeout(timer);
  }, [isBottomSheetOpen, opening]);

  const value = useMemo(
    () => ({
      showBottomSheet: (request: SheetRequest) => setSheets((current) => withSheet(current, request)),
      handleCloseBottomSheet() {
        onClose();
        setSheets(withoutSheet);
      },
      showBottomSheetAction: (asked: Question) => setSheets((current) => withQuestion(current, asked)),
      isBottomSheetOpen,
    }),
    [onClose, isBottomSheetOpen],
  );

  return (
    <BottomSheetContext value={value}>
      {children}
      {mounted === 'custom' && (
        <BottomSheet
          open={sheets.isOpen}
          opening={opening}
          title={sheets.title}
          titleColor={sheets.titleColor}
          snapPoints={sheets.snapPoints}
          isClosable={sheets.isClosable}
          onClose={value.handleCloseBottomSheet}
        >
          {Content && <Content />}
        </BottomSheet>
      )}
      {mounted === 'action' && question && (
        <ContentSheet open label={question.title} onClose={closeQuestion}>
          <ActionContent {...question} onClose={closeQuestion} />
        </ContentSheet>
      )}
    </BottomSheetContext>
  );
}
