import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { useActionSheet } from '#/components/ActionSheet';
import { IconButton } from '#/components/IconButton';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import type { ArcContact } from '#/core/api/requests';
import { formatPhone } from '#/core/countries/countryList';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { confirmAction } from '#/core/utils/dialogs';
import { byPriority, MAX_CONTACTS } from './contacts';
import { labelled } from './parts';
import { deleteInstallationContact, selectShownContacts } from './state/areas';
import { deleteContact, fetchArc } from './state/membership';

const texts = 'screens.services.arc';
const icon = (name: 'edit' | 'close' | 'add', color: string) => (
  <MaterialIcons aria-hidden name={name} size={24} color={color} />
);

function ARCContact({ contact, onContactPress }: { contact: ArcContact; onContactPress: () => void }) {
  const { priority, firstName, lastName, description, phone, phoneCountryCode } = contact;
  return (
    <View style={styles.row} testID="ARCContact">
      <View style={styles.lead}>
        <Typography colorVariant="secondaryText" style={styles.priority}>
          {priority}
        </Typography>
      </View>
      <View style={styles.contact}>
        <View style={styles.fill}>
          <Typography numberOfLines={2} style={styles.name}>
            {[firstName, lastName].filter(Boolean).join(' ')}
            {description ? <Typography verbatim colorVariant="secondaryText">{` (${description})`}</Typography> : null}
          </Typography>
          <Typography verbatim colorVariant="secondaryText">
            {formatPhone(phoneCountryCode, phone)}
          </Typography>
        </View>
        <IconButton.MaterialCommunity
          {...labelled(`ARC Emergency Contact ${priority} Options`)}
          icon="dots-vertical"
          size={22}
          onPress={onContactPress}
        />
      </View>
    </View>
  );
}

/** The contacts in calling order, with their actions and the row that adds one. */
export function ContactList({ isInstallationFlow, canAdd }: { isInstallationFlow: boolean; canAdd: boolean }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const sheet = useActionSheet();
  const refetch = useRequest();
  const deletion = useRequest();
  const contacts = useAppSelector((root) => selectShownContacts(root, isInstallationFlow));

  /** A saved contact has no id while the refetch after adding it has failed. */
  function withId(contact: ArcContact, act: (contact: ArcContact) => void) {
    if (isInstallationFlow || contact.id) return act(contact);
    refetch.send(fetchArc(), (membership) => {
      const saved = membership.contacts.find(({ phone }) => phone === contact.phone);
      if (saved) act(saved);
    });
  }
  const edit = (contact?: ArcContact) =>
    NavigationService.navigate('EmergencyContact', { contact, isInstallationFlow });

  async function remove({ id, phone }: ArcContact) {
    const question = { title: t('deleteARCContactAlert.title'), message: t('deleteARCContactAlert.message') };
    if (!(await confirmAction({ ...question, confirmLabel: 'delete' }))) return;
    if (isInstallationFlow) dispatch(deleteInstallationContact(phone));
    else if (id) deletion.send(deleteContact(id));
  }

  const showActions = (contact: ArcContact) =>
    sheet.show([
      { title: t('edit'), icon: icon('edit', Colors.primaryIcon), onPress: () => withId(contact, edit) },
      {
        title: t('delete'),
        icon: icon('close', Colors.negative),
        destructive: true,
        onPress: () => withId(contact, remove),
      },
    ]);

  return (
    <>
      <View style={styles.heading}>
        <Typography role="heading" style={styles.title}>
          {t(`${texts}.contacts`)}
        </Typography>
        {isInstallationFlow && (
          <Typography colorVariant="secondaryText">{t(`${texts}.atLeast1ContactRequired`)}</Typography>
        )}
      </View>
      {byPriority(contacts).map((contact) => (
        <ARCContact
          key={`${contact.priority}${contact.phone}`}
          contact={contact}
          onContactPress={() => showActions(contact)}
        />
      ))}
      {canAdd && contacts.length < MAX_CONTACTS && (
        <TouchableRipple
          {...labelled('Add Emergency Contact Button')}
          accessibilityRole="button"
          onPress={() => edit()}
        >
          <View style={styles.add}>
            <View style={styles.lead}>{icon('add', Colors.primaryIcon)}</View>
            <Typography style={[styles.name, styles.fill]}>{t(`${texts}.addLabel`)}</Typography>
          </View>
        </TouchableRipple>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { padding: Metrics.baseMargin, paddingBottom: Metrics.smallMargin, gap: Metrics.tinyMargin },
  title: { fontSize: 16, lineHeight: 20, fontWeight: '500' },
  row: { flexDirection: 'row', minHeight: 72 },
  lead: { width: 56, alignItems: 'center', justifyContent: 'center' },
  priority: { fontSize: 24, lineHeight: 30 },
  contact: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Metrics.smallMargin,
    paddingRight: Metrics.smallMargin,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.border,
  },
  fill: { flex: 1 },
  name: { fontSize: 16, lineHeight: 24 },
  add: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingRight: Metrics.baseMargin },
});
