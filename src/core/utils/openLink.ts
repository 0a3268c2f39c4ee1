import { links } from '#/platform/links';

/** Opens a URL in the app that handles it. Resolves to false if it is empty or cannot be opened; never rejects. */
export async function openLink(url: string | null | undefined) {
  try {
    if (!url || !(await links.canOpen(url))) return false;
    await links.open(url);
    return true;
  } catch {
    return false;
  }
}
