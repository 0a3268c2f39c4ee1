import { messageWith } from '#/core/utils/formatters/messages';
import { object, ref, string } from '#/core/utils/validation';

export const doorCodeSchema = (min: number) =>
  object({
    code: string()
      .min(min, messageWith('validations.min', { min }))
      .required('validations.required')
      .noEmoji('validations.invalidSymbol'),
    confirmCode: string()
      .oneOf([ref('code')], 'validations.doorCodesDontMatch')
      .required('validations.required'),
    notificationEmail: string()
      .email('validations.invalidEmail')
      .when('sendEmailNotification', {
        is: true,
        // biome-ignore lint/suspicious/noThenProperty: Yup's API.
        then: (email) => email.required('validations.guestUserInvitationEmailRequired'),
      }),
  });
