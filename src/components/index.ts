// The kit's table of contents. App code imports each component from its own module, so that a screen loads only what
// it uses; only the workbench may import this file.

// Theme and motion: colours by role, sizes, contrast helpers and the standard transitions.

export * as motion from './motion';
export { Colors, Metrics, NativeThemeIOS, PaperTheme } from './theme';
export * as contrast from './theme/contrast';
export * as marks from './theme/marks';
export * as shades from './theme/shades';
export { useBottomTabsHeight } from './theme/useBottomTabsHeight';
export { useTypeface } from './theme/useTypeface';
export { widgetRatio } from './theme/widgetRatio';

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
export { PinPair, pinPairRules } from './PinPair';
export { RadioButton } from './RadioButton';
export { SelectField } from './SelectField';
export { Switch } from './Switch';
export { TextField, type TextFieldRefObject } from './TextField';

// Pickers: choosing a value from a list, a wheel or a calendar.

export { DaysSelection } from './DaysSelection';
export { daysOfWeek } from './DaysSelection/days';
export { DialogPicker, type PickerItemType } from './DialogPicker';
export { MonthCalendar } from './MonthCalendar';
export { NumericPicker } from './NumericPicker';
export { PrefixPicker } from './PrefixPicker';
export { TemperaturePicker } from './TemperaturePicker';
export { TimePicker } from './TimePicker';
export { WheelPickerIOS } from './WheelPickerIOS';

// Lists: plain rows, settings menus and the event timeline.

export { EventsTimeline, EventsTimelineItem, ListItemDetailsText } from './EventsTimeline';
export { List, type ListItemProps } from './List';
export { Menu } from './Menu';
export * as MenuText from './Menu/styles';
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
export { GradientHelper } from './AnimatedGradient/GradientHelper';
export { AnimatedSplashScreen } from './AnimatedSplashScreen';
export { Animation } from './Animation';
export { Avatar } from './Avatar';
export { DoneAnimation } from './DoneAnimation';
export { Flag } from './Flag';
export { FontelloIcon } from './Icon/AppIcon';
export { type GlyphName, IconFontGlyphTable } from './Icon/glyphs';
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
export { BatteryStatusWidgetIndicator } from './DoorLockBatteryStatus/BatteryStatusWidgetIndicator';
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
export { QRScanner, useSingleScan } from './QRScanner';
export * as ScannerLayout from './QRScanner/layout';

// Bases of the components above, for building a new one of the same kind.

export { CodeCells, CodeField } from './CodeCells';
export { Layer } from './Dialog/Layer';
export { FieldFrame } from './FieldFrame';
export { AssistiveText } from './FieldFrame/AssistiveText';
export { errorColour } from './FieldFrame/errorColour';
export { Frame } from './Frame';
export { FallbackSnackbar } from './Frame/FallbackSnackbar';
export { FrameSnackbar } from './Frame/FrameSnackbar';
export { Wheel } from './Wheel';
