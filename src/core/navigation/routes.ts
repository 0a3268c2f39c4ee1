/** The person for whom a technician installs a location, as the form gives it. */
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
  /** They settle a pending request for the holder. */
  resolve?: (holder: LocationHolder) => void;
  reject?: (code: number) => void;
};

/** The routes that the core itself leads to. */
type CoreRoutes = {
  SignedOutStack: undefined;
  Login: { error?: number } | undefined;
  SignedInStack: undefined;
  Dashboard: undefined;
  TechnicianStack: undefined;
  DashboardTypeChoiceStack: undefined;
  LocationHolderData: LocationHolderParams | undefined;
};

/** Every route with its parameters. A feature writes its part beside its screens, as a type, and is joined here. */
export type Routes = CoreRoutes;
export type RouteName = keyof Routes;
/** Parameters are left out only where a route can do without. */
export type Params<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];
