import { Fragment } from 'react';
import { OptionCard, OptionCards } from '#app/components/options/rowParts';
import { GroupBanner } from '#app/components/search/GroupBanner';
import { Form, type FormApi, useFormState } from '#app/DesignSystem';
import { useModalNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { PassengerCounterRow } from './PassengerCounterRow';
import { ADDABLE_KINDS, type AddableKind, type Additions, type Party } from './passengerCounts';

const ICONS = {
  children: { row: 'toddler', info: 'toddler' },
  nbBabies: { row: 'personnagesClientsBaby', info: 'baby' },
  pets: { row: 'littleDragon', info: 'littleDragon' },
} as const;

export function PassengerCounters({ form, party }: { form: FormApi<Additions>; party: Party }) {
  const texts = useIntl().t('afterSale.addPassengers.travelers');
  const modals = useModalNavigation();
  const values = useFormState(form, state => state.values);
  const isGroup = useFormState(form, state => Object.values(state.errors).includes('maxPAX'));

  const explain = (kind: AddableKind) =>
    modals.navigate('PassengerAndOptionInformationsModal', {
      ...texts[kind].info,
      headIconNames: [ICONS[kind].info],
    });

  return (
    <Form form={form}>
      <OptionCards>
        {ADDABLE_KINDS.map(kind => (
          <Fragment key={kind}>
            <OptionCard name={texts[kind].title} isSelected={values[kind] > 0}>
              <PassengerCounterRow
                form={form}
                fieldName={kind}
                iconName={ICONS[kind].row}
                initialValues={party}
                onPressIconInfo={() => explain(kind)}
              />
            </OptionCard>
            {kind === 'children' && isGroup ? <GroupBanner /> : null}
          </Fragment>
        ))}
      </OptionCards>
    </Form>
  );
}
