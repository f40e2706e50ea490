/*
 * Walks through the item window and the windows behind it as a scripted series of steps on a
 * sample player. The constructor lines up the steps, and their order matters: the first gives the
 * materials, later ones use them up, and some taps need the window that the step before has
 * opened. Windows and pieces are looked up inside the lambdas, because they exist only once the
 * earlier steps have run.
 */
namespace Game.Meta;

/// <summary>The item window and the windows that open from it, for a player with spares and materials.</summary>
public sealed class ItemWindowsPreview : PlayerPreview
{
    /// <summary>
    /// Ids of equipment kinds. Spare swords are handed out below; no helmet of this kind is, so the
    /// sample player has to own one.
    /// </summary>
    private const int Sword = 2405, Helmet = 15111;

    public ItemWindowsPreview() : base(SamplePlayer.Mid)
    {
        Step("spares and materials", () =>
        {
            foreach (var reward in (string[])["equipment2405", "equipment18300", "equipment17004", "resetStone1", "resetStone2"])
                DevSteps.Give(reward, 3);
            DevSteps.Give("iron", 5000);
        });
        Open("the weapons", () => new EquipmentWindow(Hub.heroData.suitData!, EquipmentSlot.Weapon));
        Open("the helmets", () => new EquipmentWindow(Hub.heroData.suitData!, EquipmentSlot.Helmet));
        // Acts on the helmet window opened just before and shows how the view looks without a
        // piece.
        Step("an empty slot", () => Top<EquipmentWindow>().selectEquipment(null));
        Open("one piece", () => new EquipmentWindow(Piece(Sword)));
        Open("levels", () => new EquipmentUpgradeWindow(Piece(Sword)));
        Open("levels at half the price", () =>
        {
            // Set before the window is created, so that it opens with the flag in place.
            Piece(Helmet).isHC = true;
            return new EquipmentUpgradeWindow(Piece(Helmet));
        });
        Open("a star", () =>
        {
            // The item view offers a star only at the highest level, so the sword is levelled
            // before its star window opens.
            Hub.upgradeEquipmentInstanceLevel(Piece(Sword), int.MaxValue);
            return new EquipmentStarWindow(Piece(Sword));
        });
        TapWhenOpen("its spares", () => Top<EquipmentStarWindow>().viewNode.materialList.GetItem(0)!);
        Step("the tutorial's hand", () => Top<EquipmentMaterialWindow>().startGestureGuide());
        // Positions in the picker's list, so they depend on how many spares the player has and how
        // they are sorted. Each step captures its own place, as foreach makes a new variable for
        // each round.
        foreach (var place in (int[])[0, 3, 4, 5])
            TapWhenOpen("a spare", () => Top<EquipmentMaterialWindow>().viewNode.list.GetItem(place)!);
        TapWhenOpen("the spares in their slots", () => Top<EquipmentMaterialWindow>().viewNode.btn);
        // Confirms that the tap closed the picker; the next tap looks for its button in the star
        // window.
        Expect("the picker is gone", () => UIRoot.Instance.TopWindow is EquipmentStarWindow);
        TapWhenOpen("the star rises", () => Top<EquipmentStarWindow>().viewNode.btn);
        Expect("a skill has risen too", () => UIRoot.Instance.TopWindow is EquipmentUpgradeSkillResultWindow);
        TapWhenOpen("what the star brought", () => Top<EquipmentUpgradeSkillResultWindow>().viewNode.btn);
        Open("a weapon's skills", () => new EquipmentUpgradeSkillWindow(Piece(Sword)));
        TapWhenOpen("what they take", () => Top<EquipmentUpgradeSkillWindow>().viewNode.btn);
        Open("a cap", () => new EquipmentUpgradeSkillWindow(Piece(Helmet)));
        Open("the skills of a kind", () => new EquipmentSkillInfoWindow(Piece(Sword).equipmentData!));
        Open("a reset", () => new EquipmentResetWindow(Piece(Sword)));
        TapWhenOpen("with a stone", () => Top<EquipmentResetWindow>().viewNode.selectBoxList.GetItem(0)!);
        Open("dismantling", () => new EquipmentDisassemblyWindow(Equipment.All));
        TapWhenOpen(
            "all with four stars", () => Top<EquipmentDisassemblyWindow>().viewNode.starList.GetItem(EquipmentQuality.Q4)!);
    }

    /// <summary>
    /// Throws if the id is unknown or the player has no such piece. With several, it takes the
    /// first stored, so steps can work on the same sword as long as that order holds.
    /// </summary>
    private static EquipmentInstance Piece(int id) => Hub.equipmentDataRoot.getData(id)!.instanceDatas.First();

    private void TapWhenOpen(string what, Func<UIObject> target)
    {
        // Checks that the top window accepts touches before the tap. The target is a function
        // because it is found only when the step runs.
        Expect("the window is open", () => UIRoot.Instance.TopWindow is { Touchable: true });
        Step(what, () => Tap(target()));
    }
}
