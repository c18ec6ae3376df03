const { freemem, totalmem } = require('node:os');

/**
 * How many have room side by side when each takes so many megabytes: the system kills some where there
 * are more. A Mac makes room by itself, and calls little of it free.
 */
module.exports = (megabytes) => {
  const free = process.platform === 'darwin' ? totalmem() : freemem();
  const room = Math.min(free, process.constrainedMemory() || Infinity);
  return Math.max(1, Math.floor(room / 1024 ** 2 / megabytes));
};
