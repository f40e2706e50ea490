using EquipmentUI;

namespace Game.Tests.Social;

/// <summary>Borrowing an ally's equipment.</summary>
public sealed class SuitLoanTests : GameTest
{
    private const string Lent = """{"1": {"es": {"0": {"id": 2404, "data": {}}, "1": {"id": 1220, "data": {}}}}}""";

    [Fact]
    public void An_ally_lends_the_same_pieces_again_the_next_day()
    {
        EnterWithAlly();
        Assert.Equal(2404, Borrow());

        Fight.hero!.endTryUseSuit();
        Skip(TimeSpan.FromDays(1));
        Assert.Equal(2404, Borrow());
    }

    [Fact]
    public void What_he_only_looks_at_in_the_equipment_tab_does_not_make_a_loan_look_good()
    {
        EnterWithAlly();
        Main.uiNode.eduTab = EduTab.Equipment;
        Tap(Main.uiNode.equipNode.suit2Btn);
        var other = Hub.heroData.suitData!;
        foreach (var slot in other.equipments.Keys.ToList())
            Hub.setSuitSlot(other, slot, null);
        Assert.Equal(2404, Borrow());
    }

    /// <summary>The tab shows his own pieces, so its numbers must be theirs.</summary>
    [Theory]
    [InlineData(EduTab.None)]
    [InlineData(EduTab.Equipment)] // a stage is won behind the tab, and lends it
    public void In_the_equipment_tab_he_wears_his_own_and_on_the_road_what_he_was_lent(EduTab lentIn)
    {
        EnterAs(SamplePlayer.Late);
        Hub.setAutoPauseSetting(false); // the fight goes on behind pages
        Main.uiNode.eduTab = EduTab.Equipment;
        var (info, hero) = (Main.uiNode.equipNode.heroInfoNode, Fight.hero!);
        var own = Strength();
        Main.uiNode.eduTab = lentIn;
        Hub.claimReward([new SimpleRewardConfig(SimpleRewardType.EquipmentTryUse, 2404, 8)], new RewardChannel("test"));

        Main.uiNode.eduTab = EduTab.Equipment;
        Assert.Equal((own, "借來的裝備先放下，上路再穿，還剩8關"), (Strength(), info.loanLabel.Text));
        Hub.setSuitSlot(Hub.heroData.suitData!, EquipmentSlot.Helmet, null);
        Assert.NotEqual(own, Strength());
        var (health, place) = (hero.ins.currentHealth, hero.footCenter);
        Play(3);
        Assert.Equal((health, place), (hero.ins.currentHealth, hero.footCenter)); // or he might fall without what he was lent

        PlayUntil(() => Main.uiNode.eduTab == EduTab.None); // he has gone away, and the fight must not wait for the whole night
        Assert.Equal((2404, 8), (hero.curWeaponData?.config.id, hero.tryUseWaveRemainCount));

        string Strength() => string.Join(' ', info.propertyNodeList.Children.OfType<HeroStrengthLabel>().Select(static row => row.countLabel.Text));
    }

    private static void EnterWithAlly()
    {
        EnterAs(SamplePlayer.Late);
        var clan = ClanSample.Pretend(SamplePlayer.Late, Hub);
        clan.Mems[1].Infos["suit"] = StringConvert.GZipCompressString(Lent);
        Hub.TakeClan(clan);
    }

    private int? Borrow()
    {
        Open(new EquipmentSuitUseWindow());
        Tap(((EquipmentSuitUseWindow)Top!).viewNode.list.Children.OfType<EquipmentSuitUseCellNode>().ElementAt(1).useBtn);
        Confirm("眼下會更弱"); // the late player wears better pieces
        return Fight.hero!.curWeaponData?.config.id;
    }
}
