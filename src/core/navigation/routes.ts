/** The person for whom a technician installs a location, as entered in the form. */
export type LocationHolder = {
  firstName: string;
  lastName: string;
  email: string;
  phoneCountryCode: string;
  phone: string;
};
export type LocationHolderParams = {
  initialValues?: Partial<LocationHolder>;
  isAdmin?: boolean;
  emailEditable?: boolean;
  /** The invitation that is edited. */
  userId?: string;
  /** Settle the promise of `requestLocationHolderData`. */
  resolve?: (holder: LocationHolder) => void;
  reject?: (code: number) => void;
};

/** For screens that serve both as installation steps and on their own. */
export type InstallationFlowParams = {
  /** Opened as a step: the header's close icon cancels the installation. */
  isInstallationFlow?: boolean;
  /** Finishes the selected home instead of creating one. */
  isInstallationResumed?: boolean;
};

/**
 * Every route name with its params. Declared here are the routes that sagas of lower layers navigate to; each feature
 * adds its own in its `routes` file, with `declare module '#/core/navigation/routes'`.
 */
export interface Routes {
  SignedOutStack: undefined;
  /** `error` is shown once; `email` fills the form. */
  Login: { error?: number; email?: string } | undefined;
  SignedInStack: undefined;
  /** `error` is the reason why an installation failed. */
  Dashboard: { error?: number } | undefined;
  TechnicianStack: undefined;
  DashboardTypeChoiceStack: undefined;
  LocationHolderData: LocationHolderParams | undefined;
}

export type RouteName = keyof Routes;
/** The params argument is optional only where the route allows `undefined`. */
export type Params<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];
