import { ZudContainer, type ZudContainerProps } from '@/ui/layout/ZudContainer';
import { useButtonShare } from './useButtonShare';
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
  flexDirection = 'row',
  ...container
}: ZudSelectableButtonListProps<Value>) {
  const share = useButtonShare();
  const place = flexDirection === 'row' ? wideButtons !== false && share : { fullWidth: true };

  return (
    <ZudContainer
      flex={1}
      flexDirection={flexDirection}
      flexWrap={flexDirection === 'row' ? 'wrap' : undefined}
      gap={4}
      alignItems="center"
      fullWidth
      {...container}
    >
      {buttons.map(({ value, getKey, ...button }) => (
        <ZudContainer key={getKey()} {...place}>
          <ZudSelectableButton
            isSelected={value === selectedValue}
            onPress={() => onSelectButton(value)}
            isWide={wideButtons}
            {...button}
          />
        </ZudContainer>
      ))}
    </ZudContainer>
  );
}
