/**
 * Carries the English text for setting up service access, running from the profile and common
 * doors to contacts, devices and removal. Many screens pair an add or create key with an edit key,
 * so one screen can pick its title by mode. The address template appears three times, at the top
 * level and under serviceAccessDetails and serviceAccessDevices, so a change of format has to be
 * made in each. Its five tokens are joined by single spaces without commas, which means an empty
 * value leaves two spaces in a row. The token names must match the values passed in, for example
 * zipCode here rather than postalCode.
 */
export const dorrant = {
  screenTitle: {
    add: 'Service Access at Dorrant',
    edit: 'Edit Service Access at Dorrant',
  },
  description: 'Enable service access at Dorrant to get deliveries to your doormat',
  nameTemplate: '%{firstName} %{lastName}',
  addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
  dorrantProfile: {
    sectionTitle: 'Dorrant Profile',
    label: {
      edit: 'Dorrant Profile',
      add: 'Create Private Profile',
    },
  },
  accessPoints: {
    sectionTitle: 'Access Points',
    label: 'Manage Common Doors',
  },
  serviceAccess: {
    sectionTitle: 'Service Access',
    serviceAccessDeleted: 'Service access has been deleted',
    label: {
      add: 'Add new Service Access',
      create: 'Create Service Access',
    },
    screenTitle: {
      add: 'Create Service Access',
      edit: 'Edit Service Access',
    },
    status: {
      sectionTitle: 'Status',
      enabled: 'Enabled',
      disabled: 'Disabled',
    },
    serviceAccessDetails: {
      sectionTitle: 'Service Access details',
      serviceAccessType: 'Service Access type',
      customName: 'Custom Name',
      descriptionTitle: 'Description',
      addressLabel: 'Address',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
      description: 'Where to find the service access doormat',
      type: {
        unknown: 'Unknown',
        any: 'Other',
        commonBox: 'Common box',
        commonDoor: 'Common door',
        commonRoom: 'Common room',
        coolingRoom: 'Cooling room',
        inBox: 'In box',
        inDoor: 'In door',
        onDoormar: 'On doormat',
        restrictedArea: 'Restricted area',
      },
    },
    additionalContacts: {
      sectionTitle: 'Additional contacts',
      addContactPerson: 'Add new Contact Person',
    },
    serviceAccessDevices: {
      sectionTitle: 'Service Access devices',
      assignDevices: 'Assign Services Access devices',
      sectionDescription:
        'If you have access to common doors and boxes at a housing unit community provided by %{appName}, you can add them your services access.',
      addressTemplate: '%{street} %{streetNumber} %{zipCode} %{city} %{country}',
    },
    removeServiceAccess: {
      buttonText: 'Remove Service Access',
      alert: {
        title: 'Remove service access',
        description: 'Are you sure you want to remove this service access?',
        deleteButtonText: 'Delete service access',
      },
    },
    address: {
      screenTitle: {
        add: 'Add address - AMS - device',
        edit: 'Edit address - AMS - device',
      },
      street: 'Street',
      city: 'City',
      zipCode: 'Zip Code',
      streetNumber: 'Number',
      country: 'Country',
      floor: 'Floor',
    },
    contactPerson: {
      screenTitle: {
        edit: 'Edit Contact Person',
        add: 'Add Contact Person',
      },
      removeContactPerson: {
        alert: {
          title: 'Remove Contact Person',
          description: 'Are you sure you want to remove the contact person?',
          deleteButtonText: 'Remove',
        },
        buttonText: 'Remove person',
      },
      description:
        'Deliveries can be ordered by a contact person.\nAccess requests from service provider will be managed by the profile owner, not the contact person.',
      phonePrefix: 'Country prefix',
      phoneNumber: 'Phone Number',
      firstName: 'First name',
      lastName: 'Last name',
    },
    commonDoor: {
      screenTitle: 'Select Devices',
      description: 'Select devices that should be enabled to this service access',
      selectCommonDoors: 'Select Common Doors',
      noAccessPoints: 'You don’t have access to any Common Doors at %{appName}.',
    },
  },
  selectCommonDoors: {
    headerTitle: 'Select Common Doors',
    description:
      'Select Common Doors that should be enabled at your Dorrant profile. You can then use them in service access, which provides access to external service providers in deliveries to your home.',
    selectCommonDoors: 'Select Common Doors',
    noAccessPoints: 'You don’t have access to any Common Doors at %{appName}.',
  },
};
