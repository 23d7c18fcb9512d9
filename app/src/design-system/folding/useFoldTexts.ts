import { useIntl } from '#app/intl';

/** The screen reader texts of a collapsible section: its state, and what a press will do. */
export function useFoldTexts(isOpen: boolean) {
  const { t } = useIntl();
  return t(`common.accessibility.accordion.${isOpen ? 'opened' : 'closed'}`);
}
