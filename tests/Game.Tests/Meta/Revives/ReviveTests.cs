namespace Game.Tests.Meta;

public sealed class ReviveTests : GameTest
{
    private readonly ReviveWindow window;

    public ReviveTests()
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        RevivePreview.Fall(Fight.hero);
        window = Open<ReviveWindow>();
    }

    [Fact]
    public void Gems_revive_and_no_second_offer_follows_at_once()
    {
        var gems = Hub.totalGem;
        Tap(window.viewNode.gemBtn);
        Assert.Equal((true, 20.0, 1), (Fight.hero.active, gems - Hub.totalGem, Hub.reviveData.curNormalReviveCount));
        Assert.False(Fight.stageObj.canRevive);
        Skip(TimeSpan.FromDays(1));
        PlayUntil(() => Hub.reviveData.curNormalReviveCount == 0);
    }

    [Fact]
    public void A_tea_break_begun_in_the_last_second_still_revives()
    {
        PlayUntil(() => window.reviveObj.currentReviveDelay > 9);
        var gems = Hub.totalGem;
        Tap(window.viewNode.adsBtn);
        PlayUntil(() => window.IsDisposed);
        Assert.Equal((true, gems, 1), (Fight.hero.active, Hub.totalGem, Hub.reviveData.curNormalReviveCount));
    }

    [Fact]
    public void A_tea_break_holds_the_countdown_and_broken_off_uses_no_try()
    {
        Tap(window.viewNode.adsBtn);
        var passed = window.reviveObj.currentReviveDelay;
        Open<TeaBreakWindow>();
        Play(1);
        Assert.Equal(passed, window.reviveObj.currentReviveDelay);
        Press(Key.Escape);
        Play(5);
        Assert.Equal(BattleStatus.Revive, Fight.battleStatus);
        Play(7);
        Assert.Equal((true, false, 0), (window.IsDisposed, Fight.heroRevived, Hub.reviveData.curNormalReviveCount));
    }
}
