// The sheet's own field fails in browsers when it loses the focus, and they keep focused fields in sight by themselves.
export { TextInput as SheetTextInput } from 'react-native';
