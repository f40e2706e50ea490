namespace Server.Tests;

/// <summary>What the hero was lent, after a restart and beside a trial.</summary>
public sealed class HeroLoanTests : GameTest
{
    private const int Sword = 2405;

    private static Hero Hero => Fight.hero!;

    private static (TryUseType, int?, int, string?) Loan =>
        (Hero.tryUseType, Hero.curWeaponData?.config.id, Hero.tryUseWaveRemainCount, Hero.tryUseSuitUserName);

    [Theory]
    [InlineData(TryUseType.Suit, "隔壁老王")]
    [InlineData(TryUseType.Weapon, null)]
    public void It_is_his_for_the_rest_of_its_stages_after_a_kill(TryUseType kind, string? ally)
    {
        LaunchAs(SamplePlayer.Mid);
        if (ally == null)
        {
            Lend(3);
        }
        else
        {
            var piece = new EquipmentInstance();
            piece.reloadByConfig(Hub.equipmentConfigRoot.getConfig(Sword)!);
            Hero.tryUseSuit(HeroSuitData.Of([piece]), "u8", 3, ally);
        }

        PlayUntil(() => Hero.tryUseWaveRemainCount == 2);
        Play(3); // until it is saved

        KillAndComeBack();
        PlayUntil(() => Hero.tryUseType != TryUseType.None);
        Assert.Equal((kind, Sword, 2, ally), Loan);
        PlayUntil(() => Hero.tryUseType == TryUseType.None);
        Assert.NotEqual(Sword, Hero.curWeaponData?.config.id);
    }

    [Fact]
    public void The_question_at_its_end_waits_until_he_is_back_on_the_road()
    {
        LaunchAs(SamplePlayer.Mid);
        Hub.setAutoPauseSetting(false);
        Lend(1);
        var entrance = Open(new TrialWindow(Hub.goldTrialDataRoot));
        PlayUntil(() => Hero.tryUseType == TryUseType.None);
        Tap(entrance.viewNode.enterBtn);
        PlayRun(() => Fight is { isTrialBattle: true, battleStatus: BattleStatus.WaveStay });
        Play(2);
        Assert.Null(Top);

        Fight.stageObj.quitBattle();
        Open<RewardWindow>().CloseBtnEvent();
        Open<TrialWindow>().CloseBtnEvent();
        Main.uiNode.eduTab = EduTab.None;
        Open<AdventureFinishWindow>();
    }

    private static void Lend(int stages) => Hub.claimReward(
        [new SimpleRewardConfig(SimpleRewardType.EquipmentTryUse, Sword, stages)],
        new RewardChannel("sgw", stageReward: Hub.stageRewardDataRoot.getData(31)));
}
