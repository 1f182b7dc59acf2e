import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkPageSwiper, EkText, ZudButton } from '@/ui';
import { EkDogWashPageView } from './EkDogWashPageView';

/** How the self-service station for dogs works, for who has their first code for it. */
export function DogWashOnboardingScreen() {
  return <EkPageSwiper testID={TEST_IDS.DogWashOnboardingScreen_EkPageSwiper} pages={PAGES} isModal={false} />;
}

const PAGES = [FirstTimePage, NoWaterPage, TowelPage, WhenFinishedPage, StopButtonPage, FinalPage];

function FirstTimePage() {
  return (
    <EkDogWashPageView
      imgSource={require('@assets/images/dog-wash-onboarding/dog-washing.png')}
      title="First time using the Dog Wash?"
      description="Here are some quick tips to lend a paw"
    />
  );
}

function NoWaterPage() {
  return (
    <EkDogWashPageView
      imgSource={require('@assets/images/dog-wash-onboarding/no-water.png')}
      title="No water coming out?"
      description="No problem! Just press the Gold Button on the back of the handle."
    />
  );
}

function TowelPage() {
  return (
    <EkDogWashPageView
      imgSource={require('@assets/images/dunbrisk-dog-towel.png')}
      title="Bring a towel to dry off before blow drying."
      description="Save some time and your pup will love the extra attention!"
    />
  );
}

function WhenFinishedPage() {
  return (
    <EkDogWashPageView
      imgSource={require('@assets/images/dog-wash-onboarding/tub.png')}
      title="When you're finished, please rinse the tub with the disinfectant setting."
      description="It's the safe thing to do and it's the right thing to do!"
    />
  );
}

function StopButtonPage() {
  return (
    <EkDogWashPageView
      imgSource={require('@assets/images/dog-wash-onboarding/stop.png')}
      imgStyle={{ maxWidth: 270 }}
      title="One last thing, be sure to hit the STOP button!"
      description="Don't want to waste any water, right?"
    />
  );
}

function FinalPage() {
  const { goBack } = useNavigation();
  return (
    <EkDogWashPageView imgSource={require('@assets/images/dunbrisk-dog.png')} title="Thanks for being a member!">
      <EkText testID={TEST_IDS.DogWashOnboardingScreen_CenteredText_A} size={16} style={styles.text}>
        We're excited to have you and can't wait to help you keep it clean!
      </EkText>
      <EkText testID={TEST_IDS.DogWashOnboardingScreen_CenteredText_B} size={16} style={[styles.text, styles.apart]}>
        Okay, now it's bath time!
      </EkText>
      <View style={styles.button}>
        <ZudButton
          testID={TEST_IDS.DogWashOnboardingScreen_EkButton_CloseModal}
          fullWidth
          label="Get washing!"
          onPress={goBack}
        />
      </View>
    </EkDogWashPageView>
  );
}

const styles = StyleSheet.create({
  text: { maxWidth: 500, textAlign: 'center' },
  apart: { marginVertical: 12 },
  button: { width: '100%', maxWidth: 500 },
});
