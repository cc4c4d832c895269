import type { ComponentType } from 'react';
import type { ColorValue } from '~/theme/colors';
import type { Question } from './ActionContent';

export type SheetRequest = {
  content: ComponentType;
  title?: string;
  titleColor?: ColorValue;
  /** Without them the sheet keeps the last heights. */
  snapPoints?: (string | number)[];
  /** Runs when the sheet closes while it shows this content. */
  onClose?: () => void;
  isClosable?: boolean;
};

const nothing = () => {};

/** The shared sheet and the question before an action, of which one is `mounted` at a time. */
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

export const initialSheets: Sheets = {
  isOpen: false,
  isQuestionOpen: false,
  opening: 0,
  snapPoints: ['50%'],
  isClosable: false,
  onClose: nothing,
};

export const withSheet = (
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

export const withoutSheet = (sheets: Sheets): Sheets => ({
  ...sheets,
  mounted: undefined,
  isOpen: false,
  isQuestionOpen: false,
  title: '',
  Content: undefined,
  onClose: nothing,
});

export const withoutQuestion = (sheets: Sheets): Sheets => ({
  ...sheets,
  mounted: undefined,
  isQuestionOpen: false,
  title: '',
  question: undefined,
});

export const withQuestion = (sheets: Sheets, question: Question): Sheets =>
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
