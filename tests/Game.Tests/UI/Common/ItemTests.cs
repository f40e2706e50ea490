/*
 * Checks how rewards, equipment, tips, boosts and a timed question look on screen, using the real
 * game data of a mid-level sample player. The constructor enters that player and makes one item
 * cell and one detail panel; tests reload them with a reward built by Reward, or open a window of
 * their own. Both nodes are reloaded several times within a test, so what one reward leaves behind
 * for the next is part of what is checked.
 */
using CommonUI;

namespace Game.Tests.UI;

public sealed class ItemTests : GameTest
{
    private readonly ItemNode cell;
    private readonly ItemDetailInfoNode details;

    public ItemTests()
    {
        EnterAs(SamplePlayer.Mid);
        (cell, details) = (ItemNode.CreateInstance()!, ItemDetailInfoNode.CreateInstance()!);
    }

    private IEnumerable<string> Lines => details.descLabelList.Children.Select(static row => row.Text);

    [Fact]
    public void A_cell_shows_nothing_of_the_reward_before_and_comes_back_after_a_bad_one()
    {
        // The bucket fills contentNode, and the plain item after it must empty it again, along
        // with the name and the info button's page.
        cell.reload(Reward("bucket205", 3));
        cell.reload(Reward("weaponExp1"));
        Assert.Equal((null, "", 0), (cell.contentNode, cell.nameLabel.Text, cell.showInfoBtn.SelectedIndex));

        // An unknown key logs an error and hides the cell, so the next good reward has to make it
        // visible again.
        cell.reload(Reward("patron77"));
        ExpectError("77");
        Assert.False(cell.Visible);
        cell.reload(Reward("gold"));
        Assert.True(cell.Visible);
    }

    /// <summary>
    /// A count of 1 gives a bucket no suffix, while 3 adds x3; a chest shows its bare number even
    /// for 1.
    /// </summary>
    [Theory]
    [InlineData("chest10011", 2, "2-4", "2")]
    [InlineData("chest400", 1, "4-5", "1")]
    [InlineData("bucket205", 1, "", "自選")]
    [InlineData("bucket205", 3, "", "自選x3")]
    public void A_box_tells_its_stars_and_its_number(string key, int count, string range, string number)
    {
        cell.reload(Reward(key, count));
        Assert.Equal((range, number), (cell.weaponNode!.starLabel.Text, ((WeaponItemNode)cell.contentNode!).countLabel.Text));
    }

    [Fact]
    public void A_chest_lists_its_odds_and_the_next_subject_leaves_none_of_them()
    {
        details.reload(Main, Reward("chest10001"));
        // The first five characters of a row hold its odds, as in "50.0%"; a row shorter than five
        // would throw here.
        Assert.Equal(["50.0%", "35.0%", "15.0%"], Lines.Select(static line => line[..5]));
        var high = details.Height;

        details.reload(Main, Resource.Gem);
        Assert.Equal("normal", details.descType.SelectedPage);
        Assert.True(details.Height < high);
    }

    [Fact]
    public void A_weapon_lists_its_skills_and_a_finger_on_one_explains_it()
    {
        var window = Open(new ItemInfoWindow(Reward("equipment2600")));
        var skills = Hub.equipmentDataRoot.getData(2600)!.config.getISkillList();
        var list = window.viewNode.detailNode.skillNodeList;
        Assert.Equal(skills.Count, list.ItemCount);
        // The finger is up again after the tap, so the explanation is already hidden while its
        // text can still be read.
        Tap(list.GetItem(1)!);
        Assert.Equal(
            (skills[1].localizedDesc, false), (SkillDetailInfoNode.Instance!.descLabel.Text, SkillDetailInfoNode.Instance.Visible));
    }

    [Fact]
    public void A_tip_goes_with_the_window_that_escape_closes()
    {
        var window = Open(new ItemInfoWindow(Reward("gold")));
        TipLabel.Show("", window.viewNode);
        Press(Key.Escape);
        Play(1);
        Assert.Equal((true, false), (window.IsDisposed, TipLabel.Instance!.Visible));
    }

    [Fact]
    public void A_piece_of_a_set_lights_the_bonus_that_he_wears_and_leads_to_the_set()
    {
        // Four pieces are worn, hence (4/5) below, and of the three bonus rows only the middle one
        // is at full alpha.
        foreach (var id in (int[])[11213, 11223, 11233, 11243])
        {
            var piece = Hub.addEquipmentInstance(id, new RewardChannel(RewardChannel.StageReward))!;
            Hub.setSuitSlot(Hub.heroData, Hub.heroData.suitList[0], piece.config.type, piece);
        }

        var shown = Open(new ItemInfoWindow(Reward("equipment11213"))).viewNode.detailNode;
        Assert.EndsWith("(4/5)", shown.suitNameLabel.Text);
        Assert.Equal([0.4f, 1, 0.4f], shown.suitDescList.Children.Select(static row => row.Alpha));
        Assert.Equal(3, shown.suitDescList.Children.Cast<SuitDescLabel>().DistinctBy(static row => row.descLabel.Text).Count());
        Tap(shown.suitInfoBtn);
        Open<SuitBonusWindow>();
    }

    [Fact]
    public void A_boost_s_label_shows_while_it_runs()
    {
        var label = HalfCostLabel.CreateInstance()!;
        UIRoot.Instance.AddChild(label);
        label.reload(Main, PropType.DoubleIronTrialReward);
        Assert.False(label.Visible);
        // The label isn't reloaded after the prop is added, so it has to notice the change itself.
        // Skipping 16 minutes passes the 15:00 it shows.
        Hub.addProp(131, 1);
        Assert.Equal((true, "15:00"), (label.Visible, label.Text));
        Skip(TimeSpan.FromMinutes(16));
        Play(3);
        Assert.False(label.Visible);
    }

    [Fact]
    public void The_question_after_a_loan_declines_by_itself_unless_he_is_there()
    {
        var answers = "";
        // Ten seconds pass, a tap, then ten more without an answer, so the tap starts the wait
        // anew. Six more seconds make 16 since the tap, and "no" comes by itself; until then the
        // battle stays blocked.
        var question = Open(new AdventureFinishWindow("?", "yes", "no", () => answers += "yes", () => answers += "no"));
        Play(10);
        Tap(question.mainNode.adapterNode.mainNode.descLabel);
        Play(10);
        Assert.Equal(("", true), (answers, Main.battleBlocked));
        Play(6);
        Assert.Equal(("no", false), (answers, Main.battleBlocked));
    }

    private static SimpleRewardConfig Reward(string key, int count = 1) => new(key, null) { count = count };
}
