import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { usePromiseSubscription } from '#app/design-system/hooks/usePromiseSubscription';
import { LoadingLine } from '#app/design-system/loaders/SmallLoader';
import { useModalNavigation } from '#app/design-system/navigation/useModalNavigation';
import { Icon, Row, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { useIntl } from '#app/intl';
import { crashReports } from '#app/phone/crashes/crashReports';
import { Wallet, WalletButton } from '#app/phone/payment/wallet';
import { anonymisePkPassesResponse, checkedPasses } from './pkPasses';
import type { PkPassesGetter } from './usePkPassesGetter';

const { AddPassButtonWidth: width, AddPassButtonHeight: height } = Wallet.getConstants();

export function WalletPassesBlock({ pkPassesGetter }: { pkPassesGetter: PkPassesGetter }) {
  const [canAddPasses] = usePromiseSubscription(() => Wallet.canAddPasses(), false, []);
  const { addPasses, isLoading, status } = useAddPasses(pkPassesGetter);
  if (!canAddPasses) return null;

  return (
    <Column>
      <WalletButton style={{ width, height }} onPress={addPasses} />
      {isLoading ? <LoadingLine /> : null}
      <WalletStatus status={status} />
    </Column>
  );
}

function WalletStatus({ status }: { status?: string }) {
  const { t } = useIntl();
  const { main } = useTheme().colors.primary;
  if (status !== 'USER_ADDED_ALL') return null;

  return (
    <Row centeredAlign role="status">
      <Icon name="check16" color={main} onLeft />
      <StatusText color={main}>{t('tickets.addedToWallet')}</StatusText>
    </Row>
  );
}

function useAddPasses(getPasses: PkPassesGetter) {
  const { navigate } = useModalNavigation();
  const { isFocused } = useNavigation();
  const [isLoading, setLoading] = useState(false);
  const [status, setStatus] = useState<string>();

  // A press on the other direction's page replaces this request, which then never calls back.
  useFocusEffect(useCallback(() => () => setLoading(false), []));

  const addPasses = async () => {
    if (isLoading) return;
    setStatus(undefined);
    setLoading(true);

    try {
      const response = await getPasses().finally(() => setLoading(false));
      crashReports.setContext('pkPassesResponse', anonymisePkPassesResponse(response));
      // Not over the page that the traveller has gone on to.
      if (isFocused()) setStatus(await Wallet.addPasses(checkedPasses(response)));
    } catch (error) {
      console.warn('The passes could not be added to the wallet', error);
      crashReports.captureException(error instanceof Error ? error : new Error(String(error)));
      if (isFocused()) navigate('ErrorModal', { cause: 'connection' });
    }
  };

  return { addPasses, isLoading, status };
}

const Column = styled.View`
  align-items: center;
  row-gap: ${activeTheme.spaces.xxs}px;
`;

const StatusText = styled(Text)`
  flex-shrink: 1;
`;
