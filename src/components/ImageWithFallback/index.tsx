import { type ReactNode, useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';

export type ImageWithFallbackProps = ImageProps & {
  fallbackSource?: ImageSourcePropType;
  fallbackComponent?: ReactNode;
};

/** An image with a fallback for when it fails to load. */
export function ImageWithFallback({
  source,
  fallbackSource,
  fallbackComponent,
  onError,
  ...rest
}: ImageWithFallbackProps) {
  // Compare by value: callers pass a new `source` object on every render, and a different image should be retried.
  const key = JSON.stringify(source);
  const [failedKey, setFailedKey] = useState<string>();
  const failed = failedKey === key;
  if (failed && fallbackComponent) return fallbackComponent;
  return (
    <Image
      {...rest}
      source={failed && fallbackSource ? fallbackSource : source}
      onError={(event) => {
        if (fallbackComponent || fallbackSource) setFailedKey(key);
        onError?.(event);
      }}
    />
  );
}
