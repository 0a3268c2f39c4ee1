import { useState } from 'react';
import { View } from 'react-native';
import type { Samples } from '#/components/gallery';
import { HeaderSwitchItem } from '#/components/HeaderSwitchItem';
import { PaperTheme } from '#/components/theme/paperTheme';
import { useTexts } from '#/core/i18n';

const Row = ({ disabled }: { disabled?: boolean }) => {
  const t = useTexts();
  const [active, setActive] = useState(true);
  return (
    <View style={{ backgroundColor: PaperTheme.colors.primary }}>
      <HeaderSwitchItem
        label={t('backLayer.showEmptyRoomsLabel')}
        active={active}
        onPress={setActive}
        disabled={disabled}
      />
    </View>
  );
};

export const samples: Samples = { rest: () => <Row />, disabled: () => <Row disabled /> };
