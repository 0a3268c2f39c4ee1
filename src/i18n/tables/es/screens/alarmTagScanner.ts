/*
 * Supplies the Spanish texts for adding an alarm tag by scanning it at the keypad. The entries
 * follow the course of a scan: an initial prompt, a scanning notice, then one of three outcomes,
 * which are success, tag not found, or tag already in use. A separate instruction group spells the
 * preparation out as single steps.
 */
import type { alarmTagScanner as english } from '../../en/screens/alarmTagScanner';
import type { Some } from '../../types';

/**
 * The initial message packs three steps into one string with line breaks, while instruction keeps
 * three separate strings. Both carry their numbers in the text, so showing them in a numbered list
 * would print each number twice. The two sequences are not aligned: holding the tag is step 1 in
 * the message but step 2 in instruction, and the two-second hold is written in both, so change it
 * in both. scanningStage has a title and no message, unlike the outcome stages, so a shared stage
 * view must cope without one.
 */
export const alarmTagScanner: Some<typeof english> = {
  initialStage: {
    title: 'Agregar etiqueta de alarma',
    message:
      '1. Mantén la etiqueta de alarma en el centro del teclado durante 2 s.\n2. Pulsa el candado abierto.\n3. Pulsa «Continuar».',
  },
  scanningStage: {
    title: 'Escaneando',
  },
  successStage: {
    title: 'Etiqueta de alarma agregada',
    message: 'La etiqueta de alarma está lista para usarse.',
  },
  failureStage: {
    title: 'Etiqueta de alarma no encontrada',
    message: 'Escanea de nuevo la etiqueta de alarma.',
  },
  tagInUseFailureStage: {
    message: 'La etiqueta de alarma ya está en uso.',
    title: 'La etiqueta de alarma no se ha agregado.',
  },
  instruction: {
    li1: '1. Ten a mano tu nueva etiqueta de alarma antes de pulsar «Continuar».',
    li2: '2. Mantén la etiqueta de alarma en el centro del teclado durante 2 segundos.',
    li3: '3. Pulsa el candado abierto.',
  },
};
