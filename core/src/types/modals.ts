// What the core hands to a modal ready to be shown, title and all.
export type { RecreditResult } from '#core/api/records';
export type { OptionInformation } from '#core/booking/optionInformations';
