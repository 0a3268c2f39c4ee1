import { samples as AnimatedGradient } from '#/components/AnimatedGradient/AnimatedGradient.gallery';
import { samples as Avatar } from '#/components/Avatar/Avatar.gallery';
import { samples as BottomButtonsContainer } from '#/components/BottomButtonsContainer/BottomButtonsContainer.gallery';
import { samples as Button } from '#/components/Button/Button.gallery';
import { samples as Checkbox } from '#/components/Checkbox/Checkbox.gallery';
import { samples as DisableableView } from '#/components/DisableableView/DisableableView.gallery';
import { samples as IconButton } from '#/components/IconButton/IconButton.gallery';
import { samples as ImageWithFallback } from '#/components/ImageWithFallback/ImageWithFallback.gallery';
import { samples as IncrementationButton } from '#/components/IncrementationButton/IncrementationButton.gallery';
import { samples as LevelSlider } from '#/components/LevelSlider/LevelSlider.gallery';
import { samples as Logo } from '#/components/Logo/Logo.gallery';
import { samples as NumericPicker } from '#/components/NumericPicker/NumericPicker.gallery';
import { samples as RadioButton } from '#/components/RadioButton/RadioButton.gallery';
import { samples as StatusIndicator } from '#/components/StatusIndicator/StatusIndicator.gallery';
import { samples as Switch } from '#/components/Switch/Switch.gallery';
import { samples as Typography } from '#/components/Typography/Typography.gallery';
import type { Samples } from './types';

/** What the gallery shows: each component's folder has its samples in a file of its own. */
export const samples: Record<string, Samples> = {
  Typography,
  Button,
  BottomButtonsContainer,
  Checkbox,
  RadioButton,
  Switch,
  IncrementationButton,
  LevelSlider,
  NumericPicker,
  IconButton,
  Avatar,
  ImageWithFallback,
  Logo,
  AnimatedGradient,
  DisableableView,
  StatusIndicator,
};
