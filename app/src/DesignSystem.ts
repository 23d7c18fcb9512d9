export { AfterSaleCancelLink } from './components/after-sale/AfterSaleCancelLink';
export { CalendarDay, EmptyCalendarDay } from './components/calendar/CalendarDay';
export { CalendarViewHeader } from './components/calendar/CalendarViewHeader';
export { CalendarViewToggle } from './components/calendar/CalendarViewToggle';
export { CartHandler } from './components/cart/CartHandler';
export { WheelchairInfo } from './components/contact/WheelchairInfo';
export { FeedbackList } from './components/journey/FeedbackList';
export { JourneyRecap } from './components/journey/JourneyRecap';
export { SegmentsBadge } from './components/journey/SegmentsBadge';
export { SegmentTiming } from './components/journey/timing/SegmentTiming';
export { LegalNotice } from './components/legal/LegalNotice';
export { UserDisclaimer } from './components/legal/UserDisclaimer';
export { AddLuggage } from './components/options/AddLuggage';
export { PhysicalRemainingSeatsInfo } from './components/packages/PhysicalRemainingSeatsInfo';
export { BookingPrices } from './components/prices/BookingPrices';
export { NewDesignOptionList } from './components/options/NewDesignOptionList';
export { OptionList } from './components/options/OptionList';
export { ButtonTravelersSummary } from './components/search/ButtonTravelersSummary';
export { SeatMapLegend } from './components/seats/SeatMapLegend';
export { Download } from './components/tickets/Download';
export { TrafficInfoNoResult } from './components/traffic/TrafficInfoNoResult';
export { AccessibleOnlyView } from './design-system/accessibility/AccessibleOnlyView';
export { Button } from './design-system/buttons/Button';
export { CircleButton } from './design-system/buttons/CircleButton';
export { SquareButton } from './design-system/buttons/SquareButton';
export { Countdown } from './design-system/countdown/Countdown';
export { SplitFlapPanel } from './design-system/countdown/SplitFlapPanel';
export { AccordionDropdown } from './design-system/folding/AccordionDropdown';
export { ExpandableBox } from './design-system/folding/ExpandableBox';
export type { FormApi, FormConfig } from './design-system/form/createForm';
export {
  FieldsGroup,
  Form,
  useFieldPaths,
  useForm,
  useFormContext,
  useFormState,
} from './design-system/form/Form';
export type { FieldPath } from './design-system/form/paths';
export { useField, useFieldError } from './design-system/form/useField';
export { useFieldManager } from './design-system/form/useFieldManager';
export { CropedZentaLogo } from './design-system/headers/CropedZentaLogo';
export { HeaderBackButton } from './design-system/headers/HeaderBackButton';
export { HeaderTitle } from './design-system/headers/HeaderTitle';
export { SectionHeader } from './design-system/headers/SectionHeader';
export { StatusBar } from './design-system/headers/StatusBar';
export { HTML } from './design-system/html/HTML';
export { InputCheckbox } from './design-system/inputs/InputCheckbox';
export { InputPassword } from './design-system/inputs/InputPassword';
export { InputRadio } from './design-system/inputs/InputRadio';
export { InputSearch, useAnywhereStation } from './design-system/inputs/InputSearch';
export { InputSelect } from './design-system/inputs/InputSelect';
export { InputStep } from './design-system/inputs/InputStep';
export { InputSwitch } from './design-system/inputs/InputSwitch';
export { InputText } from './design-system/inputs/InputText';
export { Link } from './design-system/links/Link';
export { IconSet } from './design-system/lists/IconSet';
export { ItemList } from './design-system/lists/ItemList';
export { BallsLoader } from './design-system/loaders/BallsLoader';
export { SmallLoader } from './design-system/loaders/SmallLoader';
export { Modal } from './design-system/modal/Modal';
export { Badge } from './design-system/notices/Badge';
export { BadgeText } from './design-system/notices/BadgeText';
export { Banner } from './design-system/notices/Banner';
export { BoardingReminder } from './design-system/notices/BoardingReminder';
export { InfoBubble } from './design-system/notices/InfoBubble';
export { InfoNotice } from './design-system/notices/InfoNotice';
export { Notification } from './design-system/notices/Notification';
export { Toast } from './design-system/notices/Toast';
export { Tooltip } from './design-system/notices/Tooltip';
export { ScrollableContainer } from './design-system/scrolling/ScrollableContainer';
export { ScrollView } from './design-system/scrolling/ScrollView';
export { BabyPassengerCard } from './design-system/travel/BabyPassengerCard';
export { CarbonFootprint } from './design-system/travel/CarbonFootprint';
export { DetailsInfo } from './design-system/travel/DetailsInfo';
export { JourneyReminder } from './design-system/travel/JourneyReminder';
export { OfferInfo } from './design-system/travel/OfferInfo';
export { RequiredOptionsList } from './design-system/travel/RequiredOptionsList';
export { StrikethroughText } from './design-system/travel/StrikethroughText';
