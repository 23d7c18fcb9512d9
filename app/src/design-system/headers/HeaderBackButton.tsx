import {
  HeaderBackButton as BackButton,
  type HeaderBackButtonProps,
} from '@react-navigation/elements';
import { useIntl } from '../../intl';

export function HeaderBackButton(props: HeaderBackButtonProps) {
  const { t } = useIntl();
  const spoken = `${t('common.accessibility.backButton')} ${props.label ?? ''}`;
  return <BackButton {...props} accessibilityLabel={spoken} />;
}
