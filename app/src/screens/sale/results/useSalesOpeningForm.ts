import { type APITypes, Store, Validators } from '@zenta/core';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useEmailRefusal } from '#app/components/contact/useEmailRefusal';
import { resultOf } from '#app/components/failures/requestResult';
import { useForm } from '#app/design-system/form/Form';
import { useUxTracker } from '#app/Hooks';
import { isHighSpeed } from './trainKind';

const { Sale, User } = Store;

const ALREADY_REGISTERED = 409;

export function useSalesOpeningForm(service: APITypes.Service, onRegistered: () => void) {
  const dispatch = useDispatch();
  const trackUx = useUxTracker();
  const isAuthenticated = useSelector(User.selectors.isAuthenticatedSelector);
  const accountEmail = useSelector(User.selectors.userEmailSelector);
  const [alreadyRegistered, setAlreadyRegistered] = useState(false);

  async function register({ email }: { email: string }) {
    const alert = {
      email,
      serviceName: service.segments[0]?.serviceName ?? '',
      origin: service.departureStation.UICStationCode,
      destination: service.arrivalStation.UICStationCode,
      date: service.serviceDate,
    };
    setAlreadyRegistered(false);
    const result = resultOf<{ ok: boolean; status?: number | null }>(onComplete =>
      dispatch(Sale.actions.registerSalesOpeningNotification(alert, onComplete)),
    );
    trackUx(
      isHighSpeed(service) ? 'button_validate_odv_high_speed' : 'button_validate_odv_classic',
    );

    const { data: response } = await result;
    if (response?.ok) onRegistered();
    else setAlreadyRegistered(response?.status === ALREADY_REGISTERED);
  }

  const form = useForm<{ email: string }>({
    initialValues: { email: (isAuthenticated && accountEmail) || '' },
    validate: Validators.registerSalesOpeningNotification(useEmailRefusal()),
    onSubmit: register,
  });

  return { form, alreadyRegistered };
}
