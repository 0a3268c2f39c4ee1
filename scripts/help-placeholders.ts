// Generates the one-page documents that stand in for a brand's missing user guides. The output is reproducible.
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { PDFDocument, StandardFonts } from 'pdf-lib';
import { placeholderGuide } from '../native/help';
import type { Language } from '../src/core/config/looks';

/**
 * The `Record` type makes the compiler ask for a notice when a language is added. The built-in
 * Helvetica only encodes Western European letters, so a notice in Polish or Greek would need an
 * embedded font.
 */
const notices: Record<Language, string> = {
  da: 'Denne version af appen indeholder endnu ikke brugervejledningen.',
  de: 'Diese Version der App enthält das Benutzerhandbuch noch nicht.',
  en: 'This build of the app does not hold the user guide yet.',
  es: 'Esta versión de la aplicación aún no incluye la guía del usuario.',
  fr: "Cette version de l'application ne contient pas encore le guide d'utilisation.",
  nb: 'Denne versjonen av appen inneholder ikke brukerveiledningen ennå.',
  sv: 'Den här versionen av appen innehåller inte användarhandboken ännu.',
};

async function generate(language: string, notice: string) {
  // Without this option pdf-lib writes the current time into the metadata, and each run would give
  // different bytes.
  const pdf = await PDFDocument.create({ updateMetadata: false });
  pdf.setLanguage(language);
  const font = await pdf.embedFont(StandardFonts.Helvetica);
  // PDF counts y from the bottom, so the text starts 75 below the top. The width of 340 leaves
  // margins of 40 on the page of 420.
  pdf.addPage([420, 595]).drawText(notice, { font, size: 20, lineHeight: 28, x: 40, y: 520, maxWidth: 340 });
  const file = placeholderGuide(language);
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, await pdf.save());
}

for (const [language, notice] of Object.entries(notices)) generate(language, notice);
