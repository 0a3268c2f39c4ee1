export const invitationCode = {
  header: 'Enter invitation code',
  description: 'The 36-digit invitation code should be provided together with QR code',
  label: 'Invitation code',
  invalidFormat: 'Invitation code has invalid format. It should be exactly 36 characters long.',
  verify: 'Verify',
};
