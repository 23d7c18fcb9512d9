import { Store } from '@zenta/core';
import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { ModalActions } from '#app/components/modals/ModalActions';
import { Button } from '#app/design-system/buttons/Button';
import { useNavigationHelpers } from '#app/design-system/navigation';
import { Box, Image, Text } from '#app/design-system/primitives';
import styled, { activeTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';

/** Replaces a screen that failed to render. */
export function ScreenCrash() {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const { resetToSales } = useNavigationHelpers();

  const goHome = () => {
    dispatch(Store.AfterSale.actions.revertAfterSale());
    dispatch(Store.Sale.actions.resetSale());
    resetToSales();
  };

  return (
    <CrashPage message={t('common.crash.screenMessage')}>
      <Button label={t('common.crash.backHome')} onPress={goHome} />
    </CrashPage>
  );
}

type AppCrashProps = { onRetry(): void; onErase(): void };

/** Replaces the whole app, so it can use neither the store nor the navigation. */
export function AppCrash({ onRetry, onErase }: AppCrashProps) {
  const texts = useIntl().t('common.crash');

  return (
    <CrashPage message={texts.appMessage}>
      <Button label={texts.retry} onPress={onRetry} />
      <Box marginTop="s">
        <Text centered size="s">
          {texts.eraseWarning}
        </Text>
      </Box>
      <Button outlined label={texts.erase} onPress={onErase} />
    </CrashPage>
  );
}

function CrashPage({ message, children }: PropsWithChildren<{ message: string }>) {
  const { t } = useIntl();

  return (
    <Page contentContainerStyle={CENTRED}>
      <Column padding="s" role="alert">
        <Image name="internalError" width={134} height={168} />
        <Text centered role="heading" size="xl" weight={500}>
          {t('common.crash.title')}
        </Text>
        <Text centered>{message}</Text>
        <ModalActions marginTop="xs">{children}</ModalActions>
      </Column>
    </Page>
  );
}

const CENTRED = { flexGrow: 1, justifyContent: 'center' } as const;

const Page = styled(ScrollView)`
  background-color: ${activeTheme.colors.common.white};
`;

const Column = styled(Box)`
  align-items: center;
  gap: ${activeTheme.spaces.xs}px;
`;
