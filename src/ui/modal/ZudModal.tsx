import { type Key, type PropsWithChildren, type ReactElement, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS, useZudTheme } from '@/core';
import { SheetScrollView } from '@/ui/bottom-sheet/SheetScrollView';
import { type BottomSheetHandle, ZudBottomSheet, type ZudBottomSheetProps } from '@/ui/bottom-sheet/ZudBottomSheet';
import type { ZudAction } from '@/ui/buttons/ZudAction';
import { ZudActionButtonList } from '@/ui/buttons/ZudActionButtonList';
import { FormComponent } from '@/ui/form/FormComponent';
import { useKeyboardHeight } from '@/ui/keyboard/useKeyboardHeight';
import { getBorderRadius } from '@/ui/layout/getBorderRadius';
import { getSpacing } from '@/ui/layout/getSpacing';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudDivider } from '@/ui/layout/ZudDivider';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { useIsInFront } from '@/ui/navigation/useIsInFront';
import { DialogScrollView } from './DialogScrollView';
import {
  getModalHeight,
  getModalWidthShare,
  MODAL_MAX_WIDTH_SHARE,
  type ZudModalHeight,
  type ZudModalWidth,
} from './modalSizes';
import { useDialogProps } from './useDialogProps';
import { ZudModalContainerPopup } from './ZudModalContainerPopup';
import { ZudModalHeader, type ZudModalHeaderProps } from './ZudModalHeader';

export type ZudModalProps = PropsWithChildren<{
  visible: boolean;
  onDismiss?: () => void;
  /** Of the box; a sheet always spans the screen. */
  width?: ZudModalWidth;
  header?: ZudModalHeaderProps;
  /** Stands between the header and the body. */
  customHeader?: ReactElement;
  /** Stands between the body and the actions, such as the reason why these are disabled. */
  notice?: ReactElement;
  minHeight?: ZudModalHeight;
  maxHeight?: ZudModalHeight;
  actionsConfig?: ZudActionsConfig;
  /** Takes the place of the default record as a whole: without `showBottomSheetOnMobile`, phones show the box too. */
  bottomSheetConfig?: BottomSheetConfig;
  /** Around and between the parts of the body, in units of spacing. */
  padding?: number;
  gap?: number;
  /** With another key the body starts anew, at its top. */
  bodyKey?: Key;
  /** 0 where nothing in the body can be focused, or a keyboard couldn't scroll it. */
  bodyTabIndex?: 0;
  /** Off for a body with a list, which scrolls itself. It may shrink to what the dialog has room for. */
  scrolls?: boolean;
  accessibilityLabel?: string;
}>;

export type ZudActionsConfig = {
  actions?: ZudAction[];
  /** Rows of actions side by side, in place of `actions`. */
  actionRows?: ZudAction[][];
  /** By default below each other on a phone and side by side on a tablet. */
  flexDirection?: 'row' | 'column';
};

type BottomSheetConfig = Pick<ZudBottomSheetProps, 'showHandle' | 'enablePanDownToClose' | 'backDropPressBehavior'> & {
  showBottomSheetOnMobile?: boolean;
};

/**
 * The app's dialog: a box on a tablet, a sheet on a phone. What it shows stands outside the screen that opened it, so it
 * sees none of that screen's contexts; inputs and submit actions of the dialog share a form of their own.
 */
export function ZudModal({ bottomSheetConfig = DEFAULT_SHEET, ...dialog }: ZudModalProps) {
  const { isMobile } = useGetDeviceType();
  // A screen that is opened over the dialog, such as a support ticket, would lie below it. The content is made anew
  // afterwards: what has to last is held outside.
  const modal = { ...dialog, visible: useIsInFront() && dialog.visible };
  const { showBottomSheetOnMobile, ...sheetConfig } = bottomSheetConfig;
  return isMobile && modal.visible && showBottomSheetOnMobile ? (
    <ModalSheet {...modal} sheetConfig={sheetConfig} />
  ) : (
    <ModalBox {...modal} />
  );
}

const DEFAULT_SHEET: BottomSheetConfig = {
  showHandle: false,
  enablePanDownToClose: true,
  showBottomSheetOnMobile: true,
};

type PresentationProps = Omit<ZudModalProps, 'bottomSheetConfig'>;

function ModalBox(modal: PresentationProps) {
  const { width: windowWidth, isTablet } = useGetDeviceType();
  const { top, bottom } = useSafeAreaInsets();
  const covered = Math.max(bottom, useKeyboardHeight());
  const share = getModalWidthShare(isTablet, modal.width);
  const dialog = useDialogProps(getName(modal), modal.visible);
  return (
    <ZudModalContainerPopup visible={modal.visible} onDismiss={modal.onDismiss}>
      <View
        {...dialog}
        style={{
          width: share && share * windowWidth,
          maxWidth: MODAL_MAX_WIDTH_SHARE * windowWidth,
          flexShrink: 1,
          overflow: 'hidden',
        }}
      >
        <ModalContent {...modal} insets={top + covered} ScrollContainer={DialogScrollView} />
      </View>
    </ZudModalContainerPopup>
  );
}

const getName = ({ accessibilityLabel, header }: PresentationProps) => accessibilityLabel ?? header?.titleText;

type ModalSheetProps = PresentationProps & { sheetConfig: Omit<BottomSheetConfig, 'showBottomSheetOnMobile'> };

function ModalSheet({ sheetConfig, ...modal }: ModalSheetProps) {
  const { showHandle, enablePanDownToClose = true, backDropPressBehavior } = sheetConfig;
  const sheet = useRef<BottomSheetHandle>(null);
  const { top, bottom } = useSafeAreaInsets();
  const covered = Math.max(SYSTEM_BUTTONS, useKeyboardHeight());
  const onClosed = modal.onDismiss ?? modal.header?.onClose;
  // The sheet tells its owner once it has gone down.
  const header = modal.header && { ...modal.header, onClose: onClosed && (() => sheet.current?.close()) };

  return (
    <ZudBottomSheet
      ref={sheet}
      name={getName(modal)}
      showHandle={showHandle}
      // Dragged away unheard, the dialog would count as open and could not be shown again.
      enablePanDownToClose={enablePanDownToClose && Boolean(onClosed)}
      backDropPressBehavior={backDropPressBehavior}
      onClose={onClosed}
    >
      <ModalContent {...modal} header={header} insets={top + covered} ScrollContainer={SheetScrollView} />
      <ZudSpacer height={bottom || 8} />
    </ZudBottomSheet>
  );
}

/** The height of the device's own buttons at the lower edge, which the app ends above. */
const SYSTEM_BUTTONS = 48;

type ModalContentProps = PresentationProps & {
  /** How much of the window's height isn't there for the dialog. */
  insets: number;
  ScrollContainer: typeof DialogScrollView | typeof SheetScrollView;
};

function ModalContent({
  visible,
  header,
  customHeader,
  notice,
  children,
  minHeight,
  maxHeight = 'full',
  actionsConfig = {},
  padding,
  gap,
  bodyKey,
  bodyTabIndex,
  scrolls = true,
  insets,
  ScrollContainer,
}: ModalContentProps) {
  const { colors } = useZudTheme();
  const { height: windowHeight } = useGetDeviceType();
  // Large texts may leave the body no room between the header and the actions, which then scroll with it.
  const hasLargeText = useWindowDimensions().fontScale >= LARGE_TEXT;
  const hasActions = Boolean(actionsConfig.actions?.length || actionsConfig.actionRows?.length);
  const actions = hasActions && (
    <>
      {children && <ZudDivider />}
      {notice}
      <ModalActions {...actionsConfig} disabled={!visible} />
    </>
  );
  const room = { windowHeight, insets };

  return (
    <FormComponent>
      <View
        testID={TEST_IDS.ZudModal_View_Children}
        style={{
          backgroundColor: colors.white,
          borderRadius: getBorderRadius('lg'),
          overflow: 'hidden',
          minHeight: minHeight && getModalHeight(minHeight, room),
          maxHeight: getModalHeight(maxHeight, room),
          flexShrink: 1,
        }}
      >
        {header && <ZudModalHeader {...header} />}
        {customHeader}
        {children && !scrolls && (
          <View style={{ padding: getSpacing(padding), gap: getSpacing(gap), flexShrink: 1 }}>{children}</View>
        )}
        {children && scrolls && (
          <ScrollContainer
            key={bodyKey}
            testID={TEST_IDS.ZudModal_ScrollView_Children}
            tabIndex={bodyTabIndex}
            style={{ flexGrow: minHeight ? 1 : 0, flexShrink: 1 }}
          >
            <View style={{ padding: getSpacing(padding), gap: getSpacing(gap) }}>{children}</View>
            {hasLargeText && actions}
          </ScrollContainer>
        )}
        {!(hasLargeText && children && scrolls) && actions}
      </View>
    </FormComponent>
  );
}

const LARGE_TEXT = 1.5;

function ModalActions({ actions = [], actionRows, flexDirection, disabled }: ZudActionsConfig & { disabled: boolean }) {
  const { isTablet } = useGetDeviceType();
  const whenVisible = (action: ZudAction) => (disabled ? disable(action) : action);
  const direction = flexDirection ?? (isTablet ? 'row' : 'column');
  return (
    <ZudContainer padding={4} gap={4}>
      {actionRows?.length ? (
        actionRows.map(row => (
          <ZudActionButtonList
            key={row.map(({ label }) => label).join()}
            actions={row.map(whenVisible)}
            flexDirection="row"
          />
        ))
      ) : (
        <ZudActionButtonList
          actions={(direction === 'column' ? putMainFirst(actions) : actions).map(whenVisible)}
          flexDirection={direction}
        />
      )}
    </ZudContainer>
  );
}

/** Below each other, buttons have one order in all dialogs. */
const putMainFirst = (actions: ZudAction[]) => {
  const isMain = ({ mode }: ZudAction) => mode === 'principal-action';
  return [...actions.filter(isMain), ...actions.filter(action => !isMain(action))];
};

function disable(action: ZudAction): ZudAction {
  const { submitButtonConfig } = action;
  return {
    ...action,
    disabled: true,
    submitButtonConfig: submitButtonConfig && { ...submitButtonConfig, disabled: true },
  };
}
