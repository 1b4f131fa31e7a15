/*
 * Encodes a bitmap as a PNG in slices, so that a large picture need not occupy a worker in one go.
 * WriteOn has a worker write the next rows; TellProgress, back on the app's thread, posts another
 * slice or hands over the file. The two alternate, so only one thread uses the writer at a time.
 * Clearing `onDone` cancels: the next delivery sees it and posts nothing more.
 */
#include "Platform/Media/Loading.h"
#include "Platform/Media/PictureFormats.h"

#include <exception>
#include <utility>

namespace Platform {

struct PngEncoder::Job {
    Ref<Bitmap> bitmap;
    std::unique_ptr<PngWriter> writer;
    std::function<void(Bytes)> onDone;
    std::function<void(double)> onProgress;
    bool hasFailed = false;

    static void WriteOn(const std::shared_ptr<Job>& job);
    static void TellProgress(const std::shared_ptr<Job>& job);
};

PngEncoder::PngEncoder() = default;

PngEncoder::~PngEncoder() {
    Cancel();
}

void PngEncoder::Start(const Bitmap& bitmap, std::function<void(Bytes)> onDone,
                       std::function<void(double)> onProgress) {
    Cancel();
    // The worker reads a clone, so the caller may go on changing its own picture.
    job_ = std::make_shared<Job>(bitmap.Clone(), nullptr, std::move(onDone), std::move(onProgress));
    Job::WriteOn(job_);
}

void PngEncoder::Job::WriteOn(const std::shared_ptr<Job>& job) {
    Workers::instance().Post([job]() -> Callback {
        constexpr int ROWS_AT_A_TIME = 512;
        try {
            if (!job->writer)
                job->writer = std::make_unique<PngWriter>(*job->bitmap);
            job->writer->WriteRows(ROWS_AT_A_TIME);
        } catch (const std::exception&) {
            job->hasFailed = true;
        }
        return [job] { TellProgress(job); };
    });
}

void PngEncoder::Job::TellProgress(const std::shared_ptr<Job>& job) {
    if (!job->onDone)
        return;   // cancelled
    if (job->hasFailed)
        return CallOnce(job->onDone, Bytes());

    // Both values are read before WriteOn, after which a worker may already be changing the
    // writer.
    const double progress = job->writer->progress();
    const bool isComplete = job->writer->isComplete();
    if (!isComplete)
        WriteOn(job);   // from here on the writer belongs to a worker again
    // The copy stays alive even if the callback cancels and so clears the job's own. For the same
    // reason `onDone` is tested again below.
    if (const auto onProgress = job->onProgress)
        onProgress(progress);
    if (isComplete && job->onDone)
        CallOnce(job->onDone, job->writer->TakeFile());
}

void PngEncoder::Cancel() {
    if (job_) {
        job_->onDone = nullptr;
        job_->onProgress = nullptr;
    }
    job_ = nullptr;
}

bool PngEncoder::isRunning() const {
    return job_ && job_->onDone;
}

}   // namespace Platform
