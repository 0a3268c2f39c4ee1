import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Divider } from '#/components/Divider';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { IconButton } from '#/components/IconButton';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { spokenName } from '#/core/utils/spokenName';
import { rowButton } from './rowButton';

type Handler = (itemKey: string) => void;
export type ListItemProps = {
  /** Passed to the row's callbacks. */
  itemKey?: string;
  primaryText?: string;
  primaryTextColor?: string;
  /** A control in the row has `primaryText` as its name and does what a press does, so screen readers skip the text. */
  labelsControl?: boolean;
  /** Line limit of `primaryText`. */
  numberOfLines?: number;
  /** After `primaryText`, in grey. */
  metaText?: string;
  secondaryText?: string;
  infoText?: string;
  infoTextColor?: string;
  description?: string;
  badges?: readonly { key: string; icon: ComponentProps<typeof FontelloIcon>['name'] }[];
  labels?: readonly { key: string; text: string }[];
  leftImageComponent?: ReactNode;
  supportingVisualComponent?: ReactNode;
  supportingVisualComponentContainerStyle?: StyleProp<ViewStyle>;
  /** After the texts, such as a switch. */
  actionComponent?: ReactNode;
  /** In place of the options button. */
  rightIconComponent?: ReactNode;
  onOptionsPress?: Handler;
  onPress?: Handler;
  /** A row that can be pressed ends in an arrow. */
  withArrow?: boolean;
  /** Only for rows that can't be pressed. */
  onLongPress?: Handler;
  /** Only with `onLongPress`. */
  onPressOut?: Handler;
  disabled?: boolean;
  showDivider?: boolean;
  /** Gives the row an opaque background, and a shadow while `dragged`. */
  draggable?: boolean;
  dragged?: boolean;
  testID?: string;
};

/** Rows show user data, so tags are never parsed. */
const Line = (props: ComponentProps<typeof Typography>) => <Typography verbatim {...props} />;

function Texts({
  primaryText,
  primaryTextColor,
  labelsControl,
  numberOfLines = 1,
  metaText,
  secondaryText,
  infoText,
  infoTextColor = Colors.listItemInfoText,
  description,
  badges = [],
  labels = [],
}: ListItemProps) {
  return (
    <>
      {(primaryText !== undefined || metaText) && (
        <Line
          aria-hidden={labelsControl}
          numberOfLines={numberOfLines}
          style={[styles.primary, { color: primaryTextColor ?? Colors.primaryText }]}
        >
          {primaryText}
          {metaText && (
            <Line colorVariant="secondaryText" style={styles.primary}>
              {` ${metaText}`}
            </Line>
          )}
        </Line>
      )}
      {secondaryText && <Line style={styles.secondary}>{secondaryText}</Line>}
      {infoText && <Line style={[styles.secondary, { color: readable(infoTextColor) }]}>{infoText}</Line>}
      {description && <Line style={styles.secondary}>{description}</Line>}
      {badges.length > 0 && (
        <View style={styles.badges}>
          {badges.map(({ key, icon }) => (
            <View key={key} style={styles.badge}>
              <FontelloIcon name={icon} size={16} color={Colors.listItemBadge} />
            </View>
          ))}
        </View>
      )}
      {labels.map(({ key, text }) => (
        <View key={key} style={styles.label}>
          <Line style={styles.labelText}>{text}</Line>
        </View>
      ))}
    </>
  );
}

const surface = ({ dragged }: ListItemProps) => [styles.surface, dragged && styles.raised];

/** One row of a list. */
export function ListItem(props: ListItemProps) {
  const {
    itemKey = '',
    primaryText,
    labelsControl = false,
    leftImageComponent,
    supportingVisualComponent,
    supportingVisualComponentContainerStyle,
    actionComponent,
    rightIconComponent,
    onOptionsPress,
    onPress,
    withArrow = true,
    onLongPress,
    onPressOut,
    disabled = false,
    showDivider = false,
    draggable = false,
    testID,
  } = props;
  const t = useTexts();
  const arrow = onPress !== undefined && withArrow;
  const pressable = (onPress ?? onLongPress) !== undefined;
  const press = onPress && (() => onPress(itemKey));
  const content = (
    <View style={styles.row}>
      {leftImageComponent && <View style={styles.leftImage}>{leftImageComponent}</View>}
      {supportingVisualComponent && (
        <View style={[styles.supporting, supportingVisualComponentContainerStyle]}>{supportingVisualComponent}</View>
      )}
      <View style={styles.column}>
        <View style={styles.content}>
          <View style={styles.texts} {...(pressable && !labelsControl && rowButton(disabled, press))}>
            <Texts {...props} />
          </View>
          {actionComponent && <View style={styles.action}>{actionComponent}</View>}
          {rightIconComponent && <View style={styles.rightIcon}>{rightIconComponent}</View>}
          {!rightIconComponent && onOptionsPress && (
            <IconButton.MaterialCommunity
              icon="dots-vertical"
              size={22}
              color={Colors.primaryIcon}
              accessibilityLabel={spokenName(t('accessibility.options'), primaryText)}
              onPress={() => onOptionsPress(itemKey)}
              style={styles.options}
            />
          )}
          {!rightIconComponent && !onOptionsPress && !arrow && <View style={styles.end} />}
          {arrow && (
            <MaterialCommunityIcons
              aria-hidden
              name="chevron-right"
              size={26}
              color={Colors.primaryIcon}
              style={styles.arrow}
            />
          )}
        </View>
        {showDivider && <Divider within />}
      </View>
    </View>
  );
  // A touchable without handlers counts as disabled, and so would the controls inside it.
  if (!pressable)
    return (
      <View testID={testID} style={draggable && surface(props)}>
        {content}
      </View>
    );
  return (
    <TouchableRipple
      testID={testID}
      disabled={disabled}
      onPress={press}
      onLongPress={onPress || !onLongPress ? undefined : () => onLongPress(itemKey)}
      onPressOut={onLongPress && onPressOut && (() => onPressOut(itemKey))}
      // The text block is the accessible button, so that controls in the row stay reachable.
      accessible={false}
      tabIndex={-1}
      style={draggable && surface(props)}
    >
      {content}
    </TouchableRipple>
  );
}
ListItem.displayName = 'ListItem';

const line = { fontSize: 14, lineHeight: 22 };
const styles = StyleSheet.create({
  surface: { backgroundColor: '#fff' },
  raised: { boxShadow: '0 4px 8px rgba(0,0,0,0.24)' },
  row: { flexDirection: 'row' },
  leftImage: {
    justifyContent: 'center',
    marginVertical: Metrics.halfLargeMargin,
    marginLeft: Metrics.baseMargin,
  },
  supporting: {
    width: 40,
    height: 40,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    margin: Metrics.baseMargin,
    marginRight: 0,
  },
  column: { flex: 1, marginLeft: Metrics.baseMargin },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, paddingVertical: Metrics.halfLargeMargin },
  primary: { fontSize: 16, lineHeight: 24 },
  secondary: { ...line, color: Colors.secondaryText },
  badges: { flexDirection: 'row', flexWrap: 'wrap', marginTop: Metrics.smallMargin },
  badge: { height: 12 + Metrics.smallMargin, marginRight: Metrics.halfLargeMargin, justifyContent: 'center' },
  label: {
    alignSelf: 'flex-start',
    marginTop: Metrics.smallMargin,
    paddingVertical: Metrics.tinyMargin,
    paddingHorizontal: Metrics.smallMargin,
    borderRadius: Metrics.roundness / 2,
    backgroundColor: Colors.listItemBadge,
  },
  labelText: { fontSize: 10, lineHeight: 12, color: Colors.primaryTextLight },
  action: { marginHorizontal: Metrics.smallMargin },
  rightIcon: { marginLeft: Metrics.tinyMargin, marginRight: Metrics.baseMargin },
  // Aligns the options button with other rows' arrows.
  options: { marginRight: 9 },
  arrow: { marginRight: Metrics.halfLargeMargin },
  end: { width: Metrics.baseMargin },
});
