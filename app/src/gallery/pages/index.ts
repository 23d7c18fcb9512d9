import type { ComponentType } from 'react';
import { BlocksPage } from './BlocksPage';
import { ButtonsPage } from './ButtonsPage';
import { CartPage } from './CartPage';
import { ChoicesPage } from './ChoicesPage';
import { DrawingsPage } from './DrawingsPage';
import { FoldsPage } from './FoldsPage';
import { FormPage } from './FormPage';
import { HeadersPage } from './HeadersPage';
import { HtmlPage } from './HtmlPage';
import { LinksPage } from './LinksPage';
import { ListsPage } from './ListsPage';
import { ModalsPage } from './ModalsPage';
import { MotionPage } from './MotionPage';
import { NoticesPage } from './NoticesPage';
import { PricesPage } from './PricesPage';
import { PrimitivesPage } from './PrimitivesPage';
import { SearchPage } from './SearchPage';
import { SummaryPage } from './SummaryPage';
import { TextInputsPage } from './TextInputsPage';
import { TextsPage } from './TextsPage';
import { ThemePage } from './ThemePage';
import { TicketsPage } from './TicketsPage';
import { TimetablesPage } from './TimetablesPage';
import { TravelPage } from './TravelPage';
import { WebPage } from './WebPage';

/** By the name that `?page=` takes. A new page is a file in this folder and a line here. */
export const PAGES = new Map<string, ComponentType>([
  ['theme', ThemePage],
  ['primitives', PrimitivesPage],
  ['drawings', DrawingsPage],
  ['buttons', ButtonsPage],
  ['links', LinksPage],
  ['inputs', TextInputsPage],
  ['choices', ChoicesPage],
  ['form', FormPage],
  ['search', SearchPage],
  ['notices', NoticesPage],
  ['lists', ListsPage],
  ['folds', FoldsPage],
  ['headers', HeadersPage],
  ['modals', ModalsPage],
  ['html', HtmlPage],
  ['motion', MotionPage],
  ['travel', TravelPage],
  ['timetables', TimetablesPage],
  ['blocks', BlocksPage],
  ['cart', CartPage],
  ['summary', SummaryPage],
  ['prices', PricesPage],
  ['tickets', TicketsPage],
  ['texts', TextsPage],
  ['web', WebPage],
]);
