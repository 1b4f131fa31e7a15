#include "Brastel/Animation/Games/Learning/Shapes/ShapesAndColorsMatch.h"

#include "Brastel/Animation/Games/Learning/Shapes/ShapesBoard.h"
#include "Brastel/Animation/VantraTween.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Brastel/Utils/Utils.h"

#include <stdexcept>

namespace Brastel {
namespace {

constexpr struct {
    const char* prefix;
    const char* spokenName;
} SHAPE_FAMILIES[] = {
    {"crc_", "audio/circle.mp3"}, {"rct_", "audio/rectangle.mp3"}, {"rhm_", "audio/rhombus.mp3"},
    {"sqr_", "audio/square.mp3"}, {"str_", "audio/star.mp3"},      {"trg_", "audio/triangle.mp3"},
};

}   // namespace

ShapesAndColorsMatch::ShapesAndColorsMatch(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      loader_(assets().AddAtlas(RequiredText(xml, "path"))) {
    for (const auto& family : SHAPE_FAMILIES)
        spokenNames_.push_back(assets().AddSound(family.spokenName));
}

class ShapesAndColorsMatch::Play : public Visit {
public:
    explicit Play(ShapesAndColorsMatch& game) : Visit(game), game_(game) {
        AddBackground(game.loader_.Get("activity_bg"), Fit::MIDDLE);
        turtle_->SetScale(scale());
        const ShapesLayout layout(stageWidth(), stageHeight(), scale(), turtle_->StageBounds());
        turtleStop_ = layout.turtleStop;
        turtle_->SetPosition({stageWidth(), turtleStop_.y});
        screen().AddChild(turtle_);
        AddBoard(layout.board);
        if (game.gameInfo().isIOS() || !game.gameInfo().isMobileDevice())   // no child finds a Back key there
            AddWayOut();
    }

private:
    using Textures = std::vector<Ref<Texture>>;
    static constexpr double PICTURE_SCALE = 0.8;   // a picture on the board fills so much of its cell
    static constexpr Point GRID_ON_BOARD{55, 40};
    static constexpr Point SHAPE_ON_TURTLE{230, 100};
    static constexpr double BOARD_LANDING_Y = 10;   // pixels
    static constexpr double RIDE_SECONDS = 4;
    static constexpr double FALL_SECONDS = 1.5;
    static constexpr double PRAISE_SECONDS = 3;

    // ---- the first screen ----

    std::vector<Textures> ReadShapes() const {
        const auto fault = [this](const std::string& what) {
            return std::invalid_argument(what + " in " + game_.loader_.path());
        };
        if (colors_.size() < ShapesBoard::SIDE)
            throw fault("Fewer than three colours");
        std::vector<Textures> shapes;
        for (const auto& family : SHAPE_FAMILIES)
            if (shapes.emplace_back(game_.loader_.Frames(family.prefix)).size() <= colors_.size())
                throw fault(std::string("A colour of \"") + family.prefix + "\" is missing");
        return shapes;
    }

    void AddBoard(const Rectangle& place) {
        const Ref<Image> board = boardSprite_->AddImage(game_.loader_.Get("board"), {});
        Utils::StretchOnto(*board, place);

        const Point origin = board->position() + GRID_ON_BOARD * scale();
        const Point cell = Point{double(colors_[0]->width()), double(colors_[0]->height())} * scale();
        const auto add = [&](const Ref<Texture>& texture, int column, int row) {
            const Ref<Image> picture = NewPicture(texture);
            picture->SetPosition(origin + Point{cell.x * column, cell.y * row});
            boardSprite_->AddChild(picture);
            return picture;
        };
        for (int line = 0; line < ShapesBoard::SIDE; ++line) {
            add(shapesMatrix_[board_.ShapeOfColumn(line)][0], line + 1, 0);
            add(colors_[board_.ColorOfRow(line)], 0, line + 1);
        }
        for (int k = 0; k < ShapesBoard::CELLS; ++k)
            qMarks_.push_back(add(game_.loader_.Get("q_mark"), k % ShapesBoard::SIDE + 1, k / ShapesBoard::SIDE + 1));

        boardSprite_->SetName("board");
        boardSprite_->SetY(-2 * place.height);
        screen().AddChild(boardSprite_);
    }

    /// On an upright stage the board fills the corner above, and the one beside the turtle is free.
    void AddWayOut() {
        const Ref<Image> back = AddBackButton(game_.loader_.Get("back"));
        if (stageHeight() > stageWidth())
            back->SetY(stageHeight() - back->y() - back->height());
    }

    Ref<Image> NewPicture(const Ref<Texture>& texture) const {
        const Ref<Image> picture = Create<Image>(texture);
        picture->SetScale(PICTURE_SCALE * scale());
        return picture;
    }

    Ref<Image> NewCurrentShape() const {
        return NewPicture(shapesMatrix_[board_.currentShape()][board_.currentColor() + 1]);
    }

    // ---- the turtle comes, the board falls, and two cells show how it is done ----

    void Start() override {
        animator().Animate(*turtle_, RIDE_SECONDS).X(turtleStop_.x).OnComplete(Bind([this] { RideIsOver(); }));
    }

    void RideIsOver() {
        turtle_->Pause();
        const Callback oneOfTwoIsDone = Bind(AfterCalls(2, [this] { ShowExample(); }));   // one flip at a time
        vantraTween_.AnimateFlip(*turtle_, *turtleWithPaperImage_, oneOfTwoIsDone);
        animator().Animate(*boardSprite_, FALL_SECONDS, EaseOutBounce).Y(BOARD_LANDING_Y).OnComplete(oneOfTwoIsDone);
    }

    void ShowExample() {
        if (!board_.isShowingExamples())
            return BringShape();
        Image& questionMark = *qMarks_[board_.currentCell()];
        const Ref<Image> shape = NewCurrentShape();
        PutOnBoard(shape, questionMark);
        board_.SolveCurrentCell();
        vantraTween_.AnimateFlip(questionMark, *shape, Bind([this] { ShowExample(); }));
    }

    void PutOnBoard(const Ref<DisplayObject>& shape, const Image& questionMark) {
        boardSprite_->AddChild(shape);
        shape->SetWidth(questionMark.width());
        shape->SetHeight(questionMark.height());
        shape->SetPosition(questionMark.position());
    }

    // ---- the child's turn ----

    void BringShape() {
        if (board_.isSolved()) {
            sounds().PlayFeedback();
            After(PRAISE_SECONDS, [this] { End(); });
            return;
        }
        const Ref<Image> shape = NewCurrentShape();
        shape->SetName("shape");
        shape->SetScale(scale());
        shape->SetPosition(turtleStop_ + SHAPE_ON_TURTLE * scale());
        screen().AddChild(shape);
        qMarks_[board_.currentCell()]->SetName("its_cell");
        shapeDragDropTracker_.StartTracking(shape);
    }

    void PickUp(DisplayObject& shape) {
        screen().BringToFront(shape);
        draggedShapeInitialLocation_ = shape.position();
    }

    void Drop(DisplayObject& shape) {
        if (hasEnded())   // the finger may have come down before the end
            return;
        SoundMngr& common = activity().gameInfo().soundMngr();
        Image& questionMark = *qMarks_[board_.currentCell()];
        if (!CoversQuestionMark(shape.Bounds(&screen()), questionMark.Bounds(boardSprite_.get()))) {
            sounds().Keep(common.PlayIncorrectSound());
            shape.SetPosition(draggedShapeInitialLocation_);
            return;
        }
        shapeDragDropTracker_.StopTracking();
        shape.SetName("placed_shape");
        PutOnBoard(Ref(shape), questionMark);
        questionMark.RemoveFromParent();   // it would look out from behind a star
        sounds().Keep(common.PlayCorrectSound());
        sounds().Play(game_.spokenNames_[board_.currentShape()]);
        board_.SolveCurrentCell();
        BringShape();
    }

    ShapesAndColorsMatch& game_;
    const Textures colors_ = game_.loader_.Frames("clr_");
    const std::vector<Textures> shapesMatrix_ = ReadShapes();
    ShapesBoard board_{std::uint32_t(shapesMatrix_.size()), std::uint32_t(colors_.size())};

    Ref<Clip> turtle_ = NewClip(game_.loader_.Frames("scoter_"), 36);
    Ref<Image> turtleWithPaperImage_ = NewPicture(game_.loader_.Get("turtle_paper"));
    Point turtleStop_;
    Ref<Container> boardSprite_ = Create<Container>();
    std::vector<Ref<Image>> qMarks_;   // by cell
    VantraTween vantraTween_;

    Point draggedShapeInitialLocation_;
    DragDropTracker shapeDragDropTracker_{[this](DisplayObject& shape) { PickUp(shape); },
                                          [this](DisplayObject& shape) { Drop(shape); }};
};

std::unique_ptr<Visit> ShapesAndColorsMatch::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
