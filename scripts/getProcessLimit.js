const { freemem, totalmem } = require('node:os');

/**
 * How many processes of this size fit into memory: beyond that, the system kills some. macOS frees
 * memory on demand, and reports little of it as free.
 */
module.exports = (megabytes) => {
  const free = process.platform === 'darwin' ? totalmem() : freemem();
  const room = Math.min(free, process.constrainedMemory() || Infinity);
  return Math.max(1, Math.floor(room / 1024 ** 2 / megabytes));
};
