import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';

export type GradientHelperProps = Omit<LinearGradientProps, 'colors'> & { color1: string; color2: string };

const top = { x: 0, y: 0 };
const bottom = { x: 0, y: 1 };

export const GradientHelper = ({ color1, color2, start = top, end = bottom, ...rest }: GradientHelperProps) => (
  <LinearGradient {...rest} colors={[color1, color2]} start={start} end={end} />
);
