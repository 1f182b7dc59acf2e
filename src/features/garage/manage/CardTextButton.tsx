import { ZudButton } from '@/ui';

interface CardTextButtonProps {
  label: string;
  onPress: () => void;
  testID?: string;
}

/** What can be done about the fact on a card. */
export function CardTextButton(props: CardTextButtonProps) {
  return (
    <ZudButton
      {...props}
      buttonType="text"
      colorType="accent"
      fontWeight="bold"
      textTransform="capitalize"
      buttonStyles={IN_LINE_WITH_THE_CARD}
    />
  );
}

/** The label ends where the card's content ends. */
const IN_LINE_WITH_THE_CARD = { marginRight: -24 };
