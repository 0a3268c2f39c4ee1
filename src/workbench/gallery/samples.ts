import { samples as AccountDeletionDialog } from '#/components/AccountDeletionDialog/AccountDeletionDialog.gallery';
import { samples as AnimatedGradient } from '#/components/AnimatedGradient/AnimatedGradient.gallery';
import { samples as AnimatedSplashScreen } from '#/components/AnimatedSplashScreen/AnimatedSplashScreen.gallery';
import { samples as Avatar } from '#/components/Avatar/Avatar.gallery';
import { samples as BottomButtonsContainer } from '#/components/BottomButtonsContainer/BottomButtonsContainer.gallery';
import { samples as Button } from '#/components/Button/Button.gallery';
import { samples as Chart } from '#/components/Chart/Chart.gallery';
import { samples as Checkbox } from '#/components/Checkbox/Checkbox.gallery';
import { samples as CodeInput } from '#/components/CodeInput/CodeInput.gallery';
import { samples as ColorSlider } from '#/components/ColorSlider/ColorSlider.gallery';
import { samples as Countdown } from '#/components/Countdown/Countdown.gallery';
import { samples as DaysSelection } from '#/components/DaysSelection/DaysSelection.gallery';
import { samples as DeviceAggregatedDataChart } from '#/components/DeviceAggregatedDataChart/DeviceAggregatedDataChart.gallery';
import { samples as DeviceStatusSwitch } from '#/components/DeviceStatusSwitch/DeviceStatusSwitch.gallery';
import { samples as Dialog } from '#/components/Dialog/Dialog.gallery';
import { samples as DialogPicker } from '#/components/DialogPicker/DialogPicker.gallery';
import { samples as DisableableView } from '#/components/DisableableView/DisableableView.gallery';
import { samples as DoneAnimation } from '#/components/DoneAnimation/DoneAnimation.gallery';
import { samples as DoorLockBatteryStatus } from '#/components/DoorLockBatteryStatus/DoorLockBatteryStatus.gallery';
import { samples as DualStateRoundButton } from '#/components/DualStateRoundButton/DualStateRoundButton.gallery';
import { samples as EnergyConsumptionMeter } from '#/components/EnergyConsumptionMeter/EnergyConsumptionMeter.gallery';
import { samples as EventsTimeline } from '#/components/EventsTimeline/EventsTimeline.gallery';
import { samples as FormLayout } from '#/components/FormLayout/FormLayout.gallery';
import { samples as FrontLayer } from '#/components/FrontLayer/FrontLayer.gallery';
import { samples as FullScreen } from '#/components/FullScreen/FullScreen.gallery';
import { samples as GatewayConnectionStatus } from '#/components/GatewayConnectionStatus/GatewayConnectionStatus.gallery';
import { samples as GatewayFirmwareUpdate } from '#/components/GatewayFirmwareUpdate/GatewayFirmwareUpdate.gallery';
import { samples as GatewayOfflineMessage } from '#/components/GatewayOfflineMessage/GatewayOfflineMessage.gallery';
import { samples as Guide } from '#/components/Guide/Guide.gallery';
import type { Samples } from '#/components/gallery';
import { samples as HeaderSwitchItem } from '#/components/HeaderSwitchItem/HeaderSwitchItem.gallery';
import { samples as IconButton } from '#/components/IconButton/IconButton.gallery';
import { samples as ImageWithFallback } from '#/components/ImageWithFallback/ImageWithFallback.gallery';
import { samples as IncrementationButton } from '#/components/IncrementationButton/IncrementationButton.gallery';
import { samples as LabeledSwitch } from '#/components/LabeledSwitch/LabeledSwitch.gallery';
import { samples as LevelSlider } from '#/components/LevelSlider/LevelSlider.gallery';
import { samples as List } from '#/components/List/List.gallery';
import { samples as Logo } from '#/components/Logo/Logo.gallery';
import { samples as Menu } from '#/components/Menu/Menu.gallery';
import { samples as Modal } from '#/components/Modal/Modal.gallery';
import { samples as NotificationSubjectItem } from '#/components/NotificationSubjectItem/NotificationSubjectItem.gallery';
import { samples as NumericPicker } from '#/components/NumericPicker/NumericPicker.gallery';
import { samples as OptionSelectionScreen } from '#/components/OptionSelectionScreen/OptionSelectionScreen.gallery';
import { samples as PinInput } from '#/components/PinInput/PinInput.gallery';
import { samples as PinInputDialog } from '#/components/PinInputDialog/PinInputDialog.gallery';
import { samples as PrefixPicker } from '#/components/PrefixPicker/PrefixPicker.gallery';
import { samples as QRScanner } from '#/components/QRScanner/QRScanner.gallery';
import { samples as RadioButton } from '#/components/RadioButton/RadioButton.gallery';
import { samples as RefreshControl } from '#/components/RefreshControl/RefreshControl.gallery';
import { samples as RockerSwitch } from '#/components/RockerSwitch/RockerSwitch.gallery';
import { samples as SelectField } from '#/components/SelectField/SelectField.gallery';
import { samples as StatusIndicator } from '#/components/StatusIndicator/StatusIndicator.gallery';
import { samples as Switch } from '#/components/Switch/Switch.gallery';
import { samples as Tabs } from '#/components/Tabs/Tabs.gallery';
import { samples as TemperaturePicker } from '#/components/TemperaturePicker/TemperaturePicker.gallery';
import { samples as TextField } from '#/components/TextField/TextField.gallery';
import { samples as Typography } from '#/components/Typography/Typography.gallery';

/** The gallery's content. Each component keeps its samples in a `.gallery.tsx` file. */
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
  FullScreen,
  FrontLayer,
  Tabs,
  Dialog,
  DialogPicker,
  Modal,
  List,
  RefreshControl,
  DoneAnimation,
  OptionSelectionScreen,
  AnimatedSplashScreen,
  TemperaturePicker,
  TextField,
  SelectField,
  LabeledSwitch,
  PrefixPicker,
  FormLayout,
  CodeInput,
  Menu,
  NotificationSubjectItem,
  PinInput,
  PinInputDialog,
  ColorSlider,
  Countdown,
  DualStateRoundButton,
  RockerSwitch,
  DeviceStatusSwitch,
  HeaderSwitchItem,
  Chart,
  DaysSelection,
  DeviceAggregatedDataChart,
  EnergyConsumptionMeter,
  EventsTimeline,
  Guide,
  QRScanner,
  GatewayFirmwareUpdate,
  GatewayOfflineMessage,
  GatewayConnectionStatus,
  AccountDeletionDialog,
  DoorLockBatteryStatus,
};
