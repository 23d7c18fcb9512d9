import { useRef } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import type { AccordionHandle } from '#app/design-system/folding/AccordionDropdown';
import { Box, Icon, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { AccordionDropdown, Button, ExpandableBox, Link, ScrollView } from '#app/DesignSystem';
import { Shelf, Specimen, useReport } from '#app/gallery/Specimen';

const DETAILS = 'Un bagage cabine et un bagage à main sont compris dans votre billet.';
const LABELS = { openLabel: 'Voir le détail', closeLabel: 'Masquer le détail' };

export function FoldsPage() {
  const { grey, primary } = useTheme().colors;
  const page = useRef<NativeScrollView>(null);
  const [shown, report] = useReport();

  return (
    <ScrollView ref={page} style={{ backgroundColor: grey.background }}>
      <Box padding="xs" testID="page">
        <Accordions />
        <Specimen title="ExpandableBox" ground="page">
          <ExpandableBox
            {...LABELS}
            visibleContent={<Text>With a handle</Text>}
            onOpen={isOpen => report(isOpen ? 'open' : 'closed')}
          >
            <Text size="s">{DETAILS}</Text>
          </ExpandableBox>
          {shown}
        </Specimen>
        <Specimen title="ExpandableBox, other handlers" ground="page">
          <ExpandableBox
            {...LABELS}
            rightArrow
            withDivider
            openedOnMount
            buttonLabel="Choisir"
            buttonOnPress={() => report('chosen')}
          >
            <Text size="s">{DETAILS}</Text>
          </ExpandableBox>
          <ExpandableBox
            {...LABELS}
            showDetailButtonPosition="topRight"
            arrowAndLabelColor={primary.main}
            topLeftContent={<Text>Top right</Text>}
          >
            <Text size="s">{DETAILS}</Text>
          </ExpandableBox>
          <ExpandableBox {...LABELS} noBlock showDetailButtonPosition="topLeft">
            <Text size="s">{DETAILS}</Text>
          </ExpandableBox>
          <ExpandableBox {...LABELS} disabled rightArrow visibleContent={<Text>Disabled</Text>} />
          <ExpandableBox alwaysOpened openedOnMount>
            <Text>Always open</Text>
          </ExpandableBox>
        </Specimen>
        <Specimen title="ExpandableBox, scrolling to itself" ground="page">
          <ExpandableBox {...LABELS} showDetailButtonPosition="top" containerScrollRef={page}>
            <Box style={{ height: 900 }}>
              <Text size="s">{DETAILS}</Text>
            </Box>
          </ExpandableBox>
        </Specimen>
      </Box>
    </ScrollView>
  );
}

function Accordions() {
  const { primary } = useTheme().colors;
  const accordion = useRef<AccordionHandle>(null);
  const [shown, report] = useReport();

  return (
    <Specimen title="AccordionDropdown" ground="page">
      <AccordionDropdown
        ref={accordion}
        label="Bagages"
        subtitle="Deux compris"
        onChange={isOpen => report(isOpen ? 'open' : 'closed')}
      >
        <Text size="s">{DETAILS}</Text>
        <Link href="https://zenta.example/luggage">En savoir plus</Link>
      </AccordionDropdown>
      <Shelf>
        <Button
          small
          outlined
          label="Unfold it"
          onPress={() => accordion.current?.openAccordion()}
        />
        <Button
          small
          outlined
          label="Close it"
          onPress={() => accordion.current?.closeAccordion()}
        />
        {shown}
      </Shelf>
      <AccordionDropdown
        headerType="primary"
        label="Passager 1"
        subtitle="Adulte"
        icon={<Icon name="adult24" size={32} color={primary.dark} onLeft />}
        openedOnMount
      >
        <Text size="s">{DETAILS}</Text>
      </AccordionDropdown>
      <AccordionDropdown
        headerType="basic"
        noShadow
        noLayoutDivider
        label="Basic"
        subtitle="No shadow, no divider"
      >
        <Text size="s">{DETAILS}</Text>
      </AccordionDropdown>
      <AccordionDropdown noBlock label="Mentions légales">
        <Text size="s">{DETAILS}</Text>
      </AccordionDropdown>
    </Specimen>
  );
}
