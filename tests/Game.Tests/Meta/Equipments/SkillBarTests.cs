/*
 * Checks that the skill bar in the battle view mirrors the weapon the hero holds. The tests change
 * the weapon, its skills or its level in the model and read the resulting cells, without telling
 * the cells themselves. Bar and Cells look everything up again at each use, because a change of
 * weapon or a reload may give the bar other cells. Triggers reach the cells through the skill
 * instances or the hero's display action, and a playing animation is the visible sign.
 */
using CommonUI;
using EquipmentSkillUI;

namespace Game.Tests.Meta;

public sealed class SkillBarTests : GameTest
{
    private EquipmentSkillNode Bar => Main.battleUINode.equipmentSkillNode;

    private List<BattleEquipmentSkillCellNode> Cells =>
        [.. Enumerable.Range(0, Bar.skillList.ChildCount).Select(Bar.skillList.GetItem).Cast<BattleEquipmentSkillCellNode>()];

    [Fact]
    public void A_cell_counts_down_to_ready_flashes_and_forgets_the_weapon_before()
    {
        EnterAs(SamplePlayer.Late);
        var cell = Cells[0];
        var skill = cell.skillIns!;
        // Starts from a known count whatever the loaded battle had reached. After one strike the
        // label shows what is missing: a skill that needs 5 would read 4.
        skill.resetTriggerNum();
        skill.addTriggerNum();
        Assert.Equal(($"{skill.triggerNum - 1}", 1), (cell.titleLabel.Text, cell.inCooldown.SelectedIndex));
        // Together with the strike above this is one more than needed, so the label must stop at 0
        // instead of going negative.
        for (var strike = 0; strike < skill.triggerNum; strike++)
            skill.addTriggerNum();
        Assert.Equal(("0", 0), (cell.titleLabel.Text, cell.inCooldown.SelectedIndex));
        skill.triggerStart();
        Assert.True(cell.node.ani.Playing);

        Give("equipmentTryUse4100", 5);
        var lent = Fight.hero.curWeaponData!.ins!;
        Assert.Equal((4100, "One"), (lent.config.id, Bar.weaponCount.SelectedPage));
        // Cells without a skill are left out by OfType, so the comparison covers the weapon's
        // active skills and their order.
        Assert.Equal(lent.activeSkillList, Cells.Select(one => one.skillIns).OfType<EquipmentSkillIns>());
        // Silences flashes that are still running. Anything that plays after the next trigger
        // would come from a cell still listening to the former weapon's skill.
        Cells.ForEach(one => one.node.ani.Stop());
        skill.triggerStart();
        Assert.DoesNotContain(Cells, one => one.node.ani.Playing);
    }

    [Fact]
    public void Abilities_follow_the_skills_within_the_bar_and_each_flashes_for_itself()
    {
        EnterAs(SamplePlayer.Late);
        var weapon = Fight.hero.curWeaponData!;
        var added = new EquipmentAbilityInstance[] { new() { instance = weapon }, new() { instance = weapon } };
        foreach (var ability in added)
        {
            var config = new EquipmentAbilityConfig();
            // An icon is the only value given, which is enough for a cell to show the ability.
            config.initialize(new Dictionary<string, object?> { ["iconId"] = 1 });
            ability.reloadByConfig(config);
            weapon.abilitys.Add(ability);
        }

        Bar.reloadView();
        // Reports the second ability alone, so the last cell must flash and the one before it must
        // stay still.
        Fight.hero.abilityTriggerDisplayAction!(added[1]);

        Assert.Equal(added, Cells[^2..].Select(cell => cell.ability));
        Assert.Equal([false, true], Cells[^2..].Select(cell => cell.node.ani.Playing));
        Assert.Equal("four", Bar.skillCount.SelectedPage);
        // Converts the far corner of the last cell into the bar's coordinates: its right edge must
        // lie inside the bar and at most 32 from the end.
        Assert.InRange(Cells[^1].ConvertTo(Cells[^1].Size, Bar).X, Bar.Width - 32, Bar.Width);
    }

    [Fact]
    public void A_locked_skill_says_when_it_opens_and_tells_what_it_does_once_it_has()
    {
        EnterAs(SamplePlayer.New);
        Assert.Empty(Cells);
        var weapon = Hub.addEquipmentInstance(2100, RewardChannel.StageReward)!;
        Hub.equipEquipment(weapon);
        PlayUntil(() => Fight.canAttack);
        var cell = Cells[2];
        var skill = cell.skillIns!;
        // A tap on a locked cell brings a message with the skill's name and must not open the
        // detail bubble.
        Tap(cell);
        PlayUntil(() => Told?.Contains(skill.name, StringComparison.Ordinal) == true);
        Assert.False(SkillDetailInfoNode.Instance is { IsDisposed: false });

        Hub.addWeaponLevel(weapon.weapon!, skill.config.unlockLevel);
        Assert.Equal(1, cell.isLocked.SelectedIndex); // until it has flown there
        PlayUntil(() => cell.isLocked.SelectedIndex == 0);
        // The unlock animation may outlast the change of the lock, and the tap has to wait until
        // it is over.
        PlayUntil(() => !GuideAnimeManager.Instance.inAnime);
        Tap(cell);
        var bubble = SkillDetailInfoNode.Instance!;
        Assert.Equal((skill.name, false), (bubble.nameLabel.Text, bubble.Visible)); // the touch has ended
    }

    [Fact]
    public void A_skill_learnt_behind_a_tab_shows_no_lock_afterwards()
    {
        EnterAs(SamplePlayer.New);
        var weapon = Hub.addEquipmentInstance(2100, RewardChannel.StageReward)!;
        Hub.equipEquipment(weapon);
        PlayUntil(() => Fight.canAttack);
        Assert.Equal(1, Cells[2].isLocked.SelectedIndex);

        // The training tab is open while the skill is learnt, so the unlock happens while the bar
        // is not in front. Back in battle the cell must agree with the skill and not keep the lock
        // it showed before.
        Main.uiNode.eduTab = EduTab.Training;
        Hub.addWeaponLevel(weapon.weapon!, Cells[2].skillIns!.config.unlockLevel);
        Main.uiNode.eduTab = EduTab.None;
        Play(1);
        Assert.Equal((false, 0), (Cells[2].skillIns!.instance.isLock, Cells[2].isLocked.SelectedIndex));
    }
}
