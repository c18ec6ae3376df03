/** The payment service's sheet. The bank wants a confirmation on its page, from which a link leads back. */
export function createPaymentService({ isIphone, tell, sandboxUrl }) {
  let returnUrl;
  let intentId;
  let close;
  return {
    initPaymentSheet: async ({ returnURL, setupIntentClientSecret }) => {
      returnUrl = returnURL;
      [intentId] = setupIntentClientSecret.split('_secret');
      return {};
    },
    // Android closes the bank's page by itself; an iPhone's stays until the service gets the link.
    presentPaymentSheet: () =>
      new Promise((resolve) => {
        close = async () => {
          await fetch(`${sandboxUrl}/payments/${intentId}`, { method: 'POST' });
          resolve({});
        };
        setTimeout(() => (isIphone ? tell('url', { url: returnUrl }) : close()));
      }),
    handleURLCallback: async (url) => {
      if (url !== returnUrl) return false;
      await close();
      return true;
    },
  };
}
