import type { TextInput } from 'react-native';

/** A phone's text field keeps its caret by itself when its text is replaced. */
export function showMasked(_field: TextInput | null, _masked: string): void {}
