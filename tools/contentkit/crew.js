// The processes that do the work (worker.js). They start when there is something for them to do.
//
// Processes, not threads: threads wait for each other whenever one asks for memory, and when the renderer gives up
// on a drawing it takes its whole process along. This way we can still say which drawing it was.
const { fork } = require('child_process'),
  { join } = require('path');

const PLENTY = String(1 << 28);
// Memory that a picture has used is kept for the next one, and no library starts threads of its own
const SETTINGS = {
  MALLOC_MMAP_THRESHOLD_: PLENTY,
  MALLOC_TRIM_THRESHOLD_: PLENTY,
  VIPS_CONCURRENCY: '1',
  UV_THREADPOOL_SIZE: '1',
  OMP_NUM_THREADS: '1',
};

class Crew {
  #all = [];
  #idle = [];
  #waiting = [];

  constructor(size) {
    this.size = size;
  }

  // What that job of worker.js gives back
  do(job, ...inputs) {
    return new Promise((resolve, reject) => {
      this.#waiting.push({ message: { job, inputs }, resolve, reject });
      this.#handOut();
    });
  }

  dismiss() {
    this.size = 0;
    this.#idle = [];
    for (const worker of this.#all)
      worker
        .removeAllListeners()
        .on('error', () => {})
        .kill();
  }

  #handOut() {
    while (this.#waiting.length && (this.#idle.length || this.#all.length < this.size)) {
      const worker = this.#idle.pop() || this.#hire();
      worker.task = this.#waiting.shift();
      worker.send(worker.task.message);
    }
  }

  #hire() {
    const env = { ...process.env, ...SETTINGS },
      worker = fork(join(__dirname, 'worker.js'), {
        env,
        execArgv: ['--single-threaded-gc', '--expose-gc'],
        serialization: 'advanced',
      });
    worker.on('message', ({ result, fault }) => {
      if (fault) worker.task.reject(Object.assign(Error(), fault));
      else worker.task.resolve(result);
      this.#idle.push(worker);
      this.#handOut();
    });
    worker.on('error', error => worker.task.reject(error));
    worker.on('exit', (code, signal) => {
      this.#all = this.#all.filter(other => other !== worker);
      this.#idle = this.#idle.filter(other => other !== worker);
      const hint = signal === 'SIGABRT' ? '. Does something inked or clipped lie far outside the picture?' : '';
      worker.task.reject(Error(`Its process ended with ${signal || code}${hint}`));
      this.#handOut();
    });
    this.#all.push(worker);
    return worker;
  }
}

// Gives `work` a crew, for as long as it needs one
async function withCrew(size, work) {
  const crew = new Crew(size);
  try {
    return await work(crew);
  } finally {
    crew.dismiss();
  }
}

module.exports = { withCrew };
