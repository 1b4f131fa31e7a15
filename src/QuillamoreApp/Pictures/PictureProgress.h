#pragma once

#include "Platform/Device/KeyValueStore.h"
#include "QuillamoreApp/Board/CellGrid.h"

#include <string>
#include <vector>

namespace QuillamoreApp {

/// Which cells of a picture the child has painted, in what order; kept in a store of its own.
///
///     PictureProgress progress(grid, "animals_cat");
///     progress.Add({3, 7});
///     if (progress.isFinished(grid.NumberAt({3, 7}))) …
///
/// Whatever is stored that does not fit the picture costs that cell alone. When the picture has got another size, its
/// cells are others, and it begins anew.
///
/// Adding a cell is quick and does not reach the disk; `Flush` does, and `FlushSoon` without a pause.
class PictureProgress {
public:
    PictureProgress(const CellGrid& grid, const std::string& storeName);

    void Add(Cell cell);
    /// Cells that are about to be added, on disk when it returns: if that never happens, the next visit has them.
    void Promise(const std::vector<Cell>& cells);
    void ForgetPromise();
    void Clear();
    void Flush() { store_->FlushOrReport(); }
    void FlushSoon() { store_->FlushSoon(); }

    /// False for a picture that nobody has ever painted.
    bool isBegun() const;
    const std::vector<Cell>& cells() const { return cells_; }   // as they were painted
    int CorrectCount(int number) const { return correctCounts_[std::size_t(number)]; }
    int LeftCount(int number) const;
    bool isFinished(int number) const { return LeftCount(number) == 0; }
    int FirstUnfinished() const;   // 0: all are finished
    bool isComplete() const { return FirstUnfinished() == 0; }
    double share() const;   // 0 … 1 of all cells

private:
    void Restore();
    void StoreCount(int number);
    Platform::Value EntryOf(Cell cell) const;

    const CellGrid& grid_;
    Platform::Ref<Platform::KeyValueStore> store_;
    std::vector<Cell> cells_;
    std::vector<int> correctCounts_;   // by number
};

}   // namespace QuillamoreApp
