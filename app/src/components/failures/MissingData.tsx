import { Store } from '@zenta/core';
import { useDispatch } from 'react-redux';
import { useIntl } from '#app/intl';
import { FailureNotice } from './FailureNotice';

type Props = { name: 'stations' | 'familyCardInfo' | 'contents' };

/** Shown in place of data that could not be loaded, and loads it again. */
export function MissingData({ name }: Props) {
  const { t } = useIntl();
  const dispatch = useDispatch();
  const reload = () => dispatch(Store.ReferenceData.actions.loadMissing(name));

  return <FailureNotice text={t(`common.notLoaded.${name}`)} onRefresh={reload} />;
}
