import { useState } from 'react';
import { Text } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import {
  InputCheckbox,
  InputRadio,
  InputSelect,
  InputStep,
  InputSwitch,
  Link,
} from '#app/DesignSystem';
import { Page, Shelf, Specimen, useReport } from '#app/gallery/Specimen';

const CIVILITIES = [
  { key: 'F', label: 'Madame' },
  { key: 'M', label: 'Monsieur' },
];
const PLACES = [
  { key: 'low', label: 'Bas', detail: 'Sans escalier' },
  { key: 'high', label: 'Haut', detail: 'Avec vue' },
  { key: 'any', label: 'Peu importe', detail: 'Au hasard' },
];
const HOURS = Array.from({ length: 19 }, (_, index) => `${index + 5}h`);
const same = (hour: string) => hour;

export function ChoicesPage() {
  return (
    <Page>
      <Checkboxes />
      <Radios />
      <Selects />
      <Steppers />
      <Switches />
    </Page>
  );
}

function Checkboxes() {
  const { secondary } = useTheme().colors;
  const [shown, report] = useReport();
  const [ticked, setTicked] = useState<Record<string, boolean>>({ bike: true });
  const box = (name: string) => ({
    checked: ticked[name],
    onCheck: (checked: boolean) => setTicked({ ...ticked, [name]: checked }),
  });

  return (
    <Specimen title="InputCheckbox">
      <InputCheckbox {...box('travel')} text="Je voyage" />
      <InputCheckbox
        {...box('bike')}
        label="Un vélo "
        highlight="+ 10 €"
        highlightColor={secondary.main}
        onPressInfo={() => report('information')}
      />
      <InputCheckbox
        {...box('terms')}
        accessibilityLabel="J’accepte les conditions"
        ignoreNestedAccessibilityElement
        errorMessage={ticked.terms ? undefined : 'Acceptez les conditions pour continuer'}
      >
        <Text>
          J’ai lu et j’accepte les{' '}
          <Link asText onPress={() => report('conditions')}>
            conditions générales de vente
          </Link>
        </Text>
      </InputCheckbox>
      <InputCheckbox text="Compris dans le billet" checked disabled />
      <InputCheckbox
        text="Indisponible"
        label="sur ce train"
        boldLabel={false}
        checkboxTopAligned={false}
        disabled
      />
      {shown}
    </Specimen>
  );
}

function Radios() {
  const [civility, setCivility] = useState<string>();
  const [place, setPlace] = useState('high');
  const errorMessage = civility ? undefined : 'Choisissez une civilité';

  return (
    <Specimen title="InputRadio" isRoomy>
      <InputRadio
        label="Civilité"
        requiredLabel
        options={CIVILITIES}
        selectedKey={civility}
        onSelect={setCivility}
        errorMessage={errorMessage}
      />
      <InputRadio
        label="Étage"
        isDisplayEllispsis
        options={PLACES}
        selectedKey={place}
        onSelect={setPlace}
      />
      <InputRadio
        label="Titulaire"
        options={CIVILITIES}
        selectedKey="F"
        optionWidth={130}
        disabled
      />
    </Specimen>
  );
}

function Selects() {
  const [hour, setHour] = useState<string>();
  const hours = { data: HOURS, keyExtractor: same, labelExtractor: same, placeholder: 'Choisir' };

  return (
    <Specimen title="InputSelect" isRoomy>
      <InputSelect
        {...hours}
        label="Heure"
        selectedValue={hour}
        onChange={setHour}
        warning="Les trains de nuit partent avant minuit."
      />
      <InputSelect
        {...hours}
        label="Au plus tard"
        data={HOURS.slice(-3)}
        errorMessage="Ce champ est obligatoire"
      />
      <InputSelect {...hours} label="Imposée" selectedValue="9h" disabled />
      <InputSelect {...hours} label="Sans liste" data={[]} />
    </Specimen>
  );
}

function Steppers() {
  const [adults, setAdults] = useState(1);
  const isFull = adults >= 3;

  return (
    <Specimen title="InputStep">
      <Shelf>
        <InputStep
          accessibilityLabel="adultes"
          accessibilityErrorLabel={isFull ? 'Trois adultes au plus' : undefined}
          value={adults}
          onChange={count => setAdults(Math.min(count, 3))}
          minusButtonIsDisabled={adults === 0}
          plusButtonIsGrayedOut={isFull}
        />
        <InputStep
          accessibilityLabel="vélos"
          testID="bikes"
          minusButtonIsDisabled
          plusButtonIsDisabled
        />
      </Shelf>
    </Specimen>
  );
}

function Switches() {
  const [isOn, setIsOn] = useState(false);

  return (
    <Specimen title="InputSwitch">
      <Shelf>
        <InputSwitch accessibilityLabel="Carte militaire" checked={isOn} onChange={setIsOn} />
        <InputSwitch
          accessibilityLabel="Le contraire"
          checked={!isOn}
          onPress={() => setIsOn(!isOn)}
        />
        <InputSwitch accessibilityLabel="Imposé" checked disabled />
        <InputSwitch accessibilityLabel="Interdit" disabled />
      </Shelf>
    </Specimen>
  );
}
