import type { Translate } from '#core/i18n';

type TravelerKind = 'adults' | 'children';
type Groups = Partial<Record<TravelerKind, { count?: number; totalPrice?: number } | null>>;

/** One line for each kind of traveller in a direction of a cart: "2 adults", and their price. */
export function getPassengersRecap(direction: { passengers?: Groups } | undefined, t: Translate) {
  const groups = direction?.passengers ?? {};

  return (Object.keys(groups) as TravelerKind[]).flatMap(kind => {
    const group = groups[kind];
    if (!group) return [];

    const count = group.count ?? 0;
    const label = `${count} ${t(`common.travelers.${kind}`, { count })}`;
    return { label, price: group.totalPrice, count: group.count };
  });
}
