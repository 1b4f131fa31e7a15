#include "Brastel/SceneInfra/Loading/FrameWorker.h"

#include <algorithm>

namespace Brastel {

void FrameWorker::Start(const std::string& name, int period, std::function<void()> task) {
    frames_.Listen(stage_);
    const auto known = std::ranges::find(tasks_, name, &Task::name);
    if (known == tasks_.end())
        tasks_.push_back({name, std::move(task), period, period});
    else
        known->period = known->timeToNextCall = period;
}

void FrameWorker::RunDueTask() {
    Task* due = nullptr;
    const std::size_t first = currentTask_;
    for (std::size_t i = 0; i < tasks_.size(); ++i) {
        const std::size_t position = (first + i) % tasks_.size();
        Task& task = tasks_[position];
        if (--task.timeToNextCall != 0)
            continue;
        if (due) {
            task.timeToNextCall = 1;   // its turn comes in the next frame
            continue;
        }
        due = &task;
        task.timeToNextCall = task.period;
        currentTask_ = position + 1;
    }
    if (!due)
        return;
    lastTask_ = due->name;
    const std::function<void()> run = due->run;   // a copy, because the task may remove itself
    run();
}

void FrameWorker::WorkDone() {
    std::erase_if(tasks_, [this](const Task& task) { return task.name == lastTask_; });
    lastTask_.clear();
    if (tasks_.empty())
        frames_.StopListening();
}

void FrameWorker::StopAll() {
    frames_.StopListening();
    tasks_.clear();
    lastTask_.clear();   // the task that called us may still say that its work is done
}

}   // namespace Brastel
