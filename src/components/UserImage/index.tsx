import { StyleSheet } from 'react-native';
import { Surface } from 'react-native-paper';
import { Avatar, type AvatarProps } from '#/components/Avatar';
import { Colors } from '#/components/theme/colors';
import { EditionConfig } from '#/core/config';

export const IMAGE_SIZE = 42;
export const IMAGE_FRAME_WIDTH = 2;
/** Padding around the framed image when a screen renders something behind it. */
export const UNDERLAY_PADDING = 4;

const frame = IMAGE_SIZE + 2 * IMAGE_FRAME_WIDTH;

/** An avatar in a raised round frame. */
export const UserImage = (props: AvatarProps) => (
  <Surface style={styles.frame}>
    <Avatar size={IMAGE_SIZE} {...props} />
  </Surface>
);

const styles = StyleSheet.create({
  frame: {
    width: frame,
    height: frame,
    borderRadius: frame / 2,
    elevation: EditionConfig.suppressElevations ? 0 : 1,
    backgroundColor: Colors.widgetBackgroundLight,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
