import type { BarrierType, DeviceAccessType, LocationType, OrganizationCountryCode } from '#/core/enums';

type FontWeight = 'normal' | 'bold' | '500';
type AccessPointSetting = 'commonDoor' | 'accessType' | 'enabledAtDorrant';
type AccessPointForm = {
  externalId: string;
  commonDoor: boolean;
  accessType: DeviceAccessType;
  name: string;
  barrierType: BarrierType;
  coordinates: { latitude?: string; longitude?: string };
  address: { street: string; number: string; zipCode: string; city: string; countryCode: string };
  description: string;
};

/** Default features and appearance, which editions override. Sizes are in points. */
export const defaults = {
  /** Milliseconds that a command waits for the gateway to confirm it. */
  gatewayResponseTimeout: 20000,

  /** Shows a banner on every screen while a test backend is in use. */
  enableApiIndicators: true,
  /** Disables shadows; some frames get a hairline border instead. */
  suppressElevations: false,
  /** The front layer has rounded upper corners. */
  roundedFrontLayer: true,
  buttonBorderRadius: 4,
  /** Also the size of the weekday buttons in schedules. */
  buttonHeight: 36,
  /** Text buttons get an outline. */
  forceOutlinedButtons: false,
  /** Text on the avatar background is light, even when that background is light. */
  forceAccentColorDarkTheme: true,
  buttonLabelUppercase: true,
  loginScreenLogoWidth: 180,
  loginScreenFormWidth: 256,
  /** Switch height in widgets (scaled with the widget) and in device details (unscaled). */
  widgetSwitchButtonSize: 36,
  widgetSwitchButtonFontSize: 14,
  widgetSwitchButtonFontWeight: 'normal' as FontWeight,
  rockerSwitchLabelFontWeight: 'normal' as FontWeight,
  /** The animated ring around the lock button. */
  deviceDetailsLockSwitchRingEnabled: true,
  /** A new dashboard has the alarm widget and shows the welcome dialog. */
  alarmWidgetVisibleByDefault: true,
  /** The alarm receiving centre's image includes its logo. */
  arcImageWithLogo: true,
  widgetElevation: 1,
  /** Start-up shows the edition's splash image and fades it out. */
  animatedSplashScreen: false,
  /** Air-quality labels have the colour of their state. */
  coloredVOCStateLabels: true,
  /** The sign-in screens use light content, whatever their background. */
  lightLoginPageContent: false,
  openScanLightTheme: false,
  openScanTextSize: 18,
  openScanAnimationOpacity: 0.5,
  /** On Android, switches in the back layer take the theme's chip colour. */
  backLayerDarkTheme: true,
  /** The add button of lists uses the dark theme. */
  listAddFABDarkTextTheme: false,
  listAddFABBold: false,
  technicianChoiceServiceButtonDarkTheme: true,

  /** Enables all alarm features. */
  alarmEnabled: true,
  /** Devices, automation and the widgets library stay closed until a home has an alarm PIN. */
  alarmPinRequired: true,
  /** Automation offers rules that set the alarm. */
  alarmRulesEnabled: true,
  /** The alarm receiving centre. When off, every check of it passes. */
  arcEnabled: true,
  /** A new installation asks for the type of its location. */
  quilletEnabled: false,
  /** The access management system. */
  amsServiceEnabled: false,
  /** Access management begins with the choice of a partner. */
  hasMultipleEms: false,
  /** Users of an apartment building can be apartment owners. */
  apartmentBuildingRolesEnabled: true,
  /** The cloud cameras. */
  ezvizEnabled: true,
  /** The retail partner's entry in the services list. */
  movrasenServiceEnabled: false,
  automationEnabled: true,
  /** The logo of the sign-in screen opens the technicians' sign-in; when off, the developer options. */
  technicianEnabled: true,
  /** On a test backend, a technician chooses the installation mode of a new gateway. */
  certifiedModeEnabled: false,
  /** Only technicians begin new installations. */
  technicianOnlyInstallation: false,
  /** Pairing instructions and installation guides can be read. */
  deviceInstructionsEnabled: true,
  /** Adding a device begins with the choice of its vendor. */
  vendorSelectionEnabled: true,
  /** Floors are listed from the highest down. */
  sortDevicesDesc: false,
  /** With several partners, a new installation begins with the choice of the country. */
  installationPartnerCountryListEnabled: false,
  displayDeviceVendor: true,
  /** The gateway information names the manufacturer. */
  displayGatewayManufacturer: true,
  /** A lock's activity names who used a fingerprint. */
  showUserForFingerprintEvents: true,
  /** Guest users and lock access require the account password. */
  userListPasswordVerificationEnabled: true,
  /** People without a home of their own have a keychain of doors. */
  keychainFeatureEnabled: false,
  /** Plain users of a community location don't see the locks' event log. */
  disableDoorLockEventsLogForUserRoleAtCommunityLocation: false,
  /** Access points can be private. */
  isPrivateAccessTypeValidInAms: false,
  /** Changing an access point's access type asks for confirmation. */
  displayAccessTypeChangeAlertInAms: true,
  /** The list of locations is sorted and can be searched. */
  dashboardSearchLocation: false,
  /** Access management names its external system. */
  displayEmsNameInAms: true,
  /** Access management also accepts organisations without a verification code. */
  emsSmallOrganization: false,
  /** The Aubrel service. */
  aubrelEnabled: false,
  /** A Yale Doorman L3 without its lock module has no access settings. */
  yaleModuleBlockAccess: false,
  /** Door and window sensors have a setting for what they are fitted to. */
  doorAndWindowSensorsConnectedDeviceType: true,
  /** The Dorrant service. */
  dorrantEnabled: false,
  /** The services list includes the account's own services. */
  globalServicesEnabled: false,

  /** The initial country of phone number fields. */
  defaultPhonePrefixCountryCode: 'US',
  /** The country of a new owner organisation, if the installation doesn't name one. */
  defaultOrganizationCountryCode: 'NO' as OrganizationCountryCode,
  organizationCountries: ['NO', 'DK', 'SE'] as OrganizationCountryCode[],
  /** Minutes. */
  deviceAutoOffTimerMaxDelay: 255,
  /** Characters after the prefix of three. */
  partnerCodeLength: 4,
  floorLevelMin: -2,
  floorLevelMax: 9,
  /** The shortest code word has 4 characters. */
  arcMaxCodeWordLength: 16,
  /** Rooms that are offered besides those of the location. */
  standardDefaultRooms: [
    'basement',
    'bathroom',
    'bedroom',
    'entrance',
    'garage',
    'guestroom',
    'kidsRoom',
    'kitchen',
    'livingRoom',
    'washingRoom',
  ],
  apartmentBuildingDefaultRooms: [
    'apartmentBuilding_entrance',
    'apartmentBuilding_garage',
    'apartmentBuilding_laundry',
    'apartmentBuilding_technicalRoom',
    'apartmentBuilding_boardRoom',
    'apartmentBuilding_meetingRoom',
    'apartmentBuilding_furnaceRoom',
    'apartmentBuilding_garbageRoom',
    'apartmentBuilding_storageRoom',
  ],
  officeBuildingDefaultRooms: [
    'officeBuilding_entrance',
    'officeBuilding_garage',
    'officeBuilding_mainEntrance',
    'officeBuilding_office',
    'officeBuilding_reception',
    'officeBuilding_cafeteria',
  ],
  /** Each type's key in the "locationType" texts. */
  locationTypeI18nKey: {
    APARTMENT_BUILDING: 'apartmentBuilding',
    OFFICE_BUILDING: 'officeBuilding',
    APARTMENT: 'apartment',
    DETACHED_HOUSE: 'detachedHouse',
    SEMI_DETACHED_HOUSE: 'semiDetachedHouse',
    ROW_HOUSE: 'rowHouse',
    SECONDARY_HOME: 'secondaryHome',
    DORM: 'dorm',
    OTHER: 'other',
  } as Record<LocationType, string>,
  /** Settings of access points that are hidden. */
  amsAccessPointSettingsBlacklist: [] as AccessPointSetting[],
  /** Initial values of the new access point form. */
  amsAccessPointDefaultValues: {
    externalId: '',
    commonDoor: true,
    accessType: 'RESTRICTED',
    name: '',
    barrierType: 'DOOR',
    coordinates: {},
    address: { street: '', number: '', zipCode: '', city: '', countryCode: '' },
    description: '',
  } as AccessPointForm,
};

/** Settings without a default. */
export type Extras = {
  /** Defaults to the system font. */
  fontFamily?: string;
  /** The font face for each text weight. */
  fontWeightsMapping?: Record<'normal' | 'bold' | 'regular' | 'medium' | 'light' | 'thin', string>;
  /** Types that a new installation does not offer. */
  locationTypeBlacklist?: LocationType[];
};
export type Settings = typeof defaults & Extras;
