import dayjs, { type Dayjs } from 'dayjs';
import { instantOf } from '../../../utils/time/paris';
import { createSelector, selectorFactory } from '../../selectors';
import type { RootState } from '../../state';
import { blockCmsSlice } from './slices';

export interface ActuHomePageBlock {
  imgUrl?: string;
  title?: string;
  /** HTML */
  content?: string;
  linkLabel?: string;
  linkUrl?: string;
  backgroundTheme?: 'primary' | 'secondary';
}

export interface CountdownBlock<EndDate = Dayjs> {
  enabled?: boolean;
  title?: string;
  endDate: EndDate;
  link?: string;
  completedTitle?: string;
  completedContent?: string;
}

export const blocCmsStatusSelector = (state: RootState) => blockCmsSlice(state).status;
export const blocCmsErrorSelector = (state: RootState) => blockCmsSlice(state).error;
export const blocCmsSelector = (state: RootState) => blockCmsSlice(state).data;

export const blocCmsBlockSelector = selectorFactory(
  (name: string) => (state: RootState) => blocCmsSelector(state)[name],
);

const contentSelector = (name: string) => (state: RootState) =>
  blocCmsSelector(state)[name]?.content;

export const covidHealthPassSelector = contentSelector('COVID_PASS');
export const packKelmBlocCmsSelector = contentSelector('Pack_KELM');
export const packKelmNewBlocCmsSelector = contentSelector('Pack_KELM_NEW');
export const vedeReviroInfoBlocCmsSelector = contentSelector('POP_VEDEREVIRO_DIRECT_INFO');
export const homeContentImgBlocCmsSelector = contentSelector('HOME_CONTENT_IMG');
export const exchangeConditionsContentBlocCmsSelector = contentSelector('EXCHANGE_CONDITIONS');
const infoBannerSelector = contentSelector('INFO_BANNER');

/** The operator's switch for an outage of the single sign-on. */
export const isPVXDisabledSelector = createSelector(
  contentSelector('Desactivation_PVX'),
  content => content === 'Activé',
);

export const passengersDescriptionCmsSelector = createSelector(blocCmsSelector, blocks => {
  const described = (name: string) => ({
    title: blocks[name]?.title,
    description: blocks[name]?.content,
  });
  return {
    adults: described('PASSNGER_TYPE_ADT'),
    children: described('PASSNGER_TYPE_CHD'),
    pets: described('PASSNGER_TYPE_PET'),
    nbBabies: described('PASSNGER_TYPE_BB'),
  };
});

const jsonSelector = <Content>(name: string) =>
  createSelector(contentSelector(name), (content): Content | undefined => {
    // In development the selector library probes this function once, with an empty record.
    if (!content || typeof content !== 'string') return undefined;
    try {
      return JSON.parse(content) || undefined;
    } catch (failure) {
      console.error(`${name} json appears to be invalid :`, failure);
      return undefined;
    }
  });

export const actuHomePageBlockSelector = jsonSelector<ActuHomePageBlock>('ACTU_HP');

export const countdownBlockSelector = createSelector(
  jsonSelector<CountdownBlock<unknown>>('COUNTDOWN_Banner'),
  (countdown): CountdownBlock | undefined =>
    countdown && { ...countdown, endDate: parseParisTime(String(countdown.endDate)) },
);

/** From "31/12/2026 23:59:59". */
const parseParisTime = (text: string) =>
  dayjs(instantOf(dayjs.utc(text.replace(/^(\d\d)\/(\d\d)\/(\d{4})/, '$3-$2-$1'))));

/** An enabled countdown takes the place of the information banner. */
export const bannersDataSelector = createSelector(
  infoBannerSelector,
  countdownBlockSelector,
  (infoBanner, countdown): { infoBanner?: string; countdownBanner?: CountdownBlock } =>
    countdown?.enabled ? { countdownBanner: countdown } : { infoBanner },
);

export const hasSomeBannersSelector = createSelector(
  bannersDataSelector,
  ({ infoBanner, countdownBanner }) => !!infoBanner || !!countdownBanner,
);
