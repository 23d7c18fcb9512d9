import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { type Text as NativeText, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AccessibleOnlyView } from '#app/design-system/accessibility/AccessibleOnlyView';
import { useFocusAccessibleRefOnScreenChange } from '#app/design-system/accessibility/focus';
import { useAndroidBackHandler } from '#app/design-system/hooks/useAndroidBackHandler';
import { Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { isANDROID } from '#app/phone/platform';
import { HeadingBar } from './HeadingBar';
import { ModalCard, type ModalCardProps } from './ModalCard';
import { useDialogKeyboard } from './useDialogKeyboard';

type ModalLayoutProps = ModalCardProps & {
  /** A whole page in place of a card. */
  fullScreen?: boolean;
  /** The background of the whole page. */
  color?: string;
  iconColor?: string;
  /** No cross, and the back key does nothing: the modal's own buttons must lead out. */
  noClose?: boolean;
  withGoBackIcon?: boolean;
  /** Not called when the back key closes the modal. */
  onClose?: () => void;
  /** Spoken in place of a title that is not shown. */
  name?: string;
  children?: ReactNode;
};

export function Modal({
  fullScreen,
  color,
  iconColor,
  noClose = false,
  withGoBackIcon,
  onClose,
  name,
  children,
  ...card
}: ModalLayoutProps) {
  const { common, grey, primary } = useTheme().colors;
  const navigation = useNavigation();
  const titleRef = useFocusAccessibleRefOnScreenChange<NativeText>();

  const close = () => {
    onClose?.();
    navigation.goBack();
  };
  const dialogRef = useDialogKeyboard(noClose ? undefined : close);
  // When another modal is above it, that one handles the key.
  useAndroidBackHandler(
    useCallback(() => noClose && navigation.isFocused(), [noClose, navigation]),
  );

  const buttons = {
    color: iconColor ?? (fullScreen ? common.white : grey.darker),
    onBack: withGoBackIcon ? close : undefined,
    onClose: noClose ? undefined : close,
  };

  return (
    <Dialog
      ref={dialogRef}
      role="dialog"
      aria-modal
      aria-label={card.title || name}
      onAccessibilityEscape={close}
    >
      {name && !card.title ? (
        <AccessibleOnlyView style={OUT_OF_FLOW}>
          <Text ref={titleRef} role="heading">
            {name}
          </Text>
        </AccessibleOnlyView>
      ) : null}
      {fullScreen ? (
        <Page
          as={isANDROID ? SafeAreaView : View}
          style={{ backgroundColor: color ?? primary.main }}
        >
          <HeadingBar {...buttons}>
            {card.title ? (
              <Text
                ref={titleRef}
                role="heading"
                centered
                weight={500}
                color={card.titleColor ?? common.white}
              >
                {card.title}
              </Text>
            ) : null}
          </HeadingBar>
          {children}
        </Page>
      ) : (
        <ModalCard
          {...card}
          titleRef={titleRef}
          headingBar={withGoBackIcon || !noClose ? <HeadingBar {...buttons} /> : null}
        >
          {children}
        </ModalCard>
      )}
    </Dialog>
  );
}

const OUT_OF_FLOW = { position: 'absolute' } as const;

const Dialog = styled.View`
  flex: 1;
  outline-width: 0;
  outline-style: solid;
`;

const Page = styled.View`
  flex: 1;
`;
