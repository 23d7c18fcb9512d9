import {
  HeaderBackButton as BackButton,
  type HeaderBackButtonProps,
} from '@react-navigation/elements';
import { useIntl } from '#app/intl';

export function HeaderBackButton(props: HeaderBackButtonProps) {
  const { t } = useIntl();
  const page = props.label || t('common.accessibility.previousPage');
  const spoken = `${t('common.accessibility.backButton')} ${page}`;
  return <BackButton {...props} accessibilityLabel={spoken} />;
}
