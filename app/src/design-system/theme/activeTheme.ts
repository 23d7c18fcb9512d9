import { _private, type AppTheme } from './themes';

type Getter<Value> = (props: { theme: AppTheme }) => Value;

type Getters<Tree> = {
  [Key in keyof Tree]: Tree[Key] extends object ? Getters<Tree[Key]> : Getter<Tree[Key]>;
};

function gettersOf<Tree extends object>(tree: Tree, getTree: Getter<Tree>) {
  const entries = Object.entries(tree).map(([key, value]): [string, unknown] => {
    const get = (props: { theme: AppTheme }) => Reflect.get(getTree(props), key);
    return [key, typeof value === 'object' ? gettersOf(value, get) : get];
  });
  return Object.fromEntries(entries) as Getters<Tree>;
}

/** The theme's values as placeholders of a template. They are read when the style is drawn. */
export const activeTheme = gettersOf<AppTheme>(_private.privateDefaultTheme, ({ theme }) => theme);
