// Every route's name and parameters. Any layer may import this folder, so it holds types only.
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { MaterialTopTabScreenProps } from '@react-navigation/material-top-tabs';
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { AfterSaleModals, AfterSalesRoutes } from './afterSale';
import type { MoresRoutes, TrafficInfoRoutes } from './more';
import type { ResaleModals } from './resale';
import type { SaleModals, SalesRoutes } from './sale';
import type { SearchEngineParams, SearchModals } from './search';
import type { ShellModals } from './shell';
import type {
  BookingsTabsRoutes,
  FavouritesRoutes,
  MyBookingsRoutes,
  MyFavouritesRoutes,
  UserModals,
  UserRoutes,
} from './user';

export type * from './afterSale';
export type * from './more';
export type * from './resale';
export type * from './sale';
export type * from './search';
export type * from './shell';
export type * from './tracking';
export type * from './user';

export type RootTabsRoutes = {
  SearchEngine: SearchEngineParams | undefined;
  MyBookings: NavigatorScreenParams<MyBookingsRoutes> | undefined;
  TrafficInfo: NavigatorScreenParams<TrafficInfoRoutes> | undefined;
  MyAccount: undefined;
  More: undefined;
};

export type ModalRoutes = ShellModals &
  SearchModals &
  SaleModals &
  AfterSaleModals &
  UserModals &
  ResaleModals;

export type RootRoutes = ModalRoutes & {
  UpdateScreen: undefined;
  RootTabs: NavigatorScreenParams<RootTabsRoutes> | undefined;
  Sales: NavigatorScreenParams<SalesRoutes>;
  AfterSales: NavigatorScreenParams<AfterSalesRoutes>;
  User: NavigatorScreenParams<UserRoutes>;
  Favourites: NavigatorScreenParams<FavouritesRoutes>;
  MyFavourites: NavigatorScreenParams<MyFavouritesRoutes>;
  Mores: NavigatorScreenParams<MoresRoutes>;
  TrafficInfo: undefined;
};

export type ModalProps<Name extends keyof ModalRoutes> = StackScreenProps<RootRoutes, Name>;
export type SalesScreenProps<Name extends keyof SalesRoutes> = StackScreenProps<SalesRoutes, Name>;
export type AfterSalesScreenProps<Name extends keyof AfterSalesRoutes> = StackScreenProps<
  AfterSalesRoutes,
  Name
>;
export type UserScreenProps<Name extends keyof UserRoutes> = StackScreenProps<UserRoutes, Name>;
export type FavouritesScreenProps<Name extends keyof FavouritesRoutes> = StackScreenProps<
  FavouritesRoutes,
  Name
>;
export type BookingsTabScreenProps<Name extends keyof BookingsTabsRoutes> =
  MaterialTopTabScreenProps<BookingsTabsRoutes, Name>;
export type RootTabsScreenProps<Name extends keyof RootTabsRoutes> = BottomTabScreenProps<
  RootTabsRoutes,
  Name
>;
