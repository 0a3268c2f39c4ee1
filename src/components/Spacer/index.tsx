import { View, type ViewProps } from 'react-native';
import { Metrics } from '#/components/theme/metrics';

export type SpacerProps = ViewProps & {
  /** Adds width (inside a row) instead of height. */
  vertical?: boolean;
};

export function CustomSpacer({ value, vertical = false, style, ...rest }: SpacerProps & { value: number }) {
  return <View {...rest} style={[vertical ? { width: value } : { height: value }, style]} />;
}

const fixed = (size: number) =>
  function Spacer(props: SpacerProps) {
    return <CustomSpacer {...props} value={size} />;
  };

export const SmallSpacer = fixed(Metrics.smallMargin);
export const BaseSpacer = fixed(Metrics.baseMargin);
export const LargeSpacer = fixed(Metrics.largeMargin);
export const DoubleBaseSpacer = fixed(Metrics.doubleBaseMargin);
