import { logFirebaseEvent } from './firebase';
import pianoTracker from './piano';

const click = (uxElement: string, uxLabel: string, uxLocation: string) => ({
  uxElement,
  uxLabel,
  uxLocation,
});

export const uxTrackingKeys = {
  button_skip_seat_map: click('button', 'passer l etape', ''),
  icon_nimbo_search_engine: click('icon', 'nimbo', 'search_engine'),
  icon_nimbo_after_sales: click('icon', 'nimbo', 'search_engine'),
  button_validate_odv_classic: click('button', 'validation_odv_classic', 'sales'),
  button_validate_odv_high_speed: click('button', 'validation_odv_high_speed', 'sales'),
};

function track(key: keyof typeof uxTrackingKeys) {
  if (!Object.hasOwn(uxTrackingKeys, key)) return;
  const { uxElement, uxLabel, uxLocation } = uxTrackingKeys[key];

  pianoTracker.trackEvent('click.navigation', {
    click_chapter1: uxElement,
    click: uxLabel,
    click_chapter2: uxLocation,
  });
  logFirebaseEvent('click_ux', {
    ux_element: uxElement,
    ux_label: uxLabel,
    ux_location: uxLocation,
  });
}

export const useUxTracker = () => track;
