import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/IconButton';
import { KeychainIcon } from '#/components/KeychainIcon';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { whiteGlyphOn, whiteTextOn } from '#/components/theme/contrast';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { selectHome } from '#/homes';
import { LOCATION_BLOCK_HEIGHT, LOCATION_HEIGHT } from './layout';

type PillProps = { name: string; icon: ReactNode; active: boolean; onPress: () => void; children?: ReactNode };

const Pill = ({ name, icon, active, onPress, children }: PillProps) => (
  <View style={styles.row}>
    {active && <View style={styles.highlight} />}
    <Pressable
      role="radio"
      aria-checked={active}
      aria-label={name}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {icon}
      <Typography verbatim numberOfLines={1} style={styles.name}>
        {name}
      </Typography>
    </Pressable>
    {children}
  </View>
);

type Props = {
  name: string;
  active: boolean;
  expanded?: boolean;
  onExpand: (expanded: boolean) => void;
  onPress: () => void;
};

/** A home. The selected one has a chevron that shows its floors and rooms. */
export function LocationRow({ name, active, expanded = false, onExpand, onPress }: Props) {
  const t = useTexts();
  const hasFloors = useAppSelector((state) => Boolean(selectHome(state)?.location.children?.length));
  const icon = (
    <MaterialCommunityIcons aria-hidden name="home" size={Metrics.icons.small} color="#fff" style={styles.icon} />
  );
  return (
    <Pill name={name} icon={icon} active={active} onPress={onPress}>
      {active && (
        <IconButton.MaterialCommunity
          testID="ExpandLocationButton"
          icon={expanded ? 'chevron-up' : 'chevron-down'}
          color={Colors.primaryTextLight}
          accessibilityLabel={t('accessibility.rooms')}
          aria-expanded={expanded}
          disabled={!hasFloors && !expanded}
          onPress={() => onExpand(!expanded)}
        />
      )}
    </Pill>
  );
}

export function KeychainLocation({ active, handlePress }: { active: boolean; handlePress: () => void }) {
  const t = useTexts();
  return <Pill name={t('backLayer.myKeychain')} icon={<KeychainIcon />} active={active} onPress={handlePress} />;
}

const styles = StyleSheet.create({
  row: { height: LOCATION_HEIGHT, flexDirection: 'row', alignItems: 'center', marginHorizontal: Metrics.smallMargin },
  highlight: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: LOCATION_BLOCK_HEIGHT,
    borderRadius: LOCATION_BLOCK_HEIGHT / 2,
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
  button: { flex: 1, height: LOCATION_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.6 },
  icon: { marginLeft: Metrics.smallMargin, marginRight: Metrics.baseMargin, ...whiteGlyphOn(Colors.primary) },
  name: { flex: 1, marginRight: Metrics.smallMargin, fontSize: 14, ...whiteTextOn(Colors.primary) },
});
