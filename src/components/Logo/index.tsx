import { Image, type ImageProps } from 'react-native';
import { logos } from '#/assets/brand';
import { EditionConfig } from '#/core/config';

/** The edition's logo, for the background of its sign-in screens. */
export const Logo = (props: Omit<ImageProps, 'source'>) => (
  <Image accessibilityLabel={EditionConfig.APP_NAME} {...props} source={logos[EditionConfig.env]} />
);
