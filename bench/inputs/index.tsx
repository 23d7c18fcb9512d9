// A long form and a long list, each with our inputs and with React Native's own: `/?ourForm`.
import { registerRootComponent } from 'expo';
import { type ComponentType, memo, useState } from 'react';
import { FlatList, Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { Form, useForm } from '../../app/src/design-system/form/Form';
import { InputSearch } from '../../app/src/design-system/inputs/InputSearch';
import { InputText } from '../../app/src/design-system/inputs/InputText';
import { _private, ThemeProvider } from '../../app/src/design-system/styling';

const initialValues = { names: Array<string>(100).fill('') };
const stations = Array.from({ length: 600 }, (_, index) => ({
  name: `Gare ${index + 1}`,
  parent: index % 20 === 1 ? 'agglomeration' : null,
}));

const validate = ({ names }: typeof initialValues) => ({
  names: names.map(name => (name ? undefined : 'mandatory')),
});

function OurForm() {
  const form = useForm({ initialValues, validate });
  return (
    <Form form={form}>
      <ScrollView>
        {initialValues.names.map((_, index) => (
          <InputText key={index} label={`Nom ${index}`} fieldPath={form.paths.names[index]} />
        ))}
      </ScrollView>
    </Form>
  );
}

function PlainField({ label }: { label: string }) {
  const [value, setValue] = useState('');
  return (
    <View>
      <Text>{label}</Text>
      <TextInput style={styles.field} value={value} onChangeText={setValue} />
    </View>
  );
}

const PlainForm = () => (
  <ScrollView>
    {initialValues.names.map((_, index) => (
      <PlainField key={index} label={`Nom ${index}`} />
    ))}
  </ScrollView>
);

const OurList = () => (
  <InputSearch data={stations} allResultsLabel="Gares" iconName="location16" onChange={() => {}} />
);

const PlainRow = memo(({ name }: { name: string }) => (
  <Pressable role="button" style={styles.row}>
    <Text>{name}</Text>
  </Pressable>
));

const PlainList = () => (
  <FlatList
    data={stations}
    keyExtractor={station => station.name}
    renderItem={({ item }) => <PlainRow name={item.name} />}
  />
);

const PAGES: Record<string, ComponentType> = {
  ourForm: OurForm,
  plainForm: PlainForm,
  ourList: OurList,
  plainList: PlainList,
};

function Bench() {
  const Page = PAGES[location.search.slice(1)] ?? View;
  return (
    <ThemeProvider theme={_private.privateDefaultTheme}>
      <Page />
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({
  field: { height: 48, borderWidth: 1 },
  row: { height: 58, justifyContent: 'center', borderTopWidth: 1 },
});

registerRootComponent(Bench);
