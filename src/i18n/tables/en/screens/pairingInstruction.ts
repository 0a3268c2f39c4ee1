export const pairingInstruction = {
  subtitle: 'Pairing instructions',
};
