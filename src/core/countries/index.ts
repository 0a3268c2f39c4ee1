export {
  countryList,
  findCountryByCode,
  formatPhone,
  getPrefixFormattedValue,
} from './countryList';
export { loadFlags } from './flags';
export { CountryISOCode } from './isoCodes';
export {
  type CountryItem,
  getCountryName,
  getSortedCountries,
  loadCountryNames,
  useCountryName,
  useSortedCountries,
} from './names';
export { handlePhoneCall } from './phoneCall';
