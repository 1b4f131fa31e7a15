// Runs the programs that play, speak and encode.
const { execFileSync } = require('child_process');

/// Gives back what the program prints. When it cannot run, the build hears why and what to install.
function run(program, options, { input, from }) {
  try {
    return execFileSync(program, options, { input, maxBuffer: 1e9, stdio: 'pipe' });
  } catch (error) {
    if (error.code === 'ENOENT') throw Error(`${program} is missing: install the package ${from}`);
    throw Error(`${program} failed: ${String(error.stderr).trim() || error.message}`);
  }
}

module.exports = { run };
