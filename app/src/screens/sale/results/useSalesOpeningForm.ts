import { type APITypes, Store, Validators } from '@zenta/core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useEmailRefusal } from '#app/components/contact/useEmailRefusal';
import { useSend } from '#app/components/requests/useRequest';
import { useForm } from '#app/DesignSystem';
import { useUxTracker } from '#app/Hooks';
import { isHighSpeed } from './trainKind';

const { Sale, User } = Store;

const ALREADY_REGISTERED = 409;

export function useSalesOpeningForm(service: APITypes.Service, onRegistered: () => void) {
  const send = useSend();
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
    const result = send(done => Sale.actions.registerSalesOpeningNotification(alert, done));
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
