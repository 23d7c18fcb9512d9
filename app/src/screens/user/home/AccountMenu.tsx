import { Store } from '@zenta/core';
import { useDispatch, useSelector } from 'react-redux';
import { useMyFavouritesNavigation, useRootTabNavigation, useUserNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { AccountMenuItem } from './AccountMenuItem';

const { actions, selectors } = Store.User;

export function AccountMenu() {
  const titles = useIntl().t('user.menu');
  const dispatch = useDispatch();
  const tabs = useRootTabNavigation();
  const user = useUserNavigation();
  const favourites = useMyFavouritesNavigation();
  const completion = useSelector(selectors.userAccountCompletionSelector);
  const fullName = useSelector(selectors.userFullNameSelector);
  const firstCard = useSelector(selectors.userFirstFavouriteCardLabelSelector);

  const openBookings = () => {
    dispatch(actions.fetchBookings());
    tabs.navigate('MyBookings');
  };
  const openVouchers = () => {
    dispatch(actions.fetchVouchers());
    user.navigate('Vouchers');
  };

  return (
    <>
      <AccountMenuItem title={titles.myBookings} iconName="ticket24" onPress={openBookings} />
      <AccountMenuItem
        title={titles.myInformation}
        subtitles={[fullName]}
        iconName="account24"
        incomplete={!completion.hasCompletedInformation}
        onPress={() => user.navigate('UpdateAccount')}
      />
      <AccountMenuItem title={titles.myVouchers} iconName="voucher24" onPress={openVouchers} />
      <AccountMenuItem
        title={titles.myCreditCards}
        subtitles={[firstCard]}
        iconName="creditCard24"
        incomplete={!completion.hasCreditCards}
        onPress={() => user.navigate('CreditCards')}
      />
      <AccountMenuItem
        title={titles.myFavorites}
        iconName="favoris24"
        incomplete={!completion.hasDepartureStation || !completion.hasFavoriteTrip}
        onPress={() => favourites.navigate('FavouriteTabs')}
      />
    </>
  );
}
