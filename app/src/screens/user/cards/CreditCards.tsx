import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { useCause } from '#app/components/failures/useCause';
import { PageLoader } from '#app/design-system/loaders/PageLoader';
import { Box, Icon, Text } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { AccordionDropdown, BadgeText, ScrollableContainer } from '#app/DesignSystem';
import { useGreyNavigationBarColor, useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { useAccountReload } from '../useAccountReload';
import { CreditCardItem } from './CreditCardItem';

const { selectors } = Store.User;

export function CreditCards() {
  const modals = useModalNavigation();
  const cards = useSelector(selectors.userFavouriteCardsSelector);
  const isLoading = useSelector(selectors.userStatusSelector) === 'loading';
  const isMissing = useSelector(selectors.userAccountIsNotLoadedSelector);
  const cause = useCause(selectors.userErrorSelector);
  const reload = useAccountReload();
  useGreyNavigationBarColor();

  if (isLoading) return <PageLoader />;
  if (isMissing) return <NetworkProblem cause={cause} onRefresh={reload} />;

  return (
    <Page padding="xs">
      {cards.length === 0 ? <NoCard /> : null}
      {cards.map((card, index) => (
        <CreditCardItem
          key={index}
          name={card.name}
          cardNumber={card.formattedObfuscatedCardNumber}
          onDelete={() => modals.navigate('DeleteCreditCardModal', { index })}
        />
      ))}
      <Disclaimer />
    </Page>
  );
}

function NoCard() {
  const { payment, creditCards } = useIntl().t('user');
  const { primary } = useTheme().colors;

  return (
    <>
      <BadgeText size="s" label={payment.deletedCardsInfo} />
      <Centred marginVertical="s">
        <Icon name="creditCard24" size={48} color={primary.main} />
        <Text centered weight="bold">
          {creditCards.noCreditCard}
        </Text>
      </Centred>
    </>
  );
}

function Disclaimer() {
  const { t } = useIntl();

  return (
    <AccordionDropdown label={t('contactForm.disclaimer.title')}>
      {([1, 2, 3] as const).map(rank => (
        <Box key={rank} marginTop="xxs">
          <Text size="s">{t(`user.creditCards.disclaimerContent${rank}`)}</Text>
        </Box>
      ))}
    </AccordionDropdown>
  );
}

const Page = styled(ScrollableContainer)`
  gap: ${activeTheme.spaces.xs}px;
`;

const Centred = styled(Box)`
  align-items: center;
  gap: ${activeTheme.spaces.xxs}px;
`;
