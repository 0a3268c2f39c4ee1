// The kit's table of contents. App code imports each component from its own module, so that a screen loads only what
// it uses; only the workbench may import this file.

// Frames: the outer layout of a screen, with header, body, footer and snackbar.

export { BottomButtonsContainer } from './BottomButtonsContainer';
export { FrontLayer, FrontLayerContainer } from './FrontLayer';
export { FullScreen } from './FullScreen';
export { GradientBackground, LoginViewBackground } from './LoginBackground';
export { OptionSelectionScreen } from './OptionSelectionScreen';
export { OptionButton } from './OptionSelectionScreen/OptionButton';
export { Portal } from './Portal';
export { DarkStatusBar, PrimaryStatusBar } from './StatusBar';
export { Tabs } from './Tabs';
export { createTabNavigator } from './Tabs/createTabNavigator';
export { WizardButtons, WizardStep } from './Wizard';

// Text and layout.

export { Divider } from './Divider';
export { FormattedMessage } from './FormattedMessage';
export * as FormLayout from './FormLayout';
export { InfoSection } from './InfoSection';
export { PasswordInformation } from './PasswordInformation';
export { PlaceholderText } from './PlaceholderText';
export { SectionInfo } from './SectionInfo';
export { BaseSpacer, CustomSpacer, DoubleBaseSpacer, LargeSpacer, SmallSpacer } from './Spacer';
export { AnimatedTypography, injectFontFamily, Typography } from './Typography';

// Buttons and touch wrappers.

export { useActionButton } from './ActionButton/useActionButton';
export { AdminPermissions } from './AdminPermissions';
export { Button } from './Button';
export { DisableableView, type DisableableViewProps } from './DisableableView';
export { IconButton } from './IconButton';
export { IncrementationButton } from './IncrementationButton';
export { SaveButton, SubmitButton } from './SaveButton';
export { SecretTap } from './SecretTap';
export { FabSpacer, StyledFAB } from './StyledFAB';
export { TouchableWrapper } from './TouchableWrapper';

// Form fields: controlled inputs, and their form-bound variants.

export { Checkbox, type CheckboxProps } from './Checkbox';
export { CodeInput } from './CodeInput';
export * as ColorSlider from './ColorSlider';
export { SelectField as ControlledSelectField } from './ControlledSelectField';
export * as FormFields from './FormFields';
export { FormikCheckbox } from './FormikCheckbox';
export { FormikSelectField } from './FormikSelectField';
export { HeaderSwitchItem } from './HeaderSwitchItem';
export { LabeledSwitch } from './LabeledSwitch';
export { LevelSlider } from './LevelSlider';
export { PhoneRow } from './PhoneRow';
export { PinInput } from './PinInput';
export { PinInputField } from './PinInputField';
export { PinPair } from './PinPair';
export { RadioButton } from './RadioButton';
export { SelectField } from './SelectField';
export { Switch } from './Switch';
export { TextField, type TextFieldRefObject } from './TextField';

// Pickers: choosing a value from a list, a wheel or a calendar.

export { DaysSelection, daysOfWeek } from './DaysSelection';
export { DialogPicker } from './DialogPicker';
export { MonthCalendar } from './MonthCalendar';
export { NumericPicker } from './NumericPicker';
export { PrefixPicker } from './PrefixPicker';
export { TemperaturePicker } from './TemperaturePicker';
export { TimePicker } from './TimePicker';
export { WheelPickerIOS } from './WheelPickerIOS';

// Lists: plain rows, settings menus and the event timeline.

export { EventsTimeline } from './EventsTimeline';
export { List, type ListItemProps } from './List';
export { Menu } from './Menu';
export { NotificationSubjectItem } from './NotificationSubjectItem';
export { RefreshControl } from './RefreshControl';

// Dialogs and sheets.

export { AccountDeletionDialog } from './AccountDeletionDialog';
export { type ActionSheetOption, ActionSheetProvider, useActionSheet } from './ActionSheet';
export { Alert } from './Alert';
export { BottomSheetIOS } from './BottomSheetIOS';
export { Dialog, type DialogProps } from './Dialog';
export { DialogButtons } from './DialogButtons';
export { FormDialog, useDialogForm } from './FormDialog';
export { GlobalPasswordInputDialog } from './GlobalPasswordInputDialog';
export { KeyboardInputDialog, type KeyboardInputDialogProps } from './KeyboardInputDialog';
export { Modal } from './Modal';
export { PasswordInputDialog } from './PasswordInputDialog';
export { PinInputDialog } from './PinInputDialog';

// Progress: spinners, overlays and timers.

export { ActivityIndicator } from './ActivityIndicator';
export { Countdown } from './Countdown';
export { FloatingIndicator } from './FloatingIndicator';
export { LoaderOverlay } from './LoaderOverlay';
export { ProgressModal } from './ProgressModal';

// Images, icons and animations.

export { AnimatedGradient } from './AnimatedGradient';
export { AnimatedSplashScreen } from './AnimatedSplashScreen';
export { Animation } from './Animation';
export { Avatar } from './Avatar';
export { DoneAnimation } from './DoneAnimation';
export { Flag } from './Flag';
export { FontelloIcon } from './Icon/AppIcon';
export { ImageWithFallback } from './ImageWithFallback';
export { KeychainIcon } from './KeychainIcon';
export { Logo } from './Logo';
export { UserImage } from './UserImage';

// Devices: controls, status and charts.

export { Chart } from './Chart';
export { DeviceAggregatedDataChart } from './DeviceAggregatedDataChart';
export { DeviceStatusSwitch } from './DeviceStatusSwitch';
export { DeviceTypeIcon } from './DeviceTypeIcon';
export { DoorLockBatteryStatus } from './DoorLockBatteryStatus';
export { DualStateRoundButton } from './DualStateRoundButton';
export { EnergyConsumptionMeter } from './EnergyConsumptionMeter';
export { RockerSwitch } from './RockerSwitch';
export { StatusIndicator } from './StatusIndicator';

// Gateway and setup: connection state, firmware update, guides and the code scanner.

export { GatewayConnectionStatus } from './GatewayConnectionStatus';
export { GatewayFirmwareUpdate } from './GatewayFirmwareUpdate';
export { GatewayOfflineMessage } from './GatewayOfflineMessage';
export { Guide, type GuideProps } from './Guide';
export { PositionMap } from './PositionMap';
export * as MapLayout from './PositionMap/layout';
export { QRScanner } from './QRScanner';
