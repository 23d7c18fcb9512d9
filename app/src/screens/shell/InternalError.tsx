import { Store } from '@zenta/core';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BrandLogo } from '#app/design-system/BrandLogo';
import { Box, Image, Text } from '#app/design-system/primitives';
import styled, { useTheme } from '#app/design-system/styling';
import { Button } from '#app/DesignSystem';
import { useNavigationHelpers } from '#app/Hooks';
import { useIntl } from '#app/intl';

type Props = { route: { params?: { isAfterSale?: boolean } } };

export function InternalError({ route: { params } }: Props) {
  // In the after-sale, only a link that names no booking leads here.
  const texts = useIntl().t(params?.isAfterSale ? 'common.notFound' : 'common.internalError');
  const { colors } = useTheme();
  const goHome = useWayHome(params?.isAfterSale);

  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={CENTRED}>
      <Column paddingHorizontal="xs" marginTop="xs">
        <Logo width={126} height={126} />
        <Column paddingHorizontal="xs" paddingTop="l">
          <Box marginTop="s">
            <Text centered role="heading" size="xxl" weight={500}>
              {texts.title}
            </Text>
          </Box>
          <Box marginTop="xxs" marginBottom="l">
            <Text centered size="l" color={colors.grey.darker}>
              {texts.description}
            </Text>
          </Box>
          <Box marginBottom="m">
            <Button label={texts.backHome} onPress={goHome} />
          </Box>
          <Image name="internalError" width={179} height={224} />
        </Column>
      </Column>
    </ScrollView>
  );
}

/** Does not wait for a response, since the back end has just failed. */
function useWayHome(isAfterSale = false) {
  const dispatch = useDispatch();
  const { resetToSales, resetToAfterSales } = useNavigationHelpers();
  const search = useSelector(Store.Sale.selectors.currentSearchSelector);

  return () => {
    if (isAfterSale) {
      dispatch(Store.AfterSale.actions.revertAfterSale());
      resetToAfterSales();
    } else {
      dispatch(Store.Sale.actions.resetSale());
      // The home tab starts anew, and its form shows what the traveller has searched.
      if (search) dispatch(Store.Sale.actions.setJourneyParams(search));
      resetToSales();
    }
    dispatch(Store.Errors.actions.reset());
  };
}

const CENTRED = { flexGrow: 1, justifyContent: 'center', paddingVertical: 8 } as const;

const Column = styled(Box)`
  align-items: center;
`;

const Logo = styled(BrandLogo)`
  margin-top: -20px;
`;
