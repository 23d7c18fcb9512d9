import { useState } from 'react';
import { Box, Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { BadgeText, Button, Link } from '#app/DesignSystem';
import { Page, Specimen, useReport } from '#app/gallery/Specimen';

export function LinksPage() {
  const { secondary } = useTheme().colors;
  const [shown, report] = useReport();
  const press = () => report('pressed');

  return (
    <Page>
      <Specimen title="Link">
        <Link href="https://zenta.example/help" webviewTitle="Help" onPress={press}>
          A page
        </Link>
        <Link href="/help?IN_MOBILE_APP=0&q=a%20b#bikes" hideZentaHeader>
          A page without its header
        </Link>
        <Link href="/sales/site/terms.pdf" rightIconName="extern16">
          A document
        </Link>
        <Link onPress={press} leftIconName="plus16" color={secondary.main}>
          An action
        </Link>
        <Link onPress={press} centered size="s" weight="normal">
          Centred and small
        </Link>
        <Link href="https://zenta.example" leftIconName="info16" disabled>
          Disabled
        </Link>
        <Link>Leads nowhere</Link>
        {shown}
      </Specimen>
      <Specimen title="Link, in a paragraph">
        <Text size="s">
          En continuant, vous acceptez les{' '}
          <Link asText size="s" weight="normal" href="https://zenta.example/terms">
            conditions générales de vente et de transport
          </Link>{' '}
          et vous pouvez{' '}
          <Link asText size="s" weight="normal" onPress={press}>
            changer d'avis
          </Link>
          .
        </Text>
      </Specimen>
      <ScrollOnMount />
    </Page>
  );
}

function ScrollOnMount() {
  const [shown, show] = useState<'link' | 'error'>();

  return (
    <Specimen title="What scrolls into view when it appears">
      <Button outlined label="Show a link" onPress={() => show('link')} />
      <Button outlined label="Show an error" onPress={() => show('error')} />
      {shown ? <Box style={{ height: 900 }} /> : null}
      {shown === 'link' ? (
        <Link scrollOnMount onPress={() => show(undefined)}>
          Far below
        </Link>
      ) : null}
      {shown === 'error' ? <BadgeText badgeType="error" label="Far below" /> : null}
    </Specimen>
  );
}
