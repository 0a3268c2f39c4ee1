export const installation = {
  scanQR: {
    header: 'Add gateway',
    subheader: 'Scan the QR-code to register the gateway',
    description: 'This can be found on the back of the gateway.',
    link: "Don't have a QR code or can't scan?",
    verifying: 'Verifying the code...',
    verified: 'Code verified',
    invalidFormat: 'The QR code has an invalid format.',
    retry: 'Retry',
    backdropHeader: 'Scan QR code',
    invalidQR: 'This QR code does not belong to a gateway.',
    permissionUnauthorized: 'Unauthorized camera permission',
    permissionPending: 'Pending camera permission',
  },
  serialNumber: {
    header: 'Add gateway',
    serialNumberDescription:
      'You will find serial number (S/N) and the installation code (Inst code) at the gateway device.',
    installationCodeDescription: 'Insert 4 last digits of installation code (Inst code) visible on the gateway.',
    serialInputLabel: 'Serial number (S/N)',
    installationCodeInputLabel: 'Installation code (Inst code)',
    validate: 'Verify',
  },
  validatedGateway: {
    header: 'Gateway found',
    description: 'The gateway is ready to be registered.',
  },
  selectNetwork: {
    header: 'Select network',
    addNetwork: 'Add network',
    backdropHeader: 'Select WiFi network',
  },
  enterPassword: {
    header: 'Enter password',
  },
  installationCompleted: {
    header: 'Gateway registration is completed.',
    instructions:
      'You can now start adding devices. Gateway can be connected to WiFi, but we recommend to use the ethernet cable.',
    addDevices: 'Add devices',
    dashboard: 'Dashboard',
    screenTitle: 'Installation completed',
  },
  arcOptionalConfirmationDialogTitle: 'Alarm Centre Service is not available',
  arcOptionalConfirmationDialogMessage:
    'Alarm Centre service is not available at this postal code. Are you sure you want to continue the installation?',
  partnerCode: {
    screenTitle: 'Enter partner code',
    enterPartnerPrefix: "Please enter 3 first letters of Partner's name.",
    enterPartnerCodeDescription:
      'Please enter a %{codeLength} digit code to identify your contractual part responsible for the subscription. The code is available from your contractual part.',
  },
  selectLocationType: {
    screenTitle: 'Select location type',
    customTypeFieldLabel: 'Location type',
  },
  selectCountry: {
    screenTItle: 'Select country',
  },
  arcInvalidPostalCodeDialog: {
    title: 'Alarm Centre Service is not available',
    message: 'The entered postal code is invalid. Are you sure you want to continue the installation?',
  },
  arcUnhandledCountryDialog: {
    message:
      'Alarm Centre service is not available in this country. Are you sure you want to continue the installation?',
    title: 'Alarm Centre Service is not available',
  },
};
