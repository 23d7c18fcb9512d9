import { Store } from '@zenta/core';
import { useSelector } from 'react-redux';
import { Icon, Text, Touchable } from '#app/design-system/primitives';
import styled, { activeTheme, useTheme } from '#app/design-system/styling';
import { ExpandableBox } from '#app/DesignSystem';
import { useMyFavouritesNavigation, useUserNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';

/** How complete the profile is, with a link to each missing part. */
export function AccountCompletion() {
  const { t } = useIntl();
  const labels = t('user.accountCompletion');
  const { primary } = useTheme().colors;
  const user = useUserNavigation();
  const favourites = useMyFavouritesNavigation();
  const completion = useSelector(Store.User.selectors.userAccountCompletionSelector);

  const missing = [
    {
      isDone: completion.hasCompletedInformation,
      label: labels.contactInformation,
      open: () => user.navigate('UpdateAccount'),
    },
    {
      isDone: completion.hasCreditCards,
      label: labels.creditCards,
      open: () => user.navigate('CreditCards'),
    },
    {
      isDone: completion.hasDepartureStation,
      label: labels.favoriteDepartureStation,
      open: () => favourites.navigate('FavouriteTabs', { screen: 'Station' }),
    },
    {
      isDone: completion.hasFavoriteTrip,
      label: labels.favouritesTrips,
      open: () => favourites.navigate('FavouriteTabs', { screen: 'Trips' }),
    },
  ].filter(step => !step.isDone);
  const isComplete = missing.length === 0;
  const title = t('user.accountCompletion.completionRate', { completionRate: completion.rate });

  return (
    <ExpandableBox
      // Remounted once complete: an open box would keep the height of the removed content.
      key={String(isComplete)}
      subject={title}
      disabled={isComplete}
      visibleContent={
        <Text centered weight={500}>
          {title}
        </Text>
      }
    >
      <Steps>
        {missing.map(({ label, open }) => (
          <Step key={label} role="button" onPress={open}>
            <Label weight="bold">{label}</Label>
            <Icon onRight name="arrowRight16" color={primary.main} />
          </Step>
        ))}
      </Steps>
    </ExpandableBox>
  );
}

const Steps = styled.View`
  margin-top: ${activeTheme.spaces.xs}px;
  border-top-width: 1px;
  border-bottom-width: 1px;
  border-color: ${activeTheme.colors.grey.lighter};
`;

const Step = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  min-height: 44px;
  padding-vertical: ${activeTheme.spaces.xxs}px;
`;

const Label = styled(Text)`
  flex: 1;
`;
