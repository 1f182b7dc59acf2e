import { environment } from '@/core/environment/environment';
import { PauseLoading } from '@/core/loading/PauseLoading';
import { PrecompiledScreen } from './PrecompiledScreen';

type StartUpScreenProps = { header: string; body: string } & (
  | { button: string; onPress: () => void }
  | { button?: undefined; onPress?: undefined }
);

/** Takes the place of the app when it can't start, in the colours of the build. */
export function StartUpScreen({ header, body, button, onPress }: StartUpScreenProps) {
  return (
    <PauseLoading>
      <PrecompiledScreen
        image={environment.images.icon}
        header={header}
        body={body}
        button={button ? { text: button, action: onPress, color: environment.screens.buttonColor } : undefined}
      />
    </PauseLoading>
  );
}
