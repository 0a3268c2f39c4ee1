/**
 * Greets the user, with %{appName} filled in, and words two starting choices.
 */
export const dashboardTypeChoice = {
  welcomeTile: 'Welcome to\n<b>%{appName}</b>!',
  welcomeDescription: 'What would you like to do?',
  newInstallation: 'Install a new gateway',
  keychainApartmentBuildings: 'Use my keychain in an apartment building',
};
