/*
 * Assembles the guide of a Yale lock from a per-lock record of model, links and numbered pages.
 * The edition's configuration decides its shape: a link to external instructions gives a single
 * page, otherwise an opening page with a video link comes before the lock's own pages.
 */
import { EditionConfig } from '#/core/config';
import { DeviceModel } from '../catalog';
import { centred, type Element, guide, page, picture, steps, text } from './elements';

/**
 * The page number is set by hand and can differ from the position in the guide: the V2N pages are
 * numbered 0, 1, 3 and 4, so the one at index 2 is number 3.
 */
const instruction = (elements: (Element | Element[])[], number: number) =>
  page(elements, { guideI18nKey: 'instruction', page: number });

/**
 * The keys do double duty: they select the record and also form part of the button's text key, so
 * renaming one means renaming its texts.
 */
const locks = {
  yaleDoormanV2N: {
    model: DeviceModel.YALE_DOORMAN,
    video: EditionConfig.yaleDoormanInstallationVideo,
    external: EditionConfig.externalInstructionsYaleDoormanV2N,
    pages: [
      instruction([text('step1'), steps(1, 8)], 1),
      instruction([text('step3'), text('description1'), steps(3, 5, 1), text('description2')], 3),
      instruction([text('description0'), steps(1, 5)], 4),
    ],
  },
  yaleDoormanL3: {
    model: DeviceModel.YALE_DOORMAN_L3,
    video: EditionConfig.yaleDoormanL3InstallationVideo,
    external: EditionConfig.externalInstructionsYaleDoormanL3,
    pages: [instruction([text('step1'), steps(1, 9)], 1), instruction([text('step2'), steps(1, 9)], 2)],
  },
};

/** One guide serves pairing and mounting. An edition with instructions of its own has one page that refers to them. */
export function yaleGuide(lock: keyof typeof locks, referral: string) {
  const { model, video, external, pages } = locks[lock];
  // The extra texts stay a nested array, which instruction() accepts, and land between the picture
  // and the button. The page is number 0, matching page0 in the label key.
  const opening = (label: 'installationGuide' | 'installationVideo', link: string, ...texts: Element[]) =>
    instruction(
      [picture({ model }), texts, { kind: 'button', label: `devices.${lock}.instruction.page0.${label}`, link }],
      0,
    );
  // An empty or absent link falls through to the full guide below. `referral` is used only in this
  // branch.
  if (external)
    return guide(model, opening('installationGuide', external, text(referral, { bold: true, urgent: true })));
  return guide(
    model,
    opening('installationVideo', video, centred('paragraph1'), text('installationVideoLinkDescription')),
    ...pages,
  );
}
