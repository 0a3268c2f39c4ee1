import { View } from 'react-native';
import { Button, type ButtonProps } from '#/components/Button';
import type { Samples } from '#/components/gallery';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';

const Row = (props: Omit<ButtonProps, 'children'>) => {
  const t = useTexts();
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {(['text', 'outlined', 'contained'] as const).map((mode) => (
        <Button key={mode} onPress={() => undefined} {...props} mode={mode}>
          {t('confirm')}
        </Button>
      ))}
    </View>
  );
};

export const samples: Samples = {
  rest: () => <Row />,
  disabled: () => <Row disabled />,
  busy: () => <Row loading />,
  icon: () => <Row icon="plus" />,
  'own colours': () => <Row backgroundColor={Colors.error} />,
  'text colour': () => <Row textColor={Colors.secondary} backgroundColor={Colors.canvas} />,
  'long text': () => (
    <Button mode="contained" onPress={() => undefined}>
      Änderungen an den Einstellungen speichern und schließen
    </Button>
  ),
};
