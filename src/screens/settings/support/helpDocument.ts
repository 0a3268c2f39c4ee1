/** The user guide's path among the app's bundled files. The native build packs it there. */
export const helpDocumentPath = (os: 'android' | 'ios', edition: string, language: string) =>
  os === 'android' ? `pdf/support_${language}.pdf` : `support_${edition}_${language}.pdf`;
