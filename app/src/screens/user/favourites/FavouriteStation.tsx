import { useFocusEffect } from '@react-navigation/native';
import { Store, Validators } from '@zenta/core';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { useFavouritesNavigation, useGreyNavigationBarColor } from '#app/Hooks';
import * as ScreenContents from '#app/ScreenContents';
import { useTrackScreenViews } from '#app/tracking/screenViews';
import { useFavouriteChange } from './useFavouriteChange';

const { actions, selectors } = Store.User;

export function FavouriteStation() {
  const favourites = useFavouritesNavigation();
  const favourite = useSelector(selectors.userFavouriteOriginSelector);
  // As the current list names it, if it is still served.
  const station = useSelector(selectors.userFavouriteStationSelector)?.name ?? favourite;
  const isBusy = useSelector(selectors.userStatusSelector) === 'loading';
  const save = useFavouriteChange('ErrorModal');
  useGreyNavigationBarColor();
  useStationScreenView(!!station);

  return (
    <ScreenContents.Station
      station={station}
      submitting={isBusy}
      handleValidate={Validators.user.userFavouriteOrigin}
      handleSubmit={values => save(done => actions.updateFavouriteOrigin(values, done))}
      handleUpdate={name => favourites.navigate('UpdateFavouriteStation', { station: name })}
    />
  );
}

function useStationScreenView(isRecorded: boolean) {
  const { logScreenViewsEvent } = useTrackScreenViews();

  useFocusEffect(
    useCallback(() => {
      logScreenViewsEvent({
        template: 'favourite',
        funnel_type: '',
        screen_class: `/favourites-train-station${isRecorded ? '-recorded' : ''}`,
        screen_name: `app - favourites train station${isRecorded ? ' recorded' : ''}`,
      });
    }, [isRecorded, logScreenViewsEvent]),
  );
}
