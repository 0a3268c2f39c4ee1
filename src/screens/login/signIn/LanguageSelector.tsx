import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { DialogPicker } from '#/components/DialogPicker';
import { isLoginBackgroundDark } from '#/components/LoginBackground';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useLanguage } from '#/core/i18n';
import { loginLanguageOptions } from '../languages';

type Props = { testID?: string; onChange: (language: string) => void };

/** The current language's flag, which opens a picker. An empty row in an edition with one language. */
export function LanguageSelector({ testID, onChange }: Props) {
  const { language, t } = useLanguage();
  const [open, setOpen] = useState(false);
  const current = loginLanguageOptions.find(({ value }) => value === language);
  if (!current || loginLanguageOptions.length < 2) return <View style={styles.row} />;

  const title = t('screens.settings.userProfile.language');
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        testID={testID}
        accessibilityLabel={`${title}: ${current.label}`}
        style={styles.row}
        onPress={() => setOpen(true)}
      >
        <View aria-hidden>
          <SvgXml xml={current.flag} width={25} height={17} />
        </View>
        <MaterialCommunityIcons
          aria-hidden
          name="menu-down"
          size={20}
          color={isLoginBackgroundDark ? '#fff' : Colors.hintText}
        />
      </TouchableOpacity>
      <DialogPicker
        open={open}
        title={title}
        items={loginLanguageOptions}
        selectedValue={language}
        onChange={(value) => onChange(String(value))}
        onDismiss={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 48,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Metrics.tinyMargin,
    paddingHorizontal: Metrics.baseMargin,
  },
});
