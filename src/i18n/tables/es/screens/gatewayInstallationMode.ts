/*
 * Spanish text for choosing between the standard and the certified installation mode and then
 * confirming a choice that cannot be changed afterwards.
 */
import type { gatewayInstallationMode as english } from '../../en/screens/gatewayInstallationMode';
import type { Some } from '../../types';

/**
 * standardMode and certifiedMode are plain strings in radioButton and infoDialog but objects with
 * a title and description at the top level, so the path decides which kind a caller gets. Each
 * mode name is written out three times, and all three should stay equal so that the name being
 * confirmed is the one that was selected. The permanence of the choice is stated twice, in
 * sectionHeader and in chosenModeInfo.
 */
export const gatewayInstallationMode: Some<typeof english> = {
  screenTitle: 'Modo de instalación',
  sectionTitle: 'Selecciona el modo de instalación de este módulo central.',
  sectionHeader: 'El modo seleccionado no se puede cambiar después de la instalación.',
  radioButton: {
    standardMode: 'Modo estándar',
    certifiedMode: 'Modo certificado',
  },
  standardMode: {
    sectionTitle: 'Modo estándar',
    sectionDescription:
      'Es para quienes desean más opciones, por ejemplo, adaptar la configuración de la alarma a sus necesidades más allá de lo que permite el modo certificado.\n\nNota: Es posible que una compañía de seguros no asegure tus bienes si la instalación no está en modo certificado EN-50131.',
  },
  certifiedMode: {
    sectionDescription:
      'Es para quienes quieren que el sistema de alarma cumpla la norma EN-50131. Algunos ajustes de la alarma vienen dados por la norma y no se pueden cambiar.\n\nNota: Consulta con tu compañía de seguros si exige este modo.',
    sectionTitle: 'Modo certificado',
  },
  infoDialog: {
    selectedInstallationMode: 'El modo de instalación seleccionado es:',
    certifiedMode: 'Modo certificado',
    standardMode: 'Modo estándar',
    title: 'Confirmar modo de instalación',
    chosenModeInfo:
      'El modo elegido se aplicará al módulo central y no se podrá cambiar. Confirma tu elección antes de continuar con la instalación.',
  },
};
