import { useIntl } from '#app/intl';
import { FirstPassengerFields, OtherPassengerFields, usePassengerChain } from './PassengerFields';
import type { PassengerValues } from './passengerValues';
import { type UpdateFormProps, UpdatePage } from './UpdatePage';

export function FavouritePassengerForm(props: UpdateFormProps<PassengerValues>) {
  const { t } = useIntl();

  return (
    <UpdatePage {...props} icon="account48" title={t('favourites.travelersTab.updatePassenger')}>
      <AllFields />
    </UpdatePage>
  );
}

// The chain needs the page's scroll view around it.
function AllFields() {
  const chain = usePassengerChain();

  return (
    <>
      <FirstPassengerFields chain={chain} />
      <OtherPassengerFields chain={chain} />
    </>
  );
}
