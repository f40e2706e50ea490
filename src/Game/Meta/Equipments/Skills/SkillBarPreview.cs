/*
 * Walks the battle's skill bar through a weapon switch, the skill detail bubble and a borrowed
 * set, checking the result after each stage. The steps build on one another, so their order
 * matters: the tap switches nothing until canToggle holds.
 */
using CommonUI;
using EquipmentSkillUI;

namespace Game.Meta;

/// <summary>The battle's bar of weapons and skills, for a player with two loadouts.</summary>
public sealed class SkillBarPreview : PlayerPreview
{
    public SkillBarPreview() : base(SamplePlayer.Late)
    {
        Expect("he may change weapons", () => Main.battleObject.canAttack && Hero.canToggle);
        Step("he changes to the blade", () => Tap(Bar.clickArea));
        Expect("its skills are listed", () => FirstCell.skillIns!.equipmentIns.config.weaponType == WeaponCategory.Blade);
        Step("what the first one does", () =>
            SkillDetailInfoNode.ShowSkillDetail(FirstCell.skillIns!.instance, FirstCell.ToRoot(FirstCell.Size / 2)));
        Step("a touch ends the bubble", () => Tap(FirstCell));
        Expect("it is gone", () => !SkillDetailInfoNode.Instance!.Visible);
        Step("a borrowed set", () => Hero.tryUseSuit(Hub.heroData.suitList[0], "friend", 5, "半路出家"));
        Expect("the lender is named", () => Bar.suitLabel.Text.Contains("半路出家", StringComparison.Ordinal));
        Step("it goes back", () => Hero.endTryUseSuit());
        // The bar empties this label in its per-frame update, once tryUseType is no longer Suit.
        Expect("the line is gone", () => Bar.suitLabel.Text.Length == 0);
    }

    private static Hero Hero => Main.battleObject.hero;

    private static EquipmentSkillNode Bar => Main.battleUINode.equipmentSkillNode;

    /// <summary>
    /// Looked up anew on each use, because a weapon switch refills the list.
    /// </summary>
    private static BattleEquipmentSkillCellNode FirstCell => (BattleEquipmentSkillCellNode)Bar.skillList.GetItem(0)!;
}
