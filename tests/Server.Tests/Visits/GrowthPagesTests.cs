using EducationUI;

namespace Server.Tests;

/// <summary>The trials, the training and the equipment. The previews of the growth try out the windows behind them.</summary>
[BeginsFirst]
public sealed class GrowthPagesTests : TryOutTest
{
    [Fact]
    public void Every_button_does_what_it_says() => Visit(() =>
    {
        Arrive(FirstDay, TimeSpan.FromDays(1));
        TryOut(
            "Growth",
            static window => window is SimpleAlertWindow or BattleAlertWindow,
            static () => [Tab(EduTab.Trial), Tab(EduTab.Training), Tab(EduTab.Equipment)],
            TimeSpan.FromDays(1));
    });
}
