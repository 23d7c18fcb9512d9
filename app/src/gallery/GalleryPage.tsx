import { createElement } from 'react';
import { ItemList } from '#app/design-system/lists/ItemList';
import { Icon, RoundedBox } from '#app/design-system/primitives';
import { ScrollableContainer } from '#app/design-system/scrolling/ScrollableContainer';
import { useOptions } from './options';
import { PAGES } from './pages';
import { Toolbar } from './Toolbar';

export function GalleryPage() {
  const { page } = useOptions().options;

  return (
    <>
      <Toolbar />
      {createElement(PAGES.get(page) ?? Contents)}
    </>
  );
}

function Contents() {
  const { set } = useOptions();

  return (
    <ScrollableContainer padding="xs" role="navigation">
      <RoundedBox>
        {Array.from(PAGES.keys(), (page, index) => (
          <ItemList
            key={page}
            value={page}
            border={index > 0 ? 'top' : 'none'}
            rightElement={<Icon name="arrowRight16" />}
            noVerticalDivider
            onPress={() => set({ page })}
          />
        ))}
      </RoundedBox>
    </ScrollableContainer>
  );
}
