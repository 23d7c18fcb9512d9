import { type ReactNode, useState } from 'react';
import type { InputTextProps } from '#app/design-system/inputs/InputText';
import { Box, Row } from '#app/design-system/primitives';
import { useTheme } from '#app/design-system/styling';
import { InputPassword, InputText } from '#app/DesignSystem';
import { Page, Specimen, useReport } from '#app/gallery/Specimen';

const LONG_ERROR =
  'Le prénom ne peut contenir que des lettres, des espaces, des tirets et des apostrophes';

export function TextInputsPage() {
  const { primary } = useTheme().colors;
  const [shown, report] = useReport();
  const field = (props: InputTextProps) => <Typed {...props} onChangeText={report} />;

  return (
    <Page>
      <Specimen title="InputText" isRoomy>
        <Typed label="Prénom" placeholder="Votre prénom" requiredLabel autoTrimOnBlur />
        <Typed label="E-mail" type="email" format="lowercase" value="ana@example.org" isValid />
        <Typed
          label="Référence"
          format="uppercase"
          leftText="N°"
          isInfoVisible
          onPressInfo={() => {}}
        />
        <Typed label="Nom" errorMessage="Ce champ est obligatoire" />
        <Typed label="Surnom" value="R2-D2" errorMessage={LONG_ERROR} />
        <Typed label="Code postal" value="750" error />
        <Typed label="Numéro client" value="8 204 551" editable={false} />
      </Specimen>
      <Specimen title="InputText, masked">
        {field({ label: 'Date de naissance', mask: 'date', placeholder: 'JJ/MM/AAAA' })}
        {field({ label: 'Numéro de carte', mask: 'cardNumber' })}
        <Row style={{ marginHorizontal: -4 }}>
          <Half>
            {field({ label: 'Expiration', mask: 'expiration-date', placeholder: 'MM/AA' })}
          </Half>
          <Half>{field({ label: 'Cryptogramme', mask: 'cardCryptogram' })}</Half>
        </Row>
        <Typed
          label="Carte enregistrée"
          mask="cardNumber"
          maskOptions={{ obfuscated: true }}
          value="4970 •••• •••• 0014"
          editable={false}
        />
        {field({ label: 'Téléphone', mask: 'phone', placeholder: 'Votre numéro' })}
        <Typed label="Mobile du compte" mask="phone" value="0612345678" editable={false} />
        {shown}
      </Specimen>
      <Clickable color={primary.dark} />
      <Passwords />
    </Page>
  );
}

function Typed({ value: first = '', onChangeText, ...props }: InputTextProps) {
  const [value, setValue] = useState(first);
  const change = (text: string) => {
    setValue(text);
    onChangeText?.(text);
  };
  return <InputText {...props} value={value} onChangeText={change} />;
}

const Half = ({ children }: { children: ReactNode }) => (
  <Box paddingHorizontal="xxxs" style={{ flex: 1 }}>
    {children}
  </Box>
);

function Clickable({ color }: { color: string }) {
  const [shown, report] = useReport();
  const field = (name: string) => ({
    clickable: true,
    accessibilityLabel: name,
    onPress: () => report(name),
  });

  return (
    <Specimen title="InputText, clickable">
      <InputText
        {...field('Départ')}
        leftIcon="location16"
        leftIconColor={color}
        value="Paris Sud"
        isValid
      />
      <InputText {...field('Arrivée')} leftIcon="destination16" placeholder="Où allez-vous ?" />
      <Row>
        <InputText
          {...field('Aller')}
          split
          leftIcon="calendarDate16"
          value="03/05/27"
          style={{ marginRight: 4 }}
        />
        <InputText
          {...field('Retour')}
          split
          leftIcon="calendarDate16"
          placeholder="Retour"
          disabled
          editable={false}
          style={{ marginLeft: 4 }}
        />
      </Row>
      {shown}
    </Specimen>
  );
}

function Passwords() {
  const [password, setPassword] = useState('');
  const rules = [
    { label: 'Au moins 8 caractères', isValid: password.length >= 8 },
    { label: 'Une majuscule', isValid: /[A-Z]/.test(password) },
    { label: 'Un chiffre', isValid: /\d/.test(password) },
  ];

  return (
    <Specimen title="InputPassword" isRoomy>
      <InputPassword
        label="Nouveau mot de passe"
        rules={rules}
        value={password}
        onChangeText={setPassword}
      />
      <InputPassword
        label="Confirmation"
        defaultValue="secret"
        errorMessage="Les mots de passe diffèrent"
      />
    </Specimen>
  );
}
