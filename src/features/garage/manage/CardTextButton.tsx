import { ZudButton } from '@/ui';

interface CardTextButtonProps {
  label: string;
  onPress: () => void;
  testID?: string;
}

/** What can be done about the fact on a card. */
export function CardTextButton(props: CardTextButtonProps) {
  return <ZudButton {...props} buttonType="text" colorType="accent" fontWeight="bold" textTransform="capitalize" />;
}
