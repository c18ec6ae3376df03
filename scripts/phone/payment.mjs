/** The payment service's sheet. The bank wants a confirmation on its page, from which a link leads back. */
export function createPaymentService({ isIphone, tell }) {
  let returnUrl;
  let close;
  return {
    initPaymentSheet: async ({ returnURL }) => {
      returnUrl = returnURL;
      return {};
    },
    // Android closes the bank's page by itself; an iPhone's stays until the service gets the link.
    presentPaymentSheet: () =>
      new Promise((resolve) => {
        close = () => resolve({});
        setTimeout(() => (isIphone ? tell('url', { url: returnUrl }) : close()));
      }),
    handleURLCallback: async (url) => {
      if (url !== returnUrl) return false;
      close();
      return true;
    },
  };
}
