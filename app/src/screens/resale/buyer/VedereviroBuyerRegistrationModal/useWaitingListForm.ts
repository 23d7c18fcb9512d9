import { Store, Validators } from '@zenta/core';
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useEmailRefusal } from '#app/components/contact/useEmailRefusal';
import { hasFailed } from '#app/components/requests/requestResult';
import { useRequest } from '#app/components/requests/useRequest';
import { useForm } from '#app/DesignSystem';
import { useModalNavigation, useNavigationHelpers } from '#app/Hooks';
import type { WantedJourney } from '#app/routes';

const { Sale, User } = Store;

export type WaitingListSignupValues = { email: string; consent: boolean };

export function useWaitingListForm({ service, passengers, direction, funnelType }: WantedJourney) {
  const dispatch = useDispatch();
  const request = useRequest();
  const modals = useModalNavigation();
  const { closeModal } = useNavigationHelpers();
  const isAuthenticated = useSelector(User.selectors.isAuthenticatedSelector);
  const accountEmail = useSelector(User.selectors.userEmailSelector);

  // Before the first paint, so that no earlier refusal shows.
  useLayoutEffect(() => void dispatch(Sale.actions.resetVedereviro()), [dispatch]);

  async function join({ email }: WaitingListSignupValues) {
    const { arrivalStation, departureStation, segments } = service;
    const serviceName = segments[0]?.serviceName ?? '';
    const wish = { email, arrivalStation, departureStation, passengers, serviceName };

    const result = await request(done => Sale.actions.preOrder(wish, done));
    if (hasFailed(result)) return modals.navigate('RegistrationErrorModal', { type: 'buyer' });

    // Without a rank it was refused, with a message that the form shows.
    const waitingSlot = result.data?.waitingSlot;
    if (!waitingSlot) return;
    closeModal('VedereviroBuyerRegistrationModal');
    modals.navigate('BuyerWaitingListRegistrationModal', {
      waitingSlot,
      direction,
      email,
      funnelType,
    });
  }

  return useForm<WaitingListSignupValues>({
    initialValues: { email: (isAuthenticated && accountEmail) || '', consent: false },
    validate: Validators.vedereviro.buyerSignUp(useEmailRefusal()),
    onSubmit: join,
  });
}
