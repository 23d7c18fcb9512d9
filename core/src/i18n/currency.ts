import { roundPrice } from '#core/utils/price';
import type { Texts } from './keys';

type CurrencyFormat = Texts['number']['currency']['format'];

export function formatCurrency(amount: number, settings: CurrencyFormat) {
  const { delimiter, format, precision, separator, unit } = settings;
  const rounded = roundPrice(Math.abs(amount));
  const [units = '', decimals = ''] = rounded.toFixed(precision).split('.');

  const whole = units.replace(/\B(?=(\d{3})+$)/g, delimiter);
  const shown = settings.strip_insignificant_zeros ? decimals.replace(/0+$/, '') : decimals;
  const number = shown ? whole + separator + shown : whole;

  const sign = amount < 0 && rounded > 0 ? '-' : '';
  return sign + format.replace(/%[nu]/g, mark => (mark === '%n' ? number : unit));
}
