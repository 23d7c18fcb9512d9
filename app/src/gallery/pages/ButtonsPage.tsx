import { Form, useForm } from '#app/design-system/form/Form';
import { Text } from '#app/design-system/primitives';
import { Button, CircleButton, SquareButton } from '#app/DesignSystem';
import { Page, Shelf, Specimen, useReport } from '#app/gallery/Specimen';

export function ButtonsPage() {
  return (
    <Page>
      <Buttons />
      <Specimen title="Button, sizes and icons">
        <Button big label="Big" />
        <Button big secondary icon="search24" label="Rechercher" />
        <Shelf>
          <Button small label="Small" />
          <Button small outlined icon="pen16" label="Modifier" />
        </Shelf>
        <Button outlined icon="share16" label="Partager" />
        <Button rightIcon="arrowRight16" label="Continuer" />
        <Button block label="A block whose label is too long for one line of a narrow phone" />
      </Specimen>
      <Specimen title="Button, loading">
        <Shelf>
          <Button loading label="Loading" />
          <Button loading small outlined label="Small and loading" />
        </Shelf>
        <Button loading big block label="Paiement en cours" />
      </Specimen>
      <SubmitButton />
      <CircleButtons />
      <Specimen title="SquareButton" ground="page">
        <SquareButton icon="download24" leftContents="Plain" />
        <SquareButton icon="voucher24" secondary leftContents="Secondary" />
        <SquareButton icon="download24" outlined leftContents="Outlined" />
        <SquareButton icon="voucher24" outlined secondary leftContents={<Text>Any content</Text>} />
        <SquareButton icon="ticket24" disabled leftContents="Disabled" />
        <SquareButton
          icon="ticket24"
          disabled
          outlined
          leftContents="Vos billets seront disponibles à partir du 12/05/2027"
        />
      </Specimen>
    </Page>
  );
}

function Buttons() {
  const [shown, report] = useReport();
  const button = (label: string) => ({ label, onPress: () => report(`${label} pressed`) });

  return (
    <Specimen title="Button">
      <Button {...button('filled')} />
      <Button {...button('secondary')} secondary />
      <Button {...button('disabled')} disabled />
      <Button {...button('outlined')} outlined />
      <Button {...button('outlined secondary')} outlined secondary />
      <Button {...button('outlined disabled')} outlined disabled />
      {shown}
    </Specimen>
  );
}

function SubmitButton() {
  const [shown, report] = useReport();
  const form = useForm({
    initialValues: {},
    async onSubmit() {
      await new Promise(resolve => setTimeout(resolve, 1500));
      report('submitted');
    },
  });

  return (
    <Specimen title="Button, in a form">
      <Form form={form}>
        <Button submit block loadingIsManagedByForm label="Submit" />
      </Form>
      {shown}
    </Specimen>
  );
}

function CircleButtons() {
  const [shown, report] = useReport();
  const named = (name: string) => ({
    accessibilityLabel: name,
    onPress: () => report(`${name} pressed`),
  });

  return (
    <Specimen title="CircleButton" ground="page">
      <Shelf>
        <CircleButton icon="plus16" {...named('plain')} />
        <CircleButton icon="search24" secondary {...named('secondary')} />
        <CircleButton icon="cross24" grey {...named('grey')} />
        <CircleButton icon="arrowDouble24" outlined animated {...named('turning')} />
        <CircleButton icon="minus16" grayedOut {...named('greyed out')} />
      </Shelf>
      <Shelf>
        <CircleButton icon="plus16" small {...named('small')} />
        <CircleButton icon="plus16" small outlined secondary {...named('small outlined')} />
        <CircleButton icon="minus16" small outlined disabled {...named('disabled')} />
      </Shelf>
      {shown}
    </Specimen>
  );
}
