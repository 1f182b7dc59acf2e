import { ZudContainer, type ZudContainerProps } from '@/ui/layout/ZudContainer';
import { ZudSelectableButton, type ZudSelectableButtonProps } from './ZudSelectableButton';

type ZudSelectableButtonListProps<Value> = Omit<ZudContainerProps, 'children'> & {
  buttons: (ZudSelectableButtonProps & { value: Value; getKey: () => string })[];
  selectedValue?: Value;
  onSelectButton: (value: Value) => void;
  wideButtons?: boolean;
};

/** Buttons of which the one that stands for the selected value is marked. */
export function ZudSelectableButtonList<Value>({
  buttons,
  selectedValue,
  onSelectButton,
  wideButtons,
  ...container
}: ZudSelectableButtonListProps<Value>) {
  return (
    <ZudContainer flex={1} flexDirection="row" gap={4} alignItems="center" fullWidth {...container}>
      {buttons.map(({ value, getKey, ...button }) => (
        <ZudSelectableButton
          key={getKey()}
          isSelected={value === selectedValue}
          onPress={() => onSelectButton(value)}
          isWide={wideButtons}
          {...button}
        />
      ))}
    </ZudContainer>
  );
}
