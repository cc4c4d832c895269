import { createContext, useContext, useEffect, useMemo, useState, type PropsWithChildren } from 'react';
import { Keyboard } from 'react-native';
import { BottomSheet } from '../BottomSheet/BottomSheet';
import { ContentSheet } from '../BottomSheet/ContentSheet';
import { ActionContent, type Question } from './ActionContent';
import {
  initialSheets,
  withoutQuestion,
  withoutSheet,
  withQuestion,
  withSheet,
  type SheetRequest,
} from './sheetState';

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
