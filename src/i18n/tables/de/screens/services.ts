import type { services as english } from '../../en/screens/services';
import type { Some } from '../../types';

export const services: Some<typeof english> = {
  list: {
    screenTitle: 'Dienste im Überblick',
    availableServices: 'Dienste',
    arc: 'Notrufleitstelle',
    notAvailable: 'Nicht verfügbar',
    noLocation:
      'Mit Ihrem Konto ist anscheinend kein Standort verbunden. Bitte fügen Sie einen hinzu, um Dienste zu verwalten.',
    enterPassword: 'Passwort eingeben',
    serviceEnabled: 'Dienst aktiviert',
    serviceNotEnabled: 'Dienst nicht aktiviert',
    arcNotAvailableAlertTitle: 'Dienst nicht verfügbar',
    arcNotAvailableAlertMessage:
      'Der Dienst „Notrufleitstelle“ ist an Ihrer Adresse nicht verfügbar. Bitte wenden Sie sich an Ihren Support, wenn Sie den Dienst aktivieren möchten.',
    ezviz: 'Ezviz Kameralösung',
    worksWithSectionTitle: 'Funktioniert mit',
    liveMonitoring: '24/7-Alarmüberwachung',
    remoteConnection: 'Fernverbindung',
    unavailableServices: 'Deaktivierte Dienste',
    onlineStore: 'Onlineshop',
    varnikNo: 'varnik.example.com',
    varnikNoStatusText: 'Weitere Produkte kaufen',
    lumbra: 'Lumbra',
    servicesAvailableLaterPlaceholderText: 'Dienste werden später verfügbar sein.',
    ustrelMyPages: 'Meine Seiten - ustrel.example.com',
    accessManagementSystem: 'Zugangsverwaltung (AMS)',
    aubrel: 'Aubrel',
    dorrant: 'Servicezugang bei Dorrant',
    movrasen: {
      subtitle: 'Weitere Geräte kaufen',
    },
  },
  arc: {
    headerTitle: 'Notrufleitstelle',
    phoneNumber: '24/7-Telefonnummer',
    codeWord: 'Codewort',
    emergencyDoorCode: 'Türcode für Notfälle',
    additionalInformation:
      'Registrieren Sie die Personen, die die Notrufleitstelle bei einem ausgelösten Alarm kontaktieren soll. Sie können bis zu 4 Kontakte registrieren.\nAußerdem müssen Sie ein Codewort wählen, mit dem Sie sich bei der Notrufleitstelle ausweisen.',
    contacts: 'Alarmkontakte',
    addLabel: 'Alarmkontakt hinzufügen',
    backdropHeader: 'Alarmkontakte',
    atLeast1ContactRequired: 'Registrieren Sie mindestens einen Ansprechpartner.',
    installationFlowInfoTolvmark:
      'Registrieren Sie Ihre Alarmkontakte und wählen Sie ein Codewort, um die Einrichtung des Dienstes „Notrufleitstelle“ abzuschließen.',
  },
  codeWord: {
    headerTitle: 'Codewort',
    description: 'Das Codewort wird beim Kontakt mit der Notrufleitstelle benötigt.',
    currentCodeWord: 'Aktuelles Codewort',
    setNewCodeWord: 'Neues Codewort festlegen',
    advice: 'Bitte wählen Sie ein Codewort, das sich alle Mitglieder des Haushalts leicht merken können.',
  },
  emergencyDoorCode: {
    headerTitle: 'Türcode für Notfälle',
    description:
      'Die Türcodes werden an die Notrufleitstelle weitergegeben, die sie im Notfall an Wachpersonal und Rettungsdienste weitergeben kann.',
    currentDoorCode: 'Aktueller Türcode',
    setNewDoorCode: 'Neuen Türcode festlegen',
    advice:
      'Führt der Zugang durch eine gemeinsame Eingangstür und eine Wohnungstür, geben Sie bitte beide Codes ein.\nBeispiel: Gemeinsam 1234 / Privat 5678',
  },
  emergencyContact: {
    newContact: 'Neuer Ansprechpartner',
    editContact: 'Ansprechpartner bearbeiten',
    firstNameLabel: 'Vorname',
    lastNameLabel: 'Nachname',
    phonePrefixLabel: 'Ländervorwahl',
    phoneNumberLabel: 'Telefonnummer',
    priorityLabel: 'Priorität',
    descriptionLabel: 'Beziehung',
    descriptionHelper: 'z. B. Eigentümer, Vater, Tochter',
    addContact: 'Speichern',
    selectPriority: 'Priorität auswählen',
    information: 'Die Notrufleitstelle ruft die Ansprechpartner bei einem Alarm in der Reihenfolge ihrer Priorität an.',
    alreadyExists: 'Die Telefonnummer gehört bereits zu einem anderen Ansprechpartner.',
  },
  ezviz: {
    screenTitle: 'Ezviz Kameralösung',
    camerasNotInBuild: 'Diese Version der App kann keine Kameras anzeigen.',
    previewUnavailablePlaceholder: 'Referenzbild nicht verfügbar',
    encryptedVideoPasswordInstruction:
      'Das Video ist aus Sicherheitsgründen verschlüsselt. Geben Sie das Gerätepasswort ein, um es anzusehen. Das Standardpasswort ist der „Verification Code“ auf dem Produktetikett.',
    serviceDisabledErrorMessage:
      'Der Dienst ist deaktiviert. Bitte melden Sie sich erneut beim Dienst an, um Zugang zu den Kameras zu erhalten.',
    openInEzvizAppButtonLabel: 'In der Ezviz-App öffnen',
    signIn: {
      signInButtonLabel: 'Anmelden',
      emailFieldLabel: 'E-Mail',
      passwordFieldLabel: 'Passwort',
      title: 'Bei der Ezviz-App anmelden',
      subtitle: 'Melden Sie sich mit Ihren Ezviz-Zugangsdaten an, um Zugang zu Ihren Kameras zu erhalten.',
    },
    settings: {
      screenTitle: 'Diensteinstellungen',
      logOutButtonLabel: 'Abmelden',
      logOutAlert: {
        title: 'Abmelden',
        message: 'Möchten Sie sich wirklich von der Ezviz Kameralösung abmelden?',
      },
    },
    devices: {
      devicesSectionHeader: 'Kameras',
    },
    tokenExpiredAlert: {
      message: 'Ihr Zugang zum Ezviz-Konto ist abgelaufen. Bitte melden Sie sich erneut beim Dienst an.',
      loginButtonLabel: 'Bei Ezviz anmelden',
      title: 'Zugang abgelaufen',
    },
    captureReferencePictureConfirmationAlert: {
      title: 'Referenzbild aufnehmen',
      message: 'Möchten Sie das Referenzbild wirklich ändern?',
      captureButtonLabel: 'Aufnehmen',
    },
  },
  brostal: {
    liveMonitoringScreenTitle: '24/7-Alarmüberwachung',
    liveMonitoringServiceDescription:
      'Der Überwachungsdienst verbindet Ihre Brostal-Installation rund um die Uhr mit einer zertifizierten Überwachungszentrale.\n\nDie Zentrale bearbeitet Einbruch-, Brand- und Wassermeldungen und hilft, Fehlalarme zu vermeiden.\n\nDer Dienst wird im Laufe des Jahres 2022 verfügbar sein.',
    liveMonitoringServiceName: '24/7-Alarmüberwachung',
    enabled: 'Dieser Dienst ist aktiviert',
    notEnabled: 'Dieser Dienst ist noch nicht verfügbar',
    moreInfoLabel: 'Möchten Sie mehr wissen?',
    moreInfoEmailPart: 'Unser Team beantwortet gerne alle Ihre Fragen per E-Mail: ',
    moreInfoPhonePart: 'oder telefonisch von Montag bis Freitag von 9 bis 17 Uhr (außer an Feiertagen) unter',
    remoteConnectionScreenTitle: 'Fernverbindung',
    remoteConnectionServiceDescription:
      'Die Fernverbindung gibt Ihnen von überall Zugang zu Ihrer Brostal-Installation.\n\nSie umfasst eine 4G-Notverbindung, die Ihre Installation in Betrieb hält, wenn die Internetverbindung ausfällt.',
    remoteConnectionServiceName: 'Fernverbindung',
  },
  lumbra: {
    screenTitle: 'Lumbra',
    informationPage: {
      serviceConditionsCheckboxLabel: 'Ich akzeptiere die Dienstbedingungen',
      enableServiceButtonLabel: 'Dienst aktivieren',
      subscriptionCostDetails: 'Abonnementkosten',
      freeServiceLabel: 'Kostenlos',
      description: {
        paragraph1: '<b>Lumbra</b> ist ein Dienst, den Sie mit Ihrem Standort verbinden können.',
        paragraph2: 'Akzeptieren Sie die Dienstbedingungen und aktivieren Sie den Dienst, um <b>Lumbra</b> zu nutzen.',
      },
      subscriptionPeriod: {
        monthly: 'pro Monat',
        annual: 'pro Jahr',
        daily: 'pro Tag',
        weekly: 'pro Woche',
        quarterly: 'pro Quartal',
      },
    },
  },
  ams: {
    overview: {
      information: {
        header: 'Über die Zugangsverwaltung',
        section1: {
          content:
            'Mit der Zugangsverwaltung (AMS) kann Ihre Organisation den Zugang zu den Türen an diesem Standort verwalten.\n\nEine Tür benötigt ein Türschloss, das einem Zugangspunkt hinzugefügt ist, bevor sie im AMS verwendet werden kann.\n\nNEUEN ZUGANGSPUNKT HINZUFÜGEN\nWählen Sie dies, wenn die Tür noch nicht im AMS registriert ist. Sie wählen das Türschloss und geben die Details des neuen Zugangspunkts ein.\n\nBESTEHENDEN ZUGANGSPUNKT NUTZEN\nWählen Sie dies, wenn der Zugangspunkt bereits im AMS registriert ist, aber kein Türschloss hat. Sie wählen das Türschloss und den Zugangspunkt, zu dem es gehört.',
        },
        section2: {
          title: 'Zugangspunkt',
          content:
            'Ein Zugangspunkt ist eine Tür oder ein Tor, das im AMS mit Adresse und Lagebeschreibung registriert ist.',
        },
        section3: {
          title: 'Zugangsgerät',
          content: 'Ein Zugangsgerät ist das Türschloss, das den Zugangspunkt verriegelt und entriegelt.',
        },
        section4: {
          title: 'Gerät entfernen oder ersetzen',
          content:
            'Ein Gerät kann von seinem Zugangspunkt entfernt und durch ein anderes ersetzt werden. Der Zugangspunkt bleibt im AMS erhalten, ist aber inaktiv, bis ein neues Gerät hinzugefügt wird.',
        },
      },
      screenTitle: 'Zugangsverwaltung (AMS)',
      description:
        'Fügen Sie der Zugangsverwaltung (AMS) Türschlösser hinzu, um den Zugang zu Ihren Türen zu verwalten.',
      organizationProfileSectionTitle: 'Profildaten der Organisation',
      countryItemLabel: 'Land',
      organizationNumberItemLabel: 'Organisationsnummer',
      nameItemLabel: 'Name',
      organizationProfileUpdateInfo: 'Wenden Sie sich an den Support, um das Profil der Organisation zu aktualisieren.',
      doorLockDevicesSectionTitle: 'Türschlösser',
      addDeviceItemLabel: 'Neuen Zugangspunkt hinzufügen',
      replaceDeviceItemLabel: 'Bestehenden Zugangspunkt nutzen',
      organizationTypeItemLabel: 'Art der Organisation',
      externalManagementSystemItemLabel: 'Externes Verwaltungssystem',
      replaceDeviceValidationAlert: {
        title: 'Keine verfügbaren Zugangspunkte',
        message:
          'Dem Profil Ihrer Organisation sind keine Zugangspunkte zugeordnet, denen Sie ein Gerät zuordnen können.\nSie können es stattdessen als neuen Zugangspunkt anlegen.',
      },
    },
    selectDevice: {
      add: {
        description: 'Wählen Sie das Türschloss, das Sie als neuen Zugangspunkt hinzufügen möchten.',
        screenTitle: 'Neuen Zugangspunkt hinzufügen',
      },
      noDevicesPlaceholder: 'Keine Geräte verfügbar.',
      ioModuleOutput1DefaultName: 'Ausgang 1',
      replace: {
        screenTitle: 'Bestehenden Zugangspunkt nutzen',
        description: 'Wählen Sie das Türschloss, das Sie einem bestehenden Zugangspunkt hinzufügen möchten.',
      },
    },
    enableDevice: {
      add: {
        screenTitle: 'Gerät hinzufügen - AMS',
      },
      deviceDetailsSectionTitle: 'Gerätedetails',
      externalIdItemLabel: 'Externe ID',
      productTypeItemLabel: 'Produkttyp',
      floorItemLabel: 'Geschoss',
      roomItemLabel: 'Raum',
      accessTypeItemLabel: 'Zugangsart',
      accessMethodItemLabel: 'Zugangsmethode',
      deviceNameItemLabel: 'Gerätename',
      barrierTypeItemLabel: 'Art der Barriere',
      gpsCoordinatesItemLabel: 'GPS-Koordinaten',
      addressItemLabel: 'Adresse',
      descriptionSectionTitle: 'Beschreibung - wo zu finden',
      descriptionFieldLabel: 'Beschreibung des Zugangspunkts',
      externalIdInputLabel: 'Externe ID eingeben',
      commonDoorItemLabel: 'Gemeinschaftstür',
      noFloorPlaceholder: 'Kein Geschoss',
      noRoomPlaceholder: 'Kein Raum',
      removeDeviceButtonLabel: 'Gerät entfernen',
      accessMethodNoValuePlaceholder: 'Keine Werte hinzugefügt',
      enabledAtDorrant: 'Bei Dorrant aktiviert',
      addressTemplate: '%{street} %{number}\n%{zipCode} %{city}, %{country}',
      unsupportedAccessMethodsErrorMessage:
        'Dieser Zugangspunkt kann nicht verwendet werden, da das ausgewählte Gerät nicht alle Zugangsmethoden unterstützt. Der Zugangspunkt wurde mit folgenden Zugangsmethoden registriert:',
      invalidExternalIdAlert: {
        hasDevicesAssigned: {
          title: 'Ungültige externe ID!',
          message:
            'Diese externe ID ist im AMS bereits als Gerät <b>%{productType}, %{deviceName}, %{address}</b> aktiviert.\n\nIhr Gerät kann mit dieser ID nicht hinzugefügt werden. Bitte überprüfen Sie die externe ID, bevor Sie das Gerät speichern.',
        },
        viewDeviceButtonLabel: 'Gerät ansehen',
        addDeviceButtonLabel: 'Gerät hinzufügen',
        changeIdButtonLabel: 'Externe ID ändern',
        addressTemplate: '%{street} %{number}, %{zipCode} %{city}, %{country}',
        noDevicesAssigned: {
          message:
            'Im AMS gibt es einen Zugangspunkt mit der angegebenen externen ID, dem aber kein Türschloss hinzugefügt ist. Möchten Sie das Gerät dem bestehenden Zugangspunkt hinzufügen?\n\nZugangspunkt:\n<b>%{deviceName}</b>\n<b>%{address}</b>',
          title: 'Achtung!',
        },
      },
      externalIdValidation: {
        errorMessage: {
          invalidValue: 'Ungültiger Wert.',
          invalidFormat: 'Ungültiges Format.',
        },
      },
      accessMethod: {
        command: 'Befehl',
        doorCode: 'Türcode',
        keyTag: 'Schlüsselchip',
        fingerprint: 'Fingerabdruck',
        digitalKey: 'Digitaler Schlüssel',
        otp: 'Einmalpasswort',
      },
      barrierType: {
        door: 'Tür',
        gate: 'Tor',
      },
      removeDeviceAlert: {
        title: 'Gerät entfernen',
        message:
          'Möchten Sie das Gerät wirklich aus der Zugangsverwaltung (AMS) entfernen?\nDas Gerät wird dann vom Zugangspunkt entfernt und der Zugangspunkt im AMS auf inaktiv gesetzt.',
        removeButtonLabel: 'Entfernen',
      },
      confirmChangeAlert: {
        commonDoor: {
          title: 'Gemeinschaftstür',
          message:
            'Möchten Sie die Art der Gemeinschaftstür wirklich ändern? Die Änderung kann sich auf die Zugänge in der Zugangsverwaltung (AMS) auswirken.',
        },
        accessType: {
          title: 'Zugangsart',
          message:
            'Möchten Sie die Zugangsart wirklich ändern? Die Änderung kann sich auf die Zugänge in der Zugangsverwaltung (AMS) auswirken.',
        },
      },
      edit: {
        screenTitle: 'Gerätedetails - AMS',
      },
    },
    addressForm: {
      screenTitle: 'Adresse bearbeiten - AMS',
      streetFieldLabel: 'Straße',
      zipCodeFieldLabel: 'Postleitzahl',
      streetNumberFieldLabel: 'Hausnummer',
      countryFieldLabel: 'Land',
      cityFieldLabel: 'Ort',
    },
    selectAccessPoint: {
      description: {
        paragraph1:
          'Wählen Sie den Zugangspunkt, dem Sie das Gerät hinzufügen möchten. Es werden nur Zugangspunkte ohne Türschloss angezeigt.',
        paragraph2: 'Verfügbare Zugangspunkte',
      },
      screenTitle: 'Zugangspunkt auswählen',
      addressTemplate: '%{street} %{number}, %{city}',
      itemExternalIdLabel: 'Externe ID: %{externalId}',
    },
    coordinates: {
      screenTitle: 'Koordinaten bearbeiten - AMS',
    },
    grovant: {
      overview: {
        information: {
          header: 'Über die Zugangsverwaltung',
          section1: {
            content:
              'Mit der Zugangsverwaltung (AMS) verwalten Sie den Zugang zu den Türen an diesem Standort.\n\nMIETOBJEKTE UND EXTERNE BUCHUNGSSYSTEME\nWenn Sie die Einheit über ein externes Buchungssystem vermieten, kann die Tür über das AMS mit diesem System verbunden werden. Gäste erhalten dann für den gebuchten Zeitraum Zugang zur Tür.\n\nTÜR HINZUFÜGEN\nWählen Sie „Neuen Zugangspunkt hinzufügen“, wenn die Tür noch nicht im AMS registriert ist. Wählen Sie „Bestehenden Zugangspunkt nutzen“, wenn der Zugangspunkt bereits registriert ist, aber kein Türschloss hat.',
          },
          section2: {
            title: 'Zugangspunkt',
            content:
              'Ein Zugangspunkt ist eine Tür oder ein Tor, das im AMS mit Adresse und Lagebeschreibung registriert ist.',
          },
          section3: {
            title: 'Zugangsgerät',
            content: 'Ein Zugangsgerät ist das Türschloss, das den Zugangspunkt verriegelt und entriegelt.',
          },
          section4: {
            title: 'Gerät entfernen oder ersetzen',
            content:
              'Ein Gerät kann von seinem Zugangspunkt entfernt und durch ein anderes ersetzt werden. Der Zugangspunkt bleibt im AMS erhalten, ist aber inaktiv, bis ein neues Gerät hinzugefügt wird.',
          },
        },
        description:
          'Fügen Sie der Zugangsverwaltung (AMS) Türschlösser hinzu, um den Zugang zu Ihrem Mietobjekt zu verwalten.',
      },
      selectDevice: {
        add: {
          description: 'Wählen Sie das Türschloss, das Sie als neuen Zugangspunkt hinzufügen möchten.',
          screenTitle: 'Neuen Zugangspunkt hinzufügen',
        },
        replace: {
          description: 'Wählen Sie das Türschloss, das Sie einem bestehenden Zugangspunkt hinzufügen möchten.',
          screenTitle: 'Bestehenden Zugangspunkt nutzen',
        },
        noDevicesPlaceholder: 'Keine Geräte verfügbar.',
        ioModuleOutput1DefaultName: 'Ausgang 1',
      },
    },
    selectPartner: {
      screenTitle: 'Verwaltungssystem auswählen',
      choosePartnerDescription:
        'Bitte geben Sie die Prüfcodes des externen Verwaltungssystems (EMS) ein, dem Sie die Tür bzw. den Zugangspunkt zuordnen möchten.',
      confirmPartnerDescription:
        'Sind dies das externe Verwaltungssystem und der Vermietungspartner, denen die Tür bzw. der Zugangspunkt zugeordnet werden soll?',
      emsTokenInputLabel: 'Geben Sie die ersten 3 Buchstaben des Namens des externen Verwaltungssystems ein:',
      verificationCodeInputLabel: 'Geben Sie einen 4-stelligen Code ein:',
      rentalPartnerNameLabel: 'Name des Vermietungspartners:',
      externalManagementSystemLabel: 'Externes Verwaltungssystem:',
      noEmsFound: 'Kein externes Verwaltungssystem gefunden. Prüfen Sie die eingegebenen Buchstaben.',
      emsCodeOptionLabel: 'Code für das Verwaltungssystem des Drittanbieters eingeben',
      smallOrganizationOptionLabel:
        'Keine Übertragung an das Verwaltungssystem eines Drittanbieters. Weitere Details finden Sie über die Info-Schaltfläche.',
      screenTitleSmallOrganization: 'Verwaltungssystem eingeben',
    },
    olsvane: {
      selectPartner: {
        choosePartnerDescription:
          'Bitte geben Sie den Prüfcode des Verwaltungssystems des Drittanbieters ein, dem Sie die Tür bzw. den Zugangspunkt zuordnen möchten.',
        rentalPartnerNameLabel: 'Name der Organisation:',
        confirmPartnerDescription:
          'Ist dies das Verwaltungssystem des Drittanbieters, dem die Tür bzw. der Zugangspunkt zugeordnet werden soll?',
        externalManagementSystemLabel: 'Verwaltungssystem des Drittanbieters:',
      },
      overview: {
        externalManagementSystemItemLabel: 'Verwaltungssystem des Drittanbieters',
      },
    },
  },
};
