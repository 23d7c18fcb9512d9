import { useIntl } from '../../intl';

/** What a screen reader says of a fold: how it stands, and what a press will do. */
export function useFoldTexts(isOpen: boolean) {
  const { t } = useIntl();
  return t(`common.accessibility.accordion.${isOpen ? 'opened' : 'closed'}`);
}
