import { createAction, createReducer } from '@reduxjs/toolkit';
import dayjs, { type Dayjs } from 'dayjs';
import { delay, put, takeEvery } from 'redux-saga/effects';
import type { CmsBlock } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { APP_CMS_BLOCKS_TO_FETCH, DATE_PARSING_FORMAT } from '#core/constants/general';
import { createResultAction } from './actions';
import { askForBlocks } from './common/askForBlocks';
import { ensureLocale, Locale } from './locale';
import { loading, type RequestState } from './request';
import { dataOf } from './responses';
import { attempt, guarded } from './saga';
import { createSelector, selectorFactory } from './selectors';
import { settle } from './settle';
import type { RootState } from './state';
import { now } from '#core/utils/time/clock';
import { instantOf } from '#core/utils/time/paris';

/** By name. The news has its language, since it is never shown in another one. */
export type CmsBlocks = Partial<Record<string, CmsBlock & { language?: string }>>;

export const fetchBlocCms = createAction<string[]>('blocCms/fetch');
export const fetchedBlocCms = createResultAction<CmsBlocks>('blocCms/fetched');

/** Loads the blocks that the whole app reads, in the locale of the store. */
export const fetchAppCmsData = createAction<string | undefined>('blocCms/fetchAppCmsData');

export type BlockCmsState = RequestState<CmsBlocks> & { data: CmsBlocks };

const INITIAL_STATE: BlockCmsState = { data: {} };

export const blockCmsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchBlocCms, loading);
  builder.addCase(fetchedBlocCms, (state, { payload, error }) =>
    error
      ? { ...state, status: 'error', error: payload }
      : { status: 'success', data: { ...state.data, ...payload } },
  );
});

const MAX_TRIES = 5;
const RETRY_DELAY_MS = 2000;

export function* watchBlocCms() {
  yield takeEvery(fetchBlocCms.type, guarded(loadBlocks));
}

function* blocksFrom(asking: Generator<unknown, ApiResponse<CmsBlock[]>>) {
  return Object.fromEntries(dataOf(yield* asking).map(block => [block.name, block]));
}

const loadBlocks = ({ payload: names }: ReturnType<typeof fetchBlocCms>) =>
  settle(fetchedBlocCms, blocksFrom(askForBlocks(names)));

export const loadAppBlocks = () => settle(fetchedBlocCms, askWithRetries());

function* askWithRetries() {
  const ask = () => blocksFrom(askForBlocks(APP_CMS_BLOCKS_TO_FETCH));

  for (let tries = 1; tries < MAX_TRIES; tries++) {
    const blocks = yield* attempt(ask());
    if (blocks) return blocks;
    yield delay(RETRY_DELAY_MS);
  }
  return yield* ask();
}

export function* loadNews() {
  const language = yield* ensureLocale();
  const today = dayjs(now()).format(DATE_PARSING_FORMAT);
  const asking = askForBlocks(['ACTU_HP'], { outboundTravelDate: today, daysOfStay: 1 });

  // The news is optional on the home tab, so a failure is not stored.
  const { ACTU_HP: news } = yield* blocksFrom(asking);
  yield put(fetchedBlocCms({ ACTU_HP: news && { ...news, language } }));
  return true;
}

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

const blockCmsSlice = (state: RootState) => state.sale.blockCms;
const blocCmsSelector = (state: RootState) => blockCmsSlice(state).data;

const blocCmsBlockSelector = selectorFactory(
  (name: string) => (state: RootState) => blocCmsSelector(state)[name],
);

const contentSelector = (name: string) => (state: RootState) =>
  blocCmsSelector(state)[name]?.content;

const covidHealthPassSelector = contentSelector('COVID_PASS');
const packKelmBlocCmsSelector = contentSelector('Pack_KELM');
const packKelmNewBlocCmsSelector = contentSelector('Pack_KELM_NEW');
const vedeReviroInfoBlocCmsSelector = contentSelector('POP_VEDEREVIRO_DIRECT_INFO');
const homeContentImgBlocCmsSelector = contentSelector('HOME_CONTENT_IMG');
const exchangeConditionsContentBlocCmsSelector = contentSelector('EXCHANGE_CONDITIONS');
const infoBannerSelector = contentSelector('INFO_BANNER');

/** The operator's switch for an outage of the single sign-on. */
const isPVXDisabledSelector = createSelector(
  contentSelector('Desactivation_PVX'),
  content => content === 'Activé',
);

const passengersDescriptionCmsSelector = createSelector(blocCmsSelector, blocks => {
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

const jsonSelector = <Content>(name: string, selector = contentSelector(name)) =>
  createSelector(selector, (content): Content | undefined => {
    // In development the selector library probes this function once, with an empty record.
    if (!content || typeof content !== 'string') return undefined;
    try {
      return JSON.parse(content) || undefined;
    } catch (failure) {
      console.error(`${name} json appears to be invalid :`, failure);
      return undefined;
    }
  });

const actuHomePageBlockSelector = jsonSelector<ActuHomePageBlock>('ACTU_HP', state => {
  const news = blocCmsSelector(state).ACTU_HP;
  return news?.language === Locale.selectors.localeSelector(state) ? news?.content : undefined;
});

const countdownBlockSelector = createSelector(
  jsonSelector<CountdownBlock<unknown>>('COUNTDOWN_Banner'),
  (countdown): CountdownBlock | undefined =>
    countdown && { ...countdown, endDate: parseParisTime(String(countdown.endDate)) },
);

/** From "31/12/2026 23:59:59". */
const parseParisTime = (text: string) =>
  dayjs(instantOf(dayjs.utc(text.replace(/^(\d\d)\/(\d\d)\/(\d{4})/, '$3-$2-$1'))));

/** An enabled countdown takes the place of the information banner. */
const bannersDataSelector = createSelector(
  infoBannerSelector,
  countdownBlockSelector,
  (infoBanner, countdown): { infoBanner?: string; countdownBanner?: CountdownBlock } =>
    countdown?.enabled ? { countdownBanner: countdown } : { infoBanner },
);

const hasSomeBannersSelector = createSelector(
  bannersDataSelector,
  ({ infoBanner, countdownBanner }) => !!infoBanner || !!countdownBanner,
);

export const blockCms = {
  actions: { fetchBlocCms, fetchAppCmsData },
  selectors: {
    blocCmsStatusSelector: (state: RootState) => blockCmsSlice(state).status,
    blocCmsErrorSelector: (state: RootState) => blockCmsSlice(state).error,
    blocCmsSelector,
    blocCmsBlockSelector,
    covidHealthPassSelector,
    packKelmBlocCmsSelector,
    packKelmNewBlocCmsSelector,
    vedeReviroInfoBlocCmsSelector,
    homeContentImgBlocCmsSelector,
    exchangeConditionsContentBlocCmsSelector,
    isPVXDisabledSelector,
    passengersDescriptionCmsSelector,
    actuHomePageBlockSelector,
    countdownBlockSelector,
    bannersDataSelector,
    hasSomeBannersSelector,
  },
};
