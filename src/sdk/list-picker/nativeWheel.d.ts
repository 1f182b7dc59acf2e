declare module '@react-native-picker/picker/js/RNCPickerNativeComponent' {
  import type { ColorValue, HostComponent, NativeSyntheticEvent, ProcessedColorValue, ViewProps } from 'react-native';

  const NativeWheel: HostComponent<
    ViewProps & {
      items: readonly { label: string; value: number; textColor?: ProcessedColorValue | null }[];
      selectedIndex: number;
      onChange: (event: NativeSyntheticEvent<{ newIndex: number }>) => void;
      numberOfLines: number;
      color: ColorValue;
    }
  >;
  export default NativeWheel;
}
