import { Constants, Store, Validators } from '@zenta/core';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { RoundedBox, Row } from '#app/design-system/primitives';
import { Form, Link, ScrollableContainer, SectionHeader, useForm } from '#app/DesignSystem';
import { useGreyNavigationBarColor, useSalesNavigation } from '#app/Hooks';
import { useIntl } from '#app/intl';
import { TrafficInfoSearchForm } from './TrafficInfoSearchForm';
import {
  dateOf,
  emptySearchOn,
  requestOf,
  type TrafficInfoSearchType,
  withServedDestination,
} from './trafficSearch';

export function TrafficInfo() {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const sales = useSalesNavigation();
  const [type, setType] = useState<TrafficInfoSearchType>('itinerary');
  useGreyNavigationBarColor();

  const form = useForm({
    initialValues: emptySearchOn('today'),
    derive: withServedDestination,
    validate: values => Validators.trafficInfo({ ...values, date: dateOf(values.day) }, type),
    onSubmit(values) {
      dispatch(Store.TrafficInfo.actions.fetchTrafficInfoAction(requestOf(type, values)));
      sales.navigate('TrafficInfoResults');
    },
  });

  return (
    <ScrollableContainer padding="xs" paddingTop="s">
      <SectionHeader title={t('trafficInfo.title')} />
      <RoundedBox>
        <Form form={form}>
          <TrafficInfoSearchForm onTypeChange={setType} />
        </Form>
      </RoundedBox>
      <Row centeredContent paddingVertical="s">
        <Link
          href={Constants.URLS.FAQ_WORK_INFORMATION_APP}
          rightIconName="arrowRight16"
          iconSize={12}
        >
          {t('trafficInfo.searchForm.findWorkInformationInOurFAQ')}
        </Link>
      </Row>
    </ScrollableContainer>
  );
}
