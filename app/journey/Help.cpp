/*
 * Holds the help of the journey program and puts it together in one function. JourneyHelp joins a
 * usage line, the options that Options describes, the options of journey alone and the account of
 * the script language, in that order. Nothing here reads a script: what the text promises is
 * carried out elsewhere, conditions by Conditions, gestures by Hand and ways through the app by
 * Navigator. A change there has to be followed here by hand, since no code compares the two.
 */
#include "Help.h"

#include "../start/Options.h"

namespace {

// A raw string, printed just as it stands: line breaks, blanks and columns are part of the output,
// so new options have to be lined up by hand with those above. The text starts right behind the
// opening parenthesis, which keeps an empty line out, and ends with a line break, so that the next
// part starts on a line of its own.
constexpr auto OWN_OPTIONS =
    R"(  --frames                         draws every frame, and tells how long it took and how much memory
  --tell                           prints each line, and each deed of a storm, with its time
  --games frog,dino_*              only these for @games, and only their rounds of "share"
  --share 2/8                      plays only the second of every eight rounds of "share"
  --package DIR                    another package than the one beside the program
  --stage test                     a few things to touch in place of the app
)";

// Begins with a line break, which sets an empty line between the options and this part. Quotes and
// parentheses may be used freely, but a closing parenthesis directly before a quote would end the
// string. The words under "expect" are those that Conditions::Read compares, and 768 x 1280 is
// DESIGN in Phone.cpp; such words and numbers are copies and have to change together. The block at
// the end shows two scripts side by side, to be read column by column: the left one starts with
// "for key", the right one with "repeat".
constexpr auto SCRIPTS = R"(
A script has one step a line; # begins a remark. It fails at the first step that does not hold, and
when the app has reported an error that no "expect error" asked for.

Getting there
  play KEY                    from wherever the app is, opens that game without a price, closes an ad,
                              and waits until it has started; earlier events are forgotten
  visit SCENE [ITEM]          likewise, by way of home, for the scene made from that element of data.xml
  open SCENE ITEM             only asks for the scene, as if the item had been chosen on the way
  retreat                     presses Back, and "ok" when that asks, until the app is at home
  store STORE KEY VALUE       JSON, or else a text; what the app reads at its start needs a restart
  chance NUMBER               what chance decides from here on does not depend on what came before

Fingers and keys. With a question mark (tap? mole) a step is left out when no finger can reach its
first thing, or another one is not there.
  tap PLACE                   hold PLACE SECONDS
  drag PLACE PLACE... SECONDS along all of them; a thing that moves is met where it then is
  carry THING PLACE [SECONDS] drags until the thing's middle, not the finger, lies on the place
  rub PLACE SECONDS [with TOOL]       to and fro over all of it; the finger first takes the tool
  follow THING SECONDS [with TOOL]    stays on whatever is that thing from step to step
  touch FINGER begin PLACE    no time passes, so that several fingers act at once; the steps above
  touch FINGER move PLACE [SECONDS]     use finger 0
  touch FINGER end [PLACE]
  back                        key left|right|up|down|enter|space|LETTER
  leave                       return: to the background, and back again
  storm SECONDS               a toddler, the same for the same --seed. It comes back to the game or scene
                              in which it began, but roams from home; it may end anywhere
  spoil KEY atlas|sound|figure|some SECONDS     storms the game with those files missing: the app must
                              report one of them, and Back must lead home. These reports are no fault
  measure KEY SECONDS         or SCENE [ITEM] SECONDS: a storm with figures, for bench/games
  time NAME SECONDS           runs, draws every step, and prints the figures of that moment

Time and conditions
  run SECONDS
  until CONDITION [SECONDS]   fails after 30 s (until? goes on); "until NAME" is "until scene NAME"
  expect CONDITION
    scene NAME                it is active, and no switch is pending
    game KEY                  ended: a scene is there that is no game
    played KEY                it has had the screen since the start or the step "forget"
    object THING              gone THING           count THING NUMBER
    event NAME [KEY=VALUE...] since the start, the last "play" or the step "forget". Each "until" takes
                              an event that no earlier one has taken
    stored STORE KEY VALUE    a VALUE of * is any; every VALUE and NUMBER may be >3, >=3, <3 or <=3
    file NAME                 in the folder of the storage
    error WORDS               the app has reported it; it is then no fault of this run
    memory MB                 the app has never taken more than that above an empty window
    growth MB                 it holds at most that much more than at the step "weigh", which prints it
    work SECONDS              the main thread has worked at most that long, however busy the machine is
    exit STATUS               no CONDITION

Steps with others indented below them
  repeat                      ends with "until CONDITION [SECONDS]", not indented, which is asked before
                              each round; fails after 120 s. A round takes at least 1/60 s
  repeat NUMBER               if CONDITION
  for NAME in WORD... [except PATTERN...]     $NAME or ${NAME} is each in turn; a NAME is letters only
                              A WORD may be 1..9, @scenes, @games, @games:PATTERN, or a THING with a *,
                              which gives all that its * stands for on the screen now
  share NAME in WORD...       a "for" whose rounds ctest deals out to several runs; each has its own chance
  define STEP [NAME...]       a step of your own, with a word for each $NAME

For the eye
  picture FILE.png            $size is the screen: picture frog-$size.png; without a folder it goes to pictures/
                              beside this program
  tree [THING]                what is on the screen, in words and pixels       say WORDS

The device
  with OPTIONS                at the very beginning, in place of the command line
  restart [OPTIONS]           kill [OPTIONS]: the app is closed, or ended at once, and started again
  again OPTIONS               at the very end: the whole script once more, with an empty storage

A PLACE is X Y, as on a screen of 768 x 1280, or a THING. A finger comes down on a thing where it really
takes the touch, on the first that it can reach, and else on the middle of a covered one.
A THING is one word, and means all that are visible and on the screen, the topmost first:
  NAME  name:7  texture:NAME  class:NAME  text:WORD     with * for any letters, ? for one, a,b for either
  tray>texture:piece*         those within another thing
Brackets narrow them down, one after the other:
  [2] [-1]                    only the second, only the last
  [left] [right] [top] [bottom]       the outermost comes first
  [left=THING] [right=THING] [above=THING] [below=THING] [near=THING]     those, the nearest first
  [on=THING] [off=THING]      those whose middle lies on one of these, or on none
  [x=100..300] [y=..900]      those whose middle lies there
  [reachable] [anywhere]      those that a finger can get; also those outside the screen
and move the finger:
  [at=0.5,0.9] [by=0,-80] [row=1100]  to shares of its bounds; aside from there; to that height
  [anyway]                    to its middle, though it be covered or take no touches itself

  for key in @games:dino_*                          repeat
      play $key                                         tap? texture:mole_*
      for piece in texture:piece_*                      follow? texture:drop*[bottom][row=1100] 0.2 with pot
          carry texture:piece_$piece shadow_$piece  until ended 200
      until ended
)";

}   // namespace

// The first piece is made a std::string so that each + appends text; two bare literals or
// character pointers cannot be added. No separators are put in, so each part has to bring its own
// line breaks, and Options::Help() is followed at once by the first option of journey. The text is
// built anew at each call and handed over by value; printing it is up to the caller.
std::string JourneyHelp() {
    return std::string("journey [options] SCRIPT   (- reads the standard input)\n") + Options::Help() + OWN_OPTIONS +
           SCRIPTS;
}
