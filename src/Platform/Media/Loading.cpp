/*
 * Runs jobs on a few worker threads and delivers their results on the app's thread. Post puts a
 * job into the pending list, which owns it, and a bare pointer to it into the waiting queue. A
 * worker runs it outside the lock and marks it finished; DeliverFinished then takes out the jobs
 * that are finished and due, and calls them in the order of Post. With a fixed number of steps it
 * first waits for those falling due.
 */
#include "Platform/Media/Loading.h"

#include "Platform/Core/Errors.h"

#include <algorithm>
#include <condition_variable>
#include <deque>
#include <exception>
#include <mutex>
#include <thread>
#include <vector>

namespace Platform {

namespace {

/// What the app posted, until it is delivered. The app's thread makes it and destroys it, because callbacks hold
/// counted objects; in between it belongs to one worker.
struct Job {
    std::function<Callback()> work;
    Callback deliver;
    std::int64_t dueStep = 0;
    bool isFinished = false;   // guarded by the mutex below

    void Work() {
        try {
            deliver = work();
        } catch (...) {
            // The fault travels to the app's thread as if it were a result, and is thrown again
            // when delivered.
            deliver = [fault = std::current_exception()] { std::rethrow_exception(fault); };
        }
    }
};

}   // namespace

struct Workers::Implementation {
    std::mutex mutex;
    std::condition_variable somethingToDo;
    std::condition_variable somethingFinished;
    std::deque<Job*> waiting;
    bool isClosing = false;

    std::deque<std::unique_ptr<Job>> pending;   // in the order of Post; the app's thread alone touches the list
    std::int64_t step = 0;
    int stepsToFinish = 0;
    std::vector<std::jthread> threads;

    void Serve() {
        std::unique_lock lock(mutex);
        while (true) {
            somethingToDo.wait(lock, [&] { return isClosing || !waiting.empty(); });
            // Closing goes before waiting work: jobs that no worker has begun are dropped.
            if (isClosing)
                return;
            Job& job = *waiting.front();
            waiting.pop_front();
            lock.unlock();
            job.Work();
            lock.lock();
            // Set under the lock, which also makes `deliver` visible to the app's thread. From
            // here on that thread may destroy the job, so the worker must not touch it again.
            job.isFinished = true;
            somethingFinished.notify_all();
        }
    }
};

Workers& Workers::instance() {
    static Workers workers;
    return workers;
}

Workers::Workers() : implementation_(std::make_unique<Implementation>()) {
    // Leaves one core to the app's thread. An unknown count of 0 gives -1 and so 1 worker; 16
    // cores give 4.
    const int count = std::clamp(int(std::thread::hardware_concurrency()) - 1, 1, 4);
    for (int i = 0; i < count; ++i)
        implementation_->threads.emplace_back([this] { implementation_->Serve(); });
}

Workers::~Workers() {
    {
        const std::scoped_lock lock(implementation_->mutex);
        implementation_->isClosing = true;
    }
    implementation_->somethingToDo.notify_all();
    implementation_->threads.clear();   // joins: what has begun is brought to its end
}

void Workers::Post(std::function<Callback()> work) {
    Implementation& all = *implementation_;
    auto job = std::make_unique<Job>();
    job->work = std::move(work);
    // With 3 steps, a job posted at step 10 is due at 13. With 0 it is due at 11, so a job posted
    // from within a delivery waits for the next one at least.
    job->dueStep = all.step + std::max(1, all.stepsToFinish);
    {
        const std::scoped_lock lock(all.mutex);
        all.waiting.push_back(job.get());
    }
    all.pending.push_back(std::move(job));
    all.somethingToDo.notify_one();
}

void Workers::DeliverFinished() {
    Implementation& all = *implementation_;
    AwaitDue();
    ++all.step;
    std::vector<std::unique_ptr<Job>> finished;
    {
        const std::scoped_lock lock(all.mutex);
        for (std::unique_ptr<Job>& job : all.pending)
            if (job->isFinished && job->dueStep <= all.step)
                finished.push_back(std::move(job));
    }
    // Moving the jobs out has left null pointers behind. They go before the callbacks run, which
    // may post new jobs to this list.
    std::erase(all.pending, nullptr);
    for (std::unique_ptr<Job>& job : finished) {
        if (job->deliver)
            Guarded("finished load", job->deliver);
        job.reset();
    }
}

void Workers::AwaitDue() {
    Implementation& all = *implementation_;
    if (all.stepsToFinish == 0)
        return;
    std::unique_lock lock(all.mutex);
    for (const std::unique_ptr<Job>& job : all.pending)
        if (job->dueStep <= all.step + 1)
            all.somethingFinished.wait(lock, [&] { return job->isFinished; });
}

void Workers::SetStepsToFinish(int steps) {
    implementation_->stepsToFinish = steps;
}

int Workers::pendingCount() const {
    return int(implementation_->pending.size());
}

void LoadPicture(const std::string& file, std::function<void(Ref<Bitmap>, std::string)> onDone) {
    LoadFile<Ref<Bitmap>>(file, DecodePicture, std::move(onDone));
}

void LoadText(const std::string& file, std::function<void(std::string, std::string)> onDone) {
    LoadFile<std::string>(
        file, [](const Bytes& bytes) { return std::string(bytes.begin(), bytes.end()); }, std::move(onDone));
}

}   // namespace Platform
