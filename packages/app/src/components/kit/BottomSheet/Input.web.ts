/** A browser makes room for the keyboard by itself. */
export { TextInput as Input } from 'react-native';
