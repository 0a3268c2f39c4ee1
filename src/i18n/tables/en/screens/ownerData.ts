export const ownerData = {
  description: 'Owner will receive an email with invitation to the application when installation is completed.',
  ownerFirstName: 'First name',
  ownerLastName: 'Last name',
  title: "Enter owner's data",
  edit: {
    title: "Edit owner's data",
    admin: {
      title: 'Edit administrator user',
    },
  },
  admin: {
    title: 'Add administrator user',
    firstNameFieldLabel: 'First name',
    lastNameFieldLabel: 'Last name',
    description:
      'Administrator will receive an email with invitation to the application when installation is completed.',
  },
};
