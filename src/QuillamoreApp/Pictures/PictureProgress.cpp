#include "QuillamoreApp/Pictures/PictureProgress.h"

namespace QuillamoreApp {

using Platform::KeyValueStore;
using Platform::Value;

namespace {

constexpr const char* SEQUENCE = "drawingSequence";
constexpr const char* PROMISED = "promisedCells";
constexpr const char* INDEX = "index";
constexpr const char* COLOR = "color";
constexpr const char* SIZE = "size";
constexpr Platform::Color RGB = 0xFFFFFF;

std::string SizeOf(const CellGrid& grid) {
    return std::to_string(grid.columnCount()) + "x" + std::to_string(grid.rowCount());
}

}   // namespace

PictureProgress::PictureProgress(const CellGrid& grid, const std::string& storeName)
    : grid_(grid), store_(KeyValueStore::Open(storeName)), correctCounts_(std::size_t(grid.numberCount()) + 1) {
    if (store_->Has(SIZE) && store_->Get(SIZE).AsText() != SizeOf(grid))
        Clear();
    else if (isBegun())
        Restore();
}

void PictureProgress::Restore() {
    Value::Items entries = store_->Get(SEQUENCE).items();
    const Value::Items& promised = store_->Get(PROMISED).items();
    entries.insert(entries.end(), promised.begin(), promised.end());
    ForgetPromise();

    std::vector<bool> isKnown(std::size_t(grid_.cellCount()));
    Value::Items kept;
    for (const Value& entry : entries) {
        const double index = entry.Get(INDEX).isNumber() ? entry.Get(INDEX).AsNumber() : -1;
        if (index < 0 || index >= grid_.cellCount() || isKnown[std::size_t(index)])
            continue;
        const Cell cell = grid_.CellAt(int(index));
        const int number = grid_.NumberAt(cell);
        if (number == 0)
            continue;
        isKnown[std::size_t(index)] = true;
        cells_.push_back(cell);
        ++correctCounts_[std::size_t(number)];
        kept.push_back(EntryOf(cell));   // in its paint of today, should that have changed
    }
    if (kept == store_->Get(SEQUENCE).items())
        return;
    store_->Set(SEQUENCE, Value::List(std::move(kept)));
    for (int number = 1; number <= grid_.numberCount(); ++number)
        StoreCount(number);
}

void PictureProgress::StoreCount(int number) {
    store_->Set("color_" + std::to_string(number), CorrectCount(number));
}

void PictureProgress::Add(Cell cell) {
    const int number = grid_.NumberAt(cell);
    cells_.push_back(cell);
    ++correctCounts_[std::size_t(number)];
    StoreCount(number);
    if (!store_->Has(SIZE))
        store_->Set(SIZE, SizeOf(grid_));
    store_->Edit(SEQUENCE).items().push_back(EntryOf(cell));
}

Value PictureProgress::EntryOf(Cell cell) const {
    return Value::Record({{INDEX, grid_.IndexOf(cell)}, {COLOR, grid_.ColorAt(cell) & RGB}});
}

void PictureProgress::Promise(const std::vector<Cell>& cells) {
    Value::Items entries;
    for (const Cell cell : cells)
        entries.push_back(EntryOf(cell));
    if (!isBegun())
        store_->Set(SEQUENCE, Value::List());
    store_->Set(SIZE, SizeOf(grid_));
    store_->Set(PROMISED, Value::List(std::move(entries)));
    Flush();
}

void PictureProgress::ForgetPromise() {
    store_->Remove(PROMISED);
}

void PictureProgress::Clear() {
    ForgetPromise();
    cells_.clear();
    correctCounts_.assign(correctCounts_.size(), 0);
    store_->Set(SEQUENCE, Value::List());
    store_->Set(SIZE, SizeOf(grid_));
    for (int number = 1; number <= grid_.numberCount(); ++number)
        StoreCount(number);
    Flush();
}

bool PictureProgress::isBegun() const {
    return store_->Has(SEQUENCE);
}

int PictureProgress::LeftCount(int number) const {
    return int(grid_.CellsOf(number).size()) - CorrectCount(number);
}

int PictureProgress::FirstUnfinished() const {
    for (int number = 1; number <= grid_.numberCount(); ++number)
        if (!isFinished(number))
            return number;
    return 0;
}

double PictureProgress::share() const {
    return grid_.numberedCellCount() == 0 ? 0 : double(cells_.size()) / grid_.numberedCellCount();
}

}   // namespace QuillamoreApp
