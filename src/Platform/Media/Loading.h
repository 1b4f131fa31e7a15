#pragma once

#include "Platform/Core/Callback.h"
#include "Platform/Device/Files.h"
#include "Platform/Media/Bitmap.h"

#include <exception>
#include <functional>
#include <memory>
#include <string>

namespace Platform {

/// Work on other threads that hands its result over in a later step of the app. The work touches only its own bytes.
///
///     Workers::instance().Run([bytes] { return Decode(bytes); }, callbacks_.Bind([this](Ref<Bitmap> picture) { … }));
///
/// For a repeatable run (`SetStepsToFinish`) each job takes a fixed number of steps, however fast the machine is.
class Workers {
public:
    static Workers& instance();
    ~Workers();

    /// `work` gives back a function that the app's thread calls in a later step, in the order of Post when repeatable.
    void Post(std::function<Callback()> work);
    template <class Work, class Done>
    void Run(Work work, Done done) {
        Post([work = std::move(work), done = std::move(done)]() mutable -> Callback {
            return [result = std::make_shared<decltype(work())>(work()), done = std::move(done)]() mutable {
                done(std::move(*result));
            };
        });
    }
    void DeliverFinished();             // once a step
    void AwaitDue();                    // in a repeatable run: until the next step finds everything that it needs
    void SetStepsToFinish(int steps);   // 0: whenever they are ready
    int pendingCount() const;

private:
    Workers();
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

/// Readers of files. Each calls back exactly once, never inside the call that starts it, with an empty result and the
/// reason when the file is missing, cut or nonsense.
void LoadPicture(const std::string& file, std::function<void(Ref<Bitmap>, std::string reason)> onDone);
void LoadText(const std::string& file, std::function<void(std::string text, std::string reason)> onDone);

/// The same for a format of one's own: `read` makes the result of the file's bytes, on a worker, or throws the reason.
///
///     LoadFile<Skeleton>(path, ReadSkeleton, callbacks_.Bind([this](Skeleton bones, std::string reason) { … }));
template <class Result, class Read>
void LoadFile(const std::string& file, Read read, std::function<void(Result, std::string reason)> onDone) {
    struct Outcome {
        Result result{};
        std::string reason;
    };
    Workers::instance().Run(
        [file, read]() -> Outcome {
            try {
                return {read(ReadFile(file)), ""};
            } catch (const std::exception& fault) {
                const std::string reason = fault.what();
                return {{}, reason.starts_with(file) ? reason : file + ": " + reason};
            }
        },
        [onDone = std::move(onDone)](Outcome outcome) {
            onDone(std::move(outcome.result), std::move(outcome.reason));
        });
}

}   // namespace Platform
