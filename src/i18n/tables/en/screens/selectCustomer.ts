export const selectCustomer = {
  customerAccount: 'Customer account',
};
