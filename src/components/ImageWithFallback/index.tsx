import { type ReactNode, useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';

export type ImageWithFallbackProps = ImageProps & {
  fallbackSource?: ImageSourcePropType;
  fallbackComponent?: ReactNode;
};

/** An image, and what stands in its place when it can not be loaded. */
export function ImageWithFallback({
  source,
  fallbackSource,
  fallbackComponent,
  onError,
  ...rest
}: ImageWithFallbackProps) {
  // Kept by content: callers write their sources anew at each drawing, and another picture gets another chance.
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
