/*
 * Walks through the trial menu, the entrances of several trials and the windows around a run.
 * Steps act on what the earlier ones left on screen: the menu steps need the trial tab, and
 * selectLevel and the tap go to the window opened just before them. StageOf also serves the other
 * previews, which need a stage without starting a battle.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The trials on a Tuesday for the mid player: the menu, the entrances, and the windows around a run.</summary>
public sealed class TrialPreview : PlayerPreview
{
    public TrialPreview() : base(SamplePlayer.Mid, "2027-02-09T09:00")
    {
        Step("the menu", () => Main.uiNode.eduTab = EduTab.Trial);
        // Scrolls to the fourth cell of the last normal module; ElementAt throws if there are
        // fewer.
        Step("the forges", () => Menu.ScrollTo(Menu.NormalModules.Last().Cells.ElementAt(3)));
        Step("the mysteries", () => Menu.tab.SelectedPage = "mystery");
        Open("the gold trial", () => Entrance(Hub.trial1Obj));
        Step("a level that he has won", () => Top<TrialWindow>().selectLevel(1));
        Open("the equipment trial", () => Entrance(Hub.trial3Obj));
        Step("a locked level", () => Top<TrialWindow>().selectLevel(15));
        Open("the sword forge", () => Entrance(Hub.trial5Obj));
        Open("the common forge", () => Entrance(Hub.trial9Obj));
        Open("an introduction", () =>
        {
            // The stage is made only to supply the texts and the picture.
            var stage = StageOf(Hub.trial5Obj);
            var (title, desc, book) = stage.getTrialIntroduceWindowTitleAndDescAndBookDesc();
            return new TrialIntroduceWindow(stage.trialData.dataRoot.Picture, title, desc, book, static () => { });
        });
        Step("a tap shows all of it", () => Tap(Top<TrialIntroduceWindow>().viewNode.titleLabel));
        Open("the pause", () => new TrialPauseWindow());
        Open("giving up", () => new TrialBreakAlertWindow(static () => { }));
    }

    private static TrialMenuNode Menu => Main.uiNode.trialNode;

    private static Window Entrance(SimpleChapterObject trial) => TrialWindow.GetTrialWindowByDataRoot((TrialDataRoot)trial.dataRoot);

    /// <summary>
    /// Throws if the trial's current level makes a stage of another kind.
    /// </summary>
    internal static TrialStageObject StageOf(SimpleChapterObject trial) =>
        (TrialStageObject)Main.battleObject.createStageObject(trial.currentChapterData!);
}
