import { Fragment, type PropsWithChildren } from 'react';
import { Pressable, View } from 'react-native';
import { EkLoadingScreen, TEST_IDS, useZudTheme } from '@/core';
import { ZudButtonWide } from '@/ui/buttons/ZudButtonWide';
import { EkKeyboardAwareScrollView } from '@/ui/keyboard/EkKeyboardAwareScrollView';
import { useKeyboardTop } from '@/ui/keyboard/useKeyboardTop';
import { ZudDivider } from '@/ui/layout/ZudDivider';
import { DoubleTapShield } from '@/ui/modal/DoubleTapShield';
import { Bar, CIRCLE_SIZE, CircleComplete, CircleText, useBarWidth } from './StepIndicators';
import type { WizardTab } from './WizardTab';

type StatelessWizardProps = {
  /** The visible steps. */
  wizardTabs: WizardTab[];
  currentTabIndex: number;
  /** Gets the index of the step that is asked for. Whether the wizard moves is for its owner to decide. */
  handleNodePress: (index: number) => void;
  useScrollView?: boolean;
  /** On by default. */
  scrollEnabled?: boolean;
  testID?: string;
};

export function StatelessWizard({
  wizardTabs,
  currentTabIndex,
  handleNodePress,
  useScrollView = false,
  scrollEnabled = true,
  testID = TEST_IDS.StatelessWizard_View_Ancestor,
}: StatelessWizardProps) {
  const isKeyboardShown = Number.isFinite(useKeyboardTop());
  const step = wizardTabs[currentTabIndex];
  if (!step) {
    return <EkLoadingScreen />;
  }

  const navigation = { wizardTabs, currentTabIndex, handleNodePress };
  const scrolls = useScrollView && step.allowScrollViewOnStep !== false;
  const hasFooter = wizardTabs.length > 1 && !isKeyboardShown && !step.hideNav;

  return (
    <View testID={testID} style={{ flex: 1, backgroundColor: step.backgroundColor ?? '#FFF' }}>
      {/* A new one for each step, which then starts at its top. */}
      <Container key={step.key} scrolls={scrolls} scrollEnabled={scrollEnabled}>
        <StepNodes {...navigation} />
        {/* A step that scrolls by itself has to end where the buttons begin. */}
        <View
          testID={TEST_IDS.StatelessWizard_View_WizardContent}
          style={[{ width: '100%' }, scrolls ? { flexGrow: 1 } : { flex: 1 }]}
        >
          {step.component}
        </View>
      </Container>
      {hasFooter && <Footer {...navigation} step={step} />}
      {step.positionAbsoluteComponent}
      {/* The button that leads on lies where the next step has another one. */}
      <DoubleTapShield key={`shield of ${step.key}`} />
    </View>
  );
}

function Container({
  scrolls,
  scrollEnabled,
  children,
}: PropsWithChildren<{ scrolls: boolean; scrollEnabled: boolean }>) {
  return scrolls ? (
    <EkKeyboardAwareScrollView
      testID={TEST_IDS.StatelessWizard_EkKeyboardAwareScrollView}
      scrollEnabled={scrollEnabled}
      nestedScrollEnabled
      contentContainerStyle={{ flexGrow: 1 }}
    >
      {children}
    </EkKeyboardAwareScrollView>
  ) : (
    <View testID={TEST_IDS.StatelessWizard_View_Container} style={{ flex: 1 }}>
      {children}
    </View>
  );
}

type NavigationProps = Pick<StatelessWizardProps, 'wizardTabs' | 'currentTabIndex' | 'handleNodePress'>;

function StepNodes({ wizardTabs, currentTabIndex, handleNodePress }: NavigationProps) {
  const { colors } = useZudTheme();
  const hasNodes = wizardTabs.length > 1;
  const labelWidth = CIRCLE_SIZE + useBarWidth(wizardTabs.length);
  return (
    <View
      testID={TEST_IDS.StatelessWizard_View_TabIndeces}
      style={{
        width: '100%',
        flexDirection: 'row',
        alignItems: 'flex-start',
        justifyContent: 'center',
        zIndex: 1,
        backgroundColor: colors.surface,
        borderBottomWidth: 1,
        borderColor: colors.borderGray,
        // The labels hang below the nodes.
        ...(hasNodes && { paddingTop: 10, paddingBottom: 26 }),
      }}
    >
      {hasNodes &&
        wizardTabs.map((tab, index) => (
          <Fragment key={tab.label}>
            {index > 0 && (
              <View style={{ height: CIRCLE_SIZE, justifyContent: 'center' }}>
                <Bar numberOfNodes={wizardTabs.length} />
              </View>
            )}
            <Pressable
              testID={TEST_IDS.StatelessWizard_Pressable}
              accessibilityRole="button"
              aria-current={index === currentTabIndex ? 'step' : undefined}
              disabled={tab.disabled || tab.disableTabNav}
              onPress={() => handleNodePress(index)}
            >
              {tab.isComplete && index !== currentTabIndex ? (
                <CircleComplete label={tab.label} labelWidth={labelWidth} active={!tab.disabled} />
              ) : (
                <CircleText
                  label={tab.label}
                  labelWidth={labelWidth}
                  active={index === currentTabIndex}
                  insideText={String(index + 1)}
                />
              )}
            </Pressable>
          </Fragment>
        ))}
    </View>
  );
}

function Footer({ wizardTabs, currentTabIndex, handleNodePress, step }: NavigationProps & { step: WizardTab }) {
  const { backButtonConfig, nextButtonConfig } = step;
  const previous = wizardTabs[currentTabIndex - 1];
  const next = wizardTabs[currentTabIndex + 1];

  return (
    <View style={{ width: '100%', backgroundColor: 'white' }}>
      <ZudDivider />
      <View style={{ flexDirection: 'row', gap: 16, padding: 16, width: '100%', maxWidth: 632, alignSelf: 'center' }}>
        {(previous || backButtonConfig?.alwaysShow) && (
          <View style={{ flex: 1 }}>
            <ZudButtonWide
              testID={TEST_IDS.StatelessWizard_MatButton_ChevronLeft}
              buttonType="outlined"
              colorType="primary"
              size="md"
              label={backButtonConfig?.label || 'Back'}
              disabled={!previous || previous.disabled}
              onPress={() => handleNodePress(currentTabIndex - 1)}
            />
          </View>
        )}
        {(next || nextButtonConfig?.alwaysShow) && (
          <View style={{ flex: 1 }}>
            <ZudButtonWide
              testID={TEST_IDS.StatelessWizard_MatButton_ChevronRight}
              buttonType="filled"
              colorType="accent"
              size="md"
              label={nextButtonConfig?.label || 'Next'}
              disabled={!step.isComplete}
              onPress={() => handleNodePress(currentTabIndex + 1)}
            />
          </View>
        )}
      </View>
    </View>
  );
}
