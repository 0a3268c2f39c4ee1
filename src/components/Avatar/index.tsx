import type { ComponentProps } from 'react';
import { Avatar as PaperAvatar } from 'react-native-paper';
import { injectFontFamily } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { contrast, whiteTextOn } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';

type ImageProps = ComponentProps<typeof PaperAvatar.Image>;
export type AvatarProps = Omit<ComponentProps<typeof PaperAvatar.Text>, 'label'> & {
  source?: ImageProps['source'];
  firstName?: string | null;
  lastName?: string | null;
};

const fill = Colors.avatarBackground;
const white = EditionConfig.forceAccentColorDarkTheme || contrast('#fff', fill) >= 3;
const { color, ...halo } = white ? whiteTextOn(fill) : { color: Colors.primaryText };
const theme = { colors: { primary: fill } };

// By code point, not by code unit: a name may begin with an emoji.
const initial = (name?: string | null) => [...(name ?? '')][0] ?? '';

/** A user's picture, or else their initials. Screen readers skip it: the name is always beside it. */
export function Avatar({ source, firstName, lastName, size = 64, labelStyle, ...rest }: AvatarProps) {
  if (source) return <PaperAvatar.Image aria-hidden {...rest} size={size} source={source} />;
  return (
    <PaperAvatar.Text
      aria-hidden
      label={`${initial(firstName)}${initial(lastName)}`.toUpperCase()}
      color={color}
      theme={theme}
      size={size}
      maxFontSizeMultiplier={1}
      labelStyle={injectFontFamily([{ lineHeight: size, fontSize: size * 0.4 }, halo, labelStyle])}
      {...rest}
    />
  );
}
