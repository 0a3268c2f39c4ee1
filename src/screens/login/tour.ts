import type { Step, Tour } from '#/testing/tour';
import type { SignedOutScreens } from './routes';

const tapLogo: Step[] = Array.from({ length: 5 }, () => ({ press: 'Logo' }));

export const tour: Tour<typeof SignedOutScreens> = {
  Login: [
    { as: null },
    { as: null, variant: 'errors', edition: 'pelmora', steps: [{ press: 'SignInButton' }] },
    { as: null, variant: 'languages', edition: 'brostal', steps: [{ press: 'SignInLanguageSelector' }] },
    { as: null, variant: 'one language', edition: 'hiverd' },
    { as: null, variant: 'light content', edition: 'grovant' },
    {
      as: null,
      variant: 'technician',
      edition: 'pelmora',
      steps: [
        ...tapLogo,
        { fill: 'TechnicianEmailField', value: 'temp@example.com' },
        { fill: 'TechnicianPasswordField', value: 'Temp-1234' },
        { press: 'TechnicianLogInButton' },
      ],
    },
    { as: null, variant: 'developer code', edition: 'wenlo', steps: tapLogo },
  ],
  CustomerAccount: [
    { as: null },
    { as: null, variant: 'errors', edition: 'pelmora', steps: [{ press: 'NextStepButton' }] },
  ],
  CustomerPassword: { as: null, edition: 'pelmora' },
  AccountCreated: [
    { as: null, params: { email: 'new@example.com' } },
    { as: null, variant: 'own animation', edition: 'zibb' },
    { as: null, variant: 'dark', edition: 'grovant' },
  ],
  ResetPassword: { as: null, edition: 'pelmora' },
  DeveloperOptions: { as: null, edition: 'pelmora' },
};
