import { View } from 'react-native';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import type { Samples } from '#/components/gallery';
import { useTexts } from '#/core/i18n';

const Buttons = ({ width, confirm, cancel = true }: { width?: number; confirm?: string; cancel?: boolean }) => {
  const t = useTexts();
  return (
    <View style={{ width }}>
      <BottomButtonsContainer>
        {cancel && <Button onPress={() => undefined}>{t('cancel')}</Button>}
        <Button mode="contained" onPress={() => undefined}>
          {confirm ?? t('confirm')}
        </Button>
      </BottomButtonsContainer>
    </View>
  );
};

export const samples: Samples = {
  rest: () => <Buttons />,
  'one left out': () => <Buttons cancel={false} />,
  'long text': () => <Buttons width={240} confirm="Standort löschen" />,
};
