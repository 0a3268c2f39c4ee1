import { type ComponentType, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { EditionConfig, Env } from '#/core/config';
import { switchLanguage, useLanguage } from '#/core/i18n';
import { runtime } from '#/platform/runtime';
import { samples } from './samples';

/** Edition and OS are fixed at start-up, so changing them reloads the page. */
function openWith(name: string, value: string) {
  const address = new URL(location.href);
  address.searchParams.set(name, value);
  location.assign(address);
}

type ChoiceProps = { label: string; options: readonly string[]; chosen: string; onChoose: (option: string) => void };
const Choice = ({ label, options, chosen, onChoose }: ChoiceProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    role="radiogroup"
    aria-label={label}
    contentContainerStyle={styles.choice}
  >
    {options.map((option) => (
      <Pressable
        key={option}
        role="radio"
        aria-checked={option === chosen}
        onPress={() => onChoose(option)}
        style={({ pressed }) => [styles.option, option === chosen && styles.chosen, pressed && styles.pressed]}
      >
        <Typography verbatim style={[styles.optionText, option === chosen && styles.chosenText]}>
          {option}
        </Typography>
      </Pressable>
    ))}
  </ScrollView>
);

const Sample = ({ caption, Shown }: { caption: string; Shown: ComponentType }) => (
  <View style={styles.sample}>
    <Typography colorVariant="secondaryText" style={styles.caption}>
      {caption}
    </Typography>
    <Shown />
  </View>
);

const all = 'all';

/** Workbench page that shows every kit component in its states. */
export default function GalleryPage() {
  const { language } = useLanguage();
  const [component, setComponent] = useState(String(runtime.settings.component ?? all));
  const shown = Object.entries(samples).filter(([name]) => component === all || name === component);
  return (
    <ScrollView style={styles.page}>
      <Choice
        label="Edition"
        options={Object.values(Env)}
        chosen={EditionConfig.env}
        onChoose={(value) => openWith('edition', value)}
      />
      <Choice
        label="Phone"
        options={['ios', 'android']}
        chosen={runtime.os}
        onChoose={(value) => openWith('os', value)}
      />
      <Choice label="Language" options={EditionConfig.languages} chosen={language} onChoose={switchLanguage} />
      <Choice label="Component" options={[all, ...Object.keys(samples)]} chosen={component} onChoose={setComponent} />
      {shown.map(([name, states]) => (
        <View key={name} role="region" aria-label={name} style={styles.component}>
          <Typography role="heading" style={styles.title}>
            {name}
          </Typography>
          {Object.entries(states).map(([caption, Shown]) => (
            <Sample key={caption} caption={caption} Shown={Shown} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  choice: { paddingHorizontal: Metrics.baseMargin, paddingTop: 8, gap: 4 },
  option: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 12, backgroundColor: 'rgba(0,0,0,0.06)' },
  chosen: { backgroundColor: '#222' },
  pressed: { opacity: 0.6 },
  optionText: { fontSize: 13, lineHeight: 18 },
  chosenText: { color: '#fff' },
  component: { paddingTop: Metrics.largeMargin },
  title: { fontSize: 20, lineHeight: 24, fontWeight: 'bold', paddingHorizontal: Metrics.baseMargin },
  sample: { padding: Metrics.baseMargin, gap: Metrics.smallMargin },
  caption: { fontSize: 12, lineHeight: 16 },
});
