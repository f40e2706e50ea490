/*
 * Walks through the smithy in steps that build on each other. OpenFor stores the piece and its
 * window, and later steps work on these, so the order of the steps matters. Show clears the screen
 * before each window.
 */
namespace Game.Meta;

/// <summary>The smithy from a first level to the last, and each window that it opens.</summary>
public sealed class SmithyPreview : PlayerPreview
{
    private const int ThreeStarSword = 2300;

    private EquipmentInstance piece = null!;
    private EquipmentSmithWindow smithy = null!;

    public SmithyPreview() : base(SamplePlayer.Late)
    {
        Step("before the first level", () => OpenFor(Hub.addEquipmentInstance(ThreeStarSword, RewardChannel.ResetEquipment)!));
        Step("a level that takes a spare", () => OpenFor(Hub.heroData.suitData!.weapon!));
        Step("choosing it", () =>
        {
            // Uses the piece that the step before has opened, and passes all its slots, as the
            // window needs them to leave out spares chosen elsewhere.
            var slots = EquipmentSmithMatObject.SlotsFor(piece, Hub);
            slots[0].FillFrom(slots[0].CheapestFirst().Where(Hub.IsToSpare));
            Show(new EquipmentSmithSelectMaterialWindow(piece, slots[0], slots));
        });
        Step("it is chosen", () => OpenFor(piece));
        Step("the affixes", () => smithy.viewNode.tab.SelectedPage = "affixes");
        // This place and the one in the next step must already hold an affix, since both windows
        // read it without a null check.
        Step("refining one", () => Show(new EquipmentSmithChangeRateWindow(piece, piece.smith!.levelList[0])));
        Step("exchanging one", () => Show(new EquipmentSmithChangeAbilityWindow(piece, piece.smith!.levelList[1])));
        Step("a result", () =>
        {
            // Raises the piece directly, without a price or spares, so the steps after this one
            // see it at the last level.
            piece.upgradeSmith(EquipmentSmith.MaxLevel);
            Show(new EquipmentSmithResultWindow(piece));
        });
        Step("the last level", () => OpenFor(piece));
        Step("its reset", () => Tap(smithy.viewNode.resetBtn));
    }

    private static void Show(Window window)
    {
        PopupManager.Instance.HideAllWindow();
        PopupManager.Instance.ShowWindow(window);
    }

    private void OpenFor(EquipmentInstance smithed) => Show(smithy = new EquipmentSmithWindow(piece = smithed));
}
