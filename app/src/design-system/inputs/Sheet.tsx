import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { KeyboardAvoidingView, Modal } from 'react-native';
import { type AccessibleRef, triggerAccessibleFocus } from '#app/design-system/accessibility/focus';
import { Button } from '#app/design-system/buttons/Button';
import { useAndroidBackHandler } from '#app/design-system/hooks/useAndroidBackHandler';
import { hasHomeBar } from '#app/design-system/platformHelpers';
import { Box } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { isBrowser } from '#app/phone/platform';
import { systemBars } from '#app/phone/window/systemBars';

type Props = {
  id?: string;
  isOpen: boolean;
  name?: string;
  /** Gets the screen reader's focus back. */
  opener: AccessibleRef<object>;
  onClose(): void;
  children: ReactNode;
};

/** Fades in at the bottom of the screen, over an input that offers a choice. */
export function Sheet({ id, isOpen, name, opener, onClose, children }: Props) {
  const wasOpen = useRef(false);

  useEffect(() => {
    if (wasOpen.current && !isOpen) triggerAccessibleFocus(opener);
    wasOpen.current = isOpen;
  }, [isOpen, opener]);

  return (
    <Modal
      id={id}
      transparent
      animationType="fade"
      aria-label={name}
      visible={isOpen}
      onRequestClose={onClose}
    >
      <Content onClose={onClose}>{children}</Content>
    </Modal>
  );
}

function Content({ onClose, children }: Pick<Props, 'onClose' | 'children'>) {
  const { t } = useIntl();
  useAndroidBackHandler(
    useCallback(() => {
      onClose();
      return true;
    }, [onClose]),
  );

  return (
    <Screen behavior="padding">
      <Backdrop {...onTap(onClose)} />
      {/* A browser focuses the first thing that it can: not the search field, whose keyboard would hide the list. */}
      <Panel tabIndex={-1} style={NO_OUTLINE} onAccessibilityEscape={onClose}>
        {children}
        <Box
          padding="xs"
          paddingBottom={hasHomeBar() ? 'm' : 'xs'}
          style={{ marginBottom: systemBars.navigationBarHeight() }}
        >
          <Button
            outlined
            big
            block
            label={t('misc.cancel')}
            accessibilityLabel={t('common.cta.cancel')}
            onPress={onClose}
          />
        </Box>
      </Panel>
    </Screen>
  );
}

// Not a pressable, which would take the focus. A browser must wait for the click, or it hits the
// page below.
const onTap = (handler: () => void): object =>
  isBrowser
    ? { onClick: handler }
    : { onStartShouldSetResponder: () => true, onResponderRelease: handler };

const NO_OUTLINE = { outlineStyle: 'solid', outlineWidth: 0 } as const;

const Screen = styled(KeyboardAvoidingView)`
  flex: 1;
  align-items: center;
  justify-content: flex-end;
`;

const Backdrop = styled.View`
  position: absolute;
  inset: 0;
  background-color: ${activeTheme.colors.common.darkLayer};
`;

const Panel = styled.View`
  width: 100%;
  max-width: 480px;
  max-height: 85%;
  border-top-left-radius: 20px;
  border-top-right-radius: 20px;
  background-color: ${activeTheme.colors.common.white};
`;
