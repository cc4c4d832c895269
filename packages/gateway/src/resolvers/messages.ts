/*
 * Serves push messages and tokens, tracking reports, links to partner pages and the contact form.
 * Messages and tokens sit on the consumer and are changed in place. Most of this also answers
 * guests, with an empty or null result where a consumer would be needed; marking messages as read
 * requires a signed-in one.
 */
import { consumerOf, requireConsumer, type Resolvers } from '../call';
import { dayOf } from '../clock';
import { refuse } from '../errors';

const success = { message: 'success' };

/** Partners with their own websites. Two of them identify the customer by a cookie. */
const partnerPages = {
  CARRINHO_CERTO: '/pages/carrinho-certo',
  TALVERO: '/pages/clube-do-cafe',
  VIP_COMMERCE: '/pages/loja-parceira',
};
type Partner = keyof typeof partnerPages;

export const messageResolvers: Resolvers = {
  /** The app sends the later day as `initialDate`. A guest has no messages. */
  pushMessages({ initialDate, finalDate }: { initialDate: string; finalDate: string }, call) {
    // Sorts the two days as text, so they must be written year first. The later one becomes
    // `until`, whichever argument held it.
    const [until, since] = [initialDate, finalDate].sort().reverse();
    const messages = consumerOf(call)?.messages ?? [];
    return {
      pushMessages: messages.filter(({ createdAt }) => {
        const day = dayOf(new Date(createdAt));
        // Both end days are included, and messages are compared by day, not by time.
        return day >= since && day <= until;
      }),
    };
  },

  markAllPushMessagesAsRead(_, call) {
    for (const message of requireConsumer(call).messages) message.read = true;
    return { message: 'marked' };
  },

  addUserPushToken({ pushToken, oldPushToken }: { pushToken: string; oldPushToken?: string | null }, call) {
    const consumer = consumerOf(call);
    // The old token goes first, so a device that sends the same token twice stays registered. For
    // a guest nothing is stored, yet the answer is still success.
    if (oldPushToken) consumer?.pushTokens.delete(oldPushToken);
    consumer?.pushTokens.add(pushToken);
    return success;
  },

  /** Reports need no answer. Tests can read them, like every request, at the control address. */
  trackUser: () => true,
  trackUserClick: () => true,

  fetchCustomUrl: ({ integration_type }: { integration_type: Partner }) => partnerPages[integration_type],

  fetchCustomUrlWithCookies({ integration_type }: { integration_type: Partner }, call) {
    const consumer = consumerOf(call);
    return {
      url: partnerPages[integration_type],
      cookies: consumer ? { sessionid: `sample-${consumer.id}` } : null,
    };
  },

  sendEmailToTheCompany(
    { name, email, subject, message, fileName, typeMessage }: Record<string, string | null | undefined>,
    { account },
  ) {
    // Checked before sending, so an application without a file produces no mail.
    if (typeMessage === 'WORK_WITH_US' && !fileName) throw refuse('Anexe o seu currículo');
    // An absent message or attachment leaves no blank line in the text.
    account.send({
      to: `contato@${account.retailer.domain}`,
      subject: `${subject} (${name}, ${email})`,
      text: [message, fileName && `Anexo: ${fileName}`].filter(Boolean).join('\n'),
    });
    return success;
  },
};
