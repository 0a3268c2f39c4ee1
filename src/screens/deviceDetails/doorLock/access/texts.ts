/** The prefix of access management's text keys. */
export const texts = 'screens.deviceDetails.doorLock.accessManagement';
