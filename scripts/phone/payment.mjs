/**
 * The payment sheet, with a user who confirms in their bank's app. On iOS it stays open until it
 * gets the return link. Android closes it without a result if the user returns by the app's icon.
 */
export function createPaymentService({ isIphone, emit, sandboxUrl }) {
  let returnUrl;
  let paymentUrl;
  let closeSheet;
  const confirm = () => fetch(paymentUrl, { method: 'POST' });
  return {
    initPaymentSheet: async ({ returnURL, setupIntentClientSecret }) => {
      returnUrl = returnURL;
      paymentUrl = `${sandboxUrl}/payments/${setupIntentClientSecret.split('_secret')[0]}`;
      return {};
    },
    presentPaymentSheet: async () => {
      if (!isIphone) {
        await confirm();
        return { error: { code: 'Failed', message: 'Failed to retrieve a PaymentSheetResult.' } };
      }
      return new Promise((resolve) => {
        closeSheet = async () => {
          await confirm();
          resolve({});
        };
        setTimeout(() => emit('url', { url: returnUrl }));
      });
    },
    handleURLCallback: async (url) => {
      if (url !== returnUrl) return false;
      await closeSheet();
      return true;
    },
    retrieveSetupIntent: async () => {
      const { isConfirmed } = await (await fetch(paymentUrl)).json();
      return { setupIntent: { status: isConfirmed ? 'Succeeded' : 'RequiresAction' } };
    },
  };
}
