export const scanInvitationQRCode = {
  header: 'Scan invitation',
  description: 'Scan the QR code in your invitation.',
  link: "Can't scan the QR code?",
  verifying: 'Verifying the invitation...',
  verified: 'Invitation verified',
  invalidFormat: 'This QR code is not a valid invitation.',
  retry: 'Retry',
};
